/** What each table of texts is made from, so that an edit redoes only those that it concerns. */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { hashOf } from '../pictures/drawing';
import { recordingFiles } from '../sounds/recordings';
import { allLevelFiles, interfaceGroups, textFilesOf, titles } from '../texts/sources';

const stampOf = (files: string[]) => hashOf(...files.flatMap((file) => [file, readFileSync(file, 'latin1')]));

const filesIn = (folder: string, wanted: RegExp) => readdirSync(folder).flatMap((file) => (wanted.test(file) ? join(folder, file) : []));

export const textStamps = {
  interface: () => stampOf(interfaceGroups.map((group) => join('languages', `${group}.json`))),
  titles: () => hashOf(JSON.stringify(titles())),
  level: (id: string) => stampOf(textFilesOf(id)),
  /** Besides its lines, a level holds the sounds that its scripts name. */
  sounds: (scene: string) => stampOf([...filesIn(dirname(scene), /(?<!\.test)\.ts$/), ...recordingFiles()]),
  all: () => stampOf([...filesIn('languages', /\.json$/), ...allLevelFiles().values()]),
};
