/** `npm run build`: the finished game in `dist/`, ready for any web server. */
import { availableParallelism } from 'node:os';

// Pictures are drawn on threads of this size, which is fixed when the first one starts.
process.env.UV_THREADPOOL_SIZE = String(availableParallelism());
const { build } = await import('vite');
await build();
