import { BaseSequencer, type TestSpecification } from 'vitest/node';

const long = [/road\.browser/, /workbench\/levels\//, /(art|effects|pinyin)\.test/];
const rank = ({ moduleId }: TestSpecification) => (long.findIndex((files) => files.test(moduleId)) + 1 || Infinity) - 1;

/** What takes long begins first, so that nobody waits for it at the end. */
export class LongestFirst extends BaseSequencer {
  async sort(files: TestSpecification[]) {
    const sorted = await super.sort(files);
    return sorted.sort((one, other) => (rank(one) === rank(other) ? 0 : rank(one) - rank(other)));
  }
}
