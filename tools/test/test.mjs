/** `npm test`: brings what is missing, then checks everything. */
import { installPackages, root } from '../install/packages.mjs';

process.chdir(root);
// Without its packages nothing can be checked, which counts as well.
const count = () => console.log('0 passed, 1 failed');
process.once('exit', count);
installPackages();
process.off('exit', count);
const { register } = await import('tsx/esm/api');
register();
await import('./test.ts');
