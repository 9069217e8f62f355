import type { RigData } from 'jsx';

const short = (_key: string, value: unknown) => (typeof value === 'number' ? +value.toFixed(3) : value);

/** A figure as it travels to the phone. Limbs are drawn there as lines, so it needs neither their pictures nor their parts. */
export function lean(rig: RigData): RigData {
  const { slots, attachments, skins, ...rest }: RigData = JSON.parse(JSON.stringify(rig, short));
  const isPart = (name?: string | null) => attachments[name ?? '']?.tube === 'part';
  const lines = Object.entries(attachments).filter(([name]) => !isPart(name));
  // What is a mere part in one outfit may begin the line in another.
  const kept = slots.filter(({ name, attachment }) => {
    const worn = [attachment, ...Object.values(skins ?? {}).map((skin) => skin[name])].filter(Boolean);
    return !worn.length || !worn.every(isPart);
  });
  const leanSkin = (skin: Record<string, string | null>) =>
    Object.fromEntries(kept.filter(({ name }) => name in skin).map(({ name }) => [name, isPart(skin[name]) ? null : skin[name]]));
  return {
    ...rest,
    ...(skins && { skins: Object.fromEntries(Object.entries(skins).map(([name, skin]) => [name, leanSkin(skin)])) }),
    slots: kept.map(({ attachment, ...slot }) => (attachment && !isPart(attachment) ? { ...slot, attachment } : slot)),
    attachments: Object.fromEntries(lines.map(([name, { picture, ...one }]) => [name, one.tube ? one : { ...one, picture }])),
  };
}
