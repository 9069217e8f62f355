/** `npm test`: brings what is missing, then checks everything. */
import { installPackages, root } from '../install/packages.mjs';

process.chdir(root);
installPackages();
const { register } = await import('tsx/esm/api');
register();
await import('./test.ts');
