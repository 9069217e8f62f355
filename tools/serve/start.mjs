/** `npm start`: brings what is missing, then serves the game. */
import { installPackages, root } from '../install/packages.mjs';

process.chdir(root);
installPackages();
const { register } = await import('tsx/esm/api');
register();
await import('./serve.ts');
