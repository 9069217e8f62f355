import { AudioName } from 'Script/Game/Config/GameConfig';
import type { ClipData } from 'jsx';
import { effectClip } from 'sound';

/** The sounds of the house, by path. */
const clips: Record<string, ClipData> = Object.fromEntries(Object.values(AudioName).map((name) => [`Audio/${name}`, effectClip(name)]));

export default { ...clips, 'Audio/Plot/building': effectClip('Audio/Plot/building') };
