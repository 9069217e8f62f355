import { colours, icon, inked } from 'art';

const Ring = ({ colour }: { colour: string }) => (
  <g>
    <circle r={52} fill="none" stroke="#fff" stroke-width={9} />
    <circle r={52} fill="none" stroke={colour} stroke-width={5} />
  </g>
);
const Key = ({ face, sunk = 0 }: { face: string; sunk?: number }) => (
  <g>
    <rect x={-50} y={-50} width={100} height={106} rx={20} {...inked('#B8763C')} />
    <rect x={-50} y={-54 + sunk} width={100} height={98} rx={20} {...inked(face)} />
  </g>
);

/** Pictures that screens and levels ask for by path. */
export default {
  'Common/share': icon('share', { size: 60 }),
  'Common/video': icon('film', { size: 60 }),
  'Common/circleRed': <Ring colour={colours.red} />,
  'Common/circleGreen': <Ring colour={colours.green} />,
  'Common/keyUp': <Key face={colours.cream} />,
  'Common/keyDown': <Key face={colours.yellow} sunk={8} />,
};
