/*
 * Lays out three numbered step boards with their pictures above a single button. The popup's
 * script looks that button up by the name btnOk and expects a ClipPlayer on it, so the name and
 * the beckoning component have to stay together.
 */
import { colours, icon, inked, stroke } from 'art';
import { Node } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { movable } from '../resources/elements/movement';
import { Popup } from '../resources/elements/popup';
import { GameIcon } from '../resources/elements/prize';
import { Ink, Words } from '../resources/elements/words';

/** The three lines that open the app's sidebar. */
const Menu = () => (
  <g>
    <rect x={-46} y={-46} width={92} height={92} rx={24} {...inked(colours.night)} />
    {stroke('M-22 -19H22M-22 0H22M-22 19H22', 9, '#ffffff')}
  </g>
);

const tapping = icon('hand', { x: 40, y: 34, size: 62, turn: -30 });
const pictures = [[<Menu />, tapping], [<GameIcon x={0} y={0} size={92} />, tapping], [icon('bulb', { size: 108 })]];

/**
 * Rows lie 150 apart: step 1 at y 216, step 2 at 66, step 3 at -84, which leaves 14 between boards
 * 136 high. The number also picks the text key and, less one, the entry in pictures.
 */
const Step = ({ number }: { number: number }) => (
  <Board name={`step${number}`} piece="row" state={number === 3 ? 'fresh' : 'done'} at={[0, 366 - number * 150]} size={[540, 136]}>
    <Node name="disc" at={[-220, 0]} picture={<circle r={27} {...inked(colours.red, 5)} />} />
    <Words name="number" text={String(number)} at={[-220, 1]} fontSize={34} outlineWidth={4} />
    <Ink name="text" say={`hosts.sidebar.step${number}`} at={[-24, 0]} size={[310, 108]} fontSize={30} align="left" bold />
    <Node name="picture" at={[190, 2]} picture={<g>{pictures[number - 1]}</g>} />
  </Board>
);

/**
 * Rocks until .6, then holds angle 0 up to 1.6, the same angle the script sets when it stops the
 * clip.
 */
const beckon = movable(1.6, { angle: '0 0, .1 3, .3 -3, .5 2, .6 0, 1.6 0' });

export default (
  <Popup
    name="TTSidebarRewardsPopup"
    title="hosts.sidebar.title"
    mood="wink"
    closes="cross"
    height={740}
    inside={[1, 2, 3].map((number) => <Step number={number} />)}
  >
    <BigButton name="btnOk" at={[0, -246]} components={[beckon]} />
  </Popup>
);
