import { colours, icon, inked, inside, mascot, type Person, person, picture, put, shape, stroke, theatre, wash } from 'art';
import { Node } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { moving } from '../resources/elements/movement';
import { Popup } from '../resources/elements/popup';
import { RoundButton } from '../resources/elements/round-button';

const Box = () => (
  <g>
    {shape('M-92 0H92L80 74Q0 104 -80 74Z', wash(['#F4606A', '#A92358']))}
    {stroke('M-58 22L-52 80M-20 24V90M20 24V90M58 22L52 80', 6, '#7E1A48')}
    <rect x={-104} y={-12} width={208} height={30} rx={15} {...inked(colours.yellow)} />
    {stroke('M-84 -2H60', 6, '#FFF6C9')}
  </g>
);

const grandpa: Person = {
  age: 'grandpa',
  face: 'laughing',
  hat: 'tophat',
  beard: 'moustache',
  top: { kind: 'suit' },
  pose: 'point',
  scale: 0.62,
};
const grandma: Person = {
  age: 'grandma',
  face: 'laughing',
  glasses: 'round',
  top: { kind: 'dress', colour: colours.violet },
  pose: 'cheer',
  scale: 0.62,
};

/** Doubled up with laughter, one after the other. */
const laughing = (isFirst = false) =>
  moving(0.5, { 'who.y': isFirst ? '0 9, .25 0, .5 9' : '0 0, .25 9, .5 0', 'who.angle': '0 -2, .25 2, .5 -2' });
/** Staggers under the tomatoes that hit him. */
const dizzy = moving(2.4, {
  angle: '0 -4, .5 4, 1 -4, 1.28 -4, 1.36 10, 1.6 -6, 2 3, 2.4 -4',
  scaleY: '0 1, 1.28 1, 1.36 .9, 1.55 1.04, 1.75 1, 2.4 1',
});
const thrown = moving(2.4, {
  x: '0 330, .8 330, 1.3 96, 1.8 210, 2.4 210',
  y: '0 -20, .8 -20, 1.05 250, 1.3 190, 1.5 120, 1.8 -110, 2.4 -110',
  angle: '0 0, .8 0, 1.3 400, 1.8 560, 2.4 560',
  opacity: '0 0, .8 0, .82 255, 1.8 255, 2.1 0, 2.4 0',
});

const Balcony = ({ x, who, isFirst }: { x: number; who: Person; isFirst?: boolean }) => (
  <Node name="balcony" at={[x, 101]} components={[laughing(isFirst)]}>
    <Node name="who" picture={inside('M-170 -460H170V10H-170Z', person({ ...who, y: 120 }))} />
    <Node name="box" picture={{ art: <Box />, name: 'box' }} />
  </Node>
);

const stage = { art: theatre({ dim: true, floor: 500, height: 614 }), cut: [375, 307, 614] as [number, number, number] };

export default (
  <Popup
    name="GameOverPopup"
    beside={<RoundButton name="btnBack" icon="back" say="ui.game_win_popup.btn_back" at={[-110, -530]} face={108} />}
  >
    <Node name="stage" at={[0, 377]} picture={picture(stage, { width: 610, height: 500, curtain: false })} />
    <Balcony x={-239} who={grandpa} isFirst />
    <Balcony x={239} who={grandma} />
    <Node name="flop" at={[0, -70]} components={[dizzy]}>
      <Node name="mascot" picture={put(mascot({ mood: 'flop' }), { y: -137 * 1.25, scale: 1.25 })} />
    </Node>
    <Node name="tomato" picture={icon('tomato', { size: 72 })} components={[thrown]} />
    <Node name="headline" at={[0, 440]} size={[680, 150]} components={[{ type: 'Headline', say: 'added.lost', mood: 'sad', size: 120 }]} />
    <BigButton name="btnTryAgain" icon="replay" say="ui.game_over_popup.btn_try_again" at={[0, -250]} size={[460, 128]} />
    <BigButton name="btnViewTips" icon="bulb" tone="yellow" say="ui.game_over_popup.btn_view_tips" at={[0, -388]} size={[400, 112]} />
    <RoundButton name="btnShare" icon="share" tone="red" say="ui.game_over_popup.btn_ask_for_help" at={[110, -530]} face={108} />
  </Popup>
);
