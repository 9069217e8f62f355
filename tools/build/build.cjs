/** `npm run build`. It is no module: loading one starts the threads on which pictures are drawn, and fixes their number. */
process.env.UV_THREADPOOL_SIZE = String(require('node:os').availableParallelism() + 2);
import('tsx/esm/api').then(({ register }) => {
  register();
  return import('./build.ts');
});
