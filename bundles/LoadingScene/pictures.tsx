import { logo } from 'art';

/** Each is large enough for a sheet of its own, so that one travels without the other. */
const density = 1.6;

export default {
  'logo/han': { art: logo({ x: 0, y: -215, mood: '' }), density },
  'logo/taiwan': { art: logo({ x: 0, y: -215, mood: '', script: 'taiwan' }), density },
  'logo/latin': { art: logo({ x: 0, y: -215, mood: '', script: 'latin' }), density },
};
