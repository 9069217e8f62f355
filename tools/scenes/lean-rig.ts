import type { RigData } from 'jsx';

const short = (_key: string, value: unknown) => (typeof value === 'number' ? +value.toFixed(3) : value);

/** A figure as it travels to the phone. Limbs are drawn there as lines, so it needs neither their pictures nor their parts. */
export function lean(rig: RigData): RigData {
  const { slots, attachments, ...rest }: RigData = JSON.parse(JSON.stringify(rig, short));
  const isPart = (name = '') => attachments[name]?.tube === 'part';
  const lines = Object.entries(attachments).filter(([name]) => !isPart(name));
  return {
    ...rest,
    slots: slots.filter(({ attachment }) => !isPart(attachment)),
    attachments: Object.fromEntries(lines.map(([name, { picture, ...one }]) => [name, one.tube ? one : { ...one, picture }])),
  };
}
