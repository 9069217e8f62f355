import { AudioName } from 'Script/Game/Config/GameConfig';
import type { ClipData } from 'jsx';
import { effectSeconds } from 'sound';

/** The sounds of the house, by path. */
const clips: Record<string, ClipData> = Object.fromEntries(
  Object.values(AudioName).map((name) => [`Audio/${name}`, { effect: name, seconds: effectSeconds(name) }]),
);

export default { ...clips, 'Audio/Plot/building': { effect: 'Audio/Plot/building', seconds: effectSeconds('Audio/Plot/building') } };
