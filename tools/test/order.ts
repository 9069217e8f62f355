import type { TestSequencer, TestSpecification, Vitest } from 'vitest/node';

const long = [/mini-games\.browser/, /workbench\/levels\//, /\.browser\./, /hosts\/|(art|effects|pinyin|planted)\.test/];
const rank = ({ moduleId }: TestSpecification) => {
  const place = long.findIndex((files) => files.test(moduleId));
  return place < 0 ? long.length : place;
};

/** What takes long begins first, so that nobody waits for it at the end. */
export class LongestFirst implements TestSequencer {
  constructor(private readonly vitest: Vitest) {}

  async sort(files: TestSpecification[]) {
    // Only now: serving and building read this file as well.
    const { BaseSequencer } = await import('vitest/node');
    const sorted = await new BaseSequencer(this.vitest).sort(files);
    return sorted.sort((one, other) => rank(one) - rank(other));
  }

  shard = (files: TestSpecification[]) => files;
}
