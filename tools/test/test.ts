/** Formatter, linter, types and tests. The last line counts them all. */
import { check, conclude, tests } from './checks';

conclude(
  await Promise.all([
    check('format and lint', 'node_modules/@biomejs/biome/bin/biome', 'ci', '--colors=off'),
    check('types', 'node_modules/typescript/bin/tsc', '--noEmit', '-p', '.'),
    check('calls to WeChat', 'node_modules/typescript/bin/tsc', '--noEmit', '-p', 'hosts/typings'),
    tests('tests'),
  ]),
);
