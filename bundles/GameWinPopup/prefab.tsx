import { beams, icon, inked, littleHouse, mascot, put, slice } from 'art';
import { Node, ProgressBar, Sprite } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { movable, moving } from '../resources/elements/movement';
import { Popup } from '../resources/elements/popup';
import { RoundButton } from '../resources/elements/round-button';
import { StagePicture } from '../resources/elements/stage-picture';
import { Ink, Words } from '../resources/elements/words';

const hop = movable(0.9, { y: '0 0, .2 12, .4 0, .9 0', angle: '0 0, .1 -8, .3 8, .4 0, .9 0' });
const cheer = moving(1.1, { angle: '0 -3, .55 3, 1.1 -3', scaleY: '0 1, .28 1.04, .55 1, .83 1.04, 1.1 1' });

/** What the player did, in one line below the picture. */
const Punchline = ({ y }: { y: number }) => <Board name="caption" piece="row" state="fresh" at={[0, y]} size={[640, 80]} />;

const Exits = ({ y }: { y: number }) => [
  <RoundButton name="btnBack" icon="back" say="ui.game_win_popup.btn_back" at={[-110, y]} face={100} />,
  <RoundButton name="btnShare" icon="share" tone="red" say="ui.game_win_popup.btn_share" at={[110, y]} face={100} />,
];

/** A gift of the home that waits at its place on the bar. The bar is 600 long; the last two come later. */
const Gift = ({ number }: { number: number }) => (
  <Node name={`plotItem${number}`} at={[[-210, 0, 210, 400, 600][number - 1], -62]}>
    <Node name="light" picture={<circle r={52} fill="#FFF3A6" fill-opacity={0.75} />} hidden />
    <Node name="disc" picture={<circle r={40} {...inked('#FFF8E8', 5)} />} />
    <Sprite name="itemImage" anchor={[0.5, 0.5]} scale={0.58} natural components={[hop]} />
    <Node name="isGet" at={[28, -20]} picture={icon('check', { size: 52 })} hidden />
    <Words name="itemLevel" at={[0, -60]} size={[180, 34]} fontSize={25} />
  </Node>
);

const Home = () => (
  <Node name="home" at={[-300, 50]} size={[224, 160]} components={[{ type: 'Button', interactable: false }]}>
    <Node name="homeIcon" components={[hop]}>
      <Node name="house" at={[0, -46]} picture={put(littleHouse, { scale: 0.32 })} />
    </Node>
    <Words name="text" say="added.see_new_home" at={[0, -8]} size={[210, 40]} fontSize={28} colour="#ffe981" hidden />
  </Node>
);

/** Snows behind everything; before it, it is shot up once. */
const Paper = ({ once }: { once?: boolean }) => (
  <Node name="confetti" size={[750, 1334]} components={[{ type: 'Confetti', once }]}>
    <Node name="paper" picture={<rect x={-9} y={-6} width={18} height={12} rx={3} fill="#fff" />} />
  </Node>
);

const bar = slice('bar', { tone: 'green' });

export default (
  <Popup name="GameWinPopup">
    <Node name="beams" at={[0, 120]} components={[moving(40, { angle: '0 0, 40 360' })]}>
      <Node name="rays" picture={{ art: <g transform="translate(-375 0)">{beams(0)}</g>, density: 0.5 }} />
    </Node>
    <Paper />
    <Node name="mascot" at={[0, 504]} components={[cheer]}>
      <Node name="host" picture={mascot({ scale: 0.75 })} />
    </Node>

    <Node name="panel" size={[750, 1334]} hidden>
      <StagePicture y={60} size={[590, 370]} />
      <Punchline y={-156} />
      <Ink name="winText" at={[0, -156]} size={[590, 70]} fontSize={36} bold />
      <Node name="headline" at={[0, 310]} size={[680, 150]} components={[{ type: 'Headline', say: 'added.won_all' }]} />
      <BigButton name="btnNext" icon="play" say="ui.game_win_popup.btn_next" at={[0, -300]} size={[460, 128]} />
      <Exits y={-470} />
    </Node>

    <Node name="plotWinPanel" at={[0, 12]} size={[750, 1334]}>
      <StagePicture y={128} size={[526, 330]} />
      <Punchline y={-66} />
      <Ink name="winText" at={[0, -62]} size={[590, 64]} fontSize={34} bold />
      <Node name="headline" at={[0, 366]} size={[680, 140]} components={[{ type: 'Headline', say: 'added.won' }]} />
      <Board name="shelf" piece="toast" at={[0, -262]} size={[690, 176]} />
      <Board name="track" piece="track" at={[0, -200]} size={[612, 40]} />
      <ProgressBar name="plotProgress" at={[0, -200]} size={[600, 40]} bar={bar} barAt={[-300, 0]} totalLength={600}>
        {[1, 2, 3, 4, 5].map((number) => (
          <Gift number={number} />
        ))}
        <Home />
      </ProgressBar>
      <Node name="buttons">
        <BigButton name="btnPlotNext" icon="play" say="ui.game_win_popup.btn_next" at={[0, -404]} size={[460, 112]} />
      </Node>
      <Exits y={-516} />
      <Words
        name="more"
        say="ui.game_win_popup.text2"
        at={[0, -640]}
        size={[690, 58]}
        fontSize={26}
        lineHeight={29}
        colour="#ffe981"
        outlineWidth={4}
      />
      <Node name="btnToDesktop" hidden />
    </Node>

    <Paper once />
  </Popup>
);
