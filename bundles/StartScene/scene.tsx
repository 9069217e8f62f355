import { Subtitle } from 'Script/Game/Level/scene/speech';
import { icon, inked, roundButton, tones, wash } from 'art';
import { Canvas, Figure, Label, Node, ProgressBar, Sprite } from 'engine/scene';
import type { NodeData } from 'jsx';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { RoundButton } from '../resources/elements/round-button';
import { Theatre, Wings } from '../resources/elements/theatre';
import { Words } from '../resources/elements/words';
import * as furnishings from './furnishings';
import { mother, motherInRed, mouse } from './people';
import { buttonPlaces } from './places';
import * as room from './room';

/** From a place on the drawn screen to one from its middle. */
const spot = (x: number, y: number): [number, number] => [x - 375, 667 - y];
/** Pieces that are drawn where they stand. */
const drawn = spot(0, 0);

/** The shabby and the repaired state of one thing. */
const Pair = ({ name, states, at = drawn }: { name: string; states: string[]; at?: [number, number] }): NodeData[] =>
  states.map((picture, i) => <Node name={`${name}${i + 1}`} at={at} picture={picture} hidden={i > 0} />);

// ---------------------------------------------------------------- small movements

const clip = (name: string, duration: number, field: string, keys: [number, number][], path = '') => ({
  type: 'ClipPlayer',
  clips: [{ name, duration, loop: true, tracks: [{ path, field, keys }] }],
  playOnLoad: name,
});

/** Falls from the ceiling into the bucket, again and again. */
const Drop = ({ from, after = 0 }: { from: number; after?: number }) => (
  <Node
    name="drop"
    at={[0, from]}
    picture={room.drop}
    components={[
      clip('fall', 2, 'y', [
        [after, from],
        [after + 0.9, 70],
        [after + 0.91, from],
      ]),
    ]}
  />
);

const flicker = clip('flicker', 0.9, 'scaleY', [
  [0, 1],
  [0.2, 1.12],
  [0.45, 0.96],
  [0.65, 1.08],
  [0.9, 1],
]);

// ---------------------------------------------------------------- stages

const Glow = () => <circle r={104} fill={wash([['#FFF3A6F2', 0.4], '#FFD34E00'], 'out')} />;

const StageButton = ({ stage, at }: { stage: number; at: readonly [number, number] }) => (
  <Node name={`btnUpdate${stage}`} at={spot(...at)} size={[104, 104]} components={[{ type: 'PlotUpdateButton' }, { type: 'Button' }]}>
    <Node
      name="upgradable"
      components={[
        clip('call', 1, 'scale', [
          [0, 1],
          [0.5, 1.1],
          [1, 1],
        ]),
      ]}
      hidden
    >
      <Node name="glow" picture={{ art: <Glow />, density: 0.5 }} />
      <Node name="face" picture={roundButton({ size: 112, tone: 'green', icon: 'hammer' })} />
    </Node>
    <Node
      name="default"
      scale={0.6}
      opacity={120}
      components={[
        {
          ...clip(
            'default',
            1.6,
            'angle',
            [
              [0, 0],
              [0.1, 14],
              [0.3, -12],
              [0.5, 8],
              [0.7, 0],
              [1.6, 0],
            ],
            'icon_not_unlocked',
          ),
          playOnLoad: '',
        },
      ]}
    >
      <Node name="face" picture={{ art: <circle r={31} {...inked(tones.grey[1])} />, name: 'disc' }} />
      <Node name="next" hidden>
        <Node name="glow" scale={0.75} picture={{ art: <Glow />, density: 0.5 }} />
        <Node name="face" picture={<circle r={40} {...inked(tones.yellow[1])} />} />
      </Node>
      <Sprite name="icon_not_unlocked" picture={icon('lock', { size: 48 })} natural />
    </Node>
  </Node>
);

const Building = () => (
  <Node name="building" hidden>
    <Node name="animation">
      <Node
        name="dust"
        at={[0, -30]}
        picture={room.dust}
        components={[
          clip('puff', 0.5, 'scale', [
            [0, 1],
            [0.25, 1.06],
            [0.5, 1],
          ]),
        ]}
      />
      <Node
        name="hammer"
        at={[34, -30]}
        anchor={[0.5, 0]}
        picture={icon('hammer', { size: 140, turn: -20 })}
        components={[
          clip('hit', 0.4, 'angle', [
            [0, 30],
            [0.2, -40],
            [0.4, 30],
          ]),
        ]}
      />
      <ProgressBar
        name="progressBar"
        at={[0, -96]}
        size={[220, 40]}
        picture={{ art: <rect x={-107} y={-17} width={214} height={34} rx={17} {...inked('#6B4F86')} />, name: 'trough' }}
        bar={{ art: <rect width={202} height={22} rx={11} fill={wash([tones.yellow[0], tones.yellow[1]])} />, insets: [11, 0, 11, 0] }}
        barAt={[-101, 0]}
        totalLength={202}
      />
    </Node>
  </Node>
);

const Plot = () => (
  <Node name="plot" size={[750, 1334]} components={[{ type: 'PlotGame' }]}>
    <Pair name="floor" states={room.floors} />
    <Node name="wall1" at={drawn} picture={room.walls[0]}>
      <Node name="leak" at={[302, -1050]}>
        <Drop from={960} />
        <Drop from={960} after={0.7} />
        <Node name="bucket" picture={room.bucket} />
      </Node>
    </Node>
    <Node name="wall2" at={drawn} picture={room.walls[1]} hidden />
    <Node name="window1" at={drawn} picture={furnishings.windows[0]} />
    <Node name="window2" at={drawn} picture={furnishings.windows[1]} hidden />
    <Node name="window3" at={drawn} picture={furnishings.windows[2]} hidden>
      <Node name="sunshine" picture={{ art: room.sunshine, density: 0.5 }} />
    </Node>
    <Pair name="door" states={furnishings.doors} />
    <Node name="heating1">
      <Node name="fire2" at={spot(404, 618)} hidden>
        <Node name="warmth" at={[0, -60]} picture={{ art: furnishings.warmth, density: 0.4 }} />
        <Node name="flame" picture={furnishings.flame} components={[flicker]} />
      </Node>
      <Node name="barrel" at={drawn} picture={furnishings.barrel} />
      <Node
        name="fire1"
        at={spot(408, 606)}
        picture={furnishings.smoke}
        components={[
          clip('drift', 3, 'y', [
            [0, 61],
            [1.5, 74],
            [3, 61],
          ]),
        ]}
      />
    </Node>
    <Node name="heating2" at={drawn} picture={furnishings.fireplace} hidden />
    <Pair name="bed" states={furnishings.beds} />
    <Pair name="dinnerTable" states={furnishings.tables} />
    <Pair name="babyCrib" states={furnishings.cribs} at={spot(262, 1046)} />
    <Node name="mother1" at={spot(446, 900)} size={[220, 400]}>
      <Figure name="mother" at={[0, -176]} rig={mother()} animation="animation" />
    </Node>
    <Node name="mother2" at={spot(446, 900)} size={[220, 400]} hidden>
      <Figure name="mother" at={[0, -176]} rig={motherInRed()} animation="animation" />
    </Node>
    <Pair name="rubbish" states={furnishings.rubbish} />
    <Pair name="toy" states={furnishings.toys} />
    <Node name="mouse" at={spot(196, 1098)}>
      <Figure name="mouse" rig={mouse()} animation="animation" />
    </Node>
    <Node name="fish2" at={spot(196, 1098)} picture={furnishings.fish} hidden />
    <Node name="money" at={spot(196, 1098)} picture={furnishings.money} hidden />
    <Node name="updateButtons">
      {buttonPlaces.map((at, i) => (
        <StageButton stage={i + 1} at={at} />
      ))}
    </Node>
    <Building />
    <Node name="joy" picture={room.joy} hidden />
    <Subtitle edges={undefined} at={spot(375, 1168)} anchor={[0.5, 0]} />
  </Node>
);

// ---------------------------------------------------------------- the screen around it

/** The calendar rings until it is looked at. */
const ring = {
  ...clip('ring', 1.8, 'angle', [
    [0, 0],
    [0.1, 14],
    [0.3, -14],
    [0.5, 10],
    [0.7, 0],
    [1.8, 0],
  ]),
  playOnLoad: '',
};
/** The finger's node stands well above the button that it shows; its tip must touch it. */
const point = clip('point', 0.8, 'y', [
  [0, -100],
  [0.4, -74],
  [0.8, -100],
]);

export default (
  <Canvas components={[{ type: 'StartScene' }]}>
    <Theatre floor={-109} />
    <Plot />
    <Wings floor={-109} />
    <Words name="tips" say="ui.start_scene.tips_game" at={[0, 0]} size={[690, 62]} edges={{ bottom: 154 }} fontSize={30} />
    <Node name="finger" hidden>
      <Node name="guide" at={[0, -100]} picture={icon('hand', { size: 130, turn: 172 })} components={[{ ...point, playOnLoad: '' }]} />
    </Node>
    <RoundButton name="btnSetting" icon="settings" face={104} room={128} say="ui.start_scene.btn_setting" edges={{ left: 18, top: 24 }} />
    <Board name="btnUnlockKey" piece="counter" size={[150, 60]} edges={{ left: 140, top: 48 }}>
      <Node name="key" at={[-58, 0]} picture={icon('key', { size: 80 })} />
      <Label name="keyNum" at={[20, 0]} size={[80, 44]} fontSize={34} colour="#ffffff" bold />
    </Board>
    <RoundButton
      name="btnSignIn"
      icon="calendar"
      tone="red"
      face={104}
      room={128}
      say="ui.start_scene.btn_signIn"
      edges={{ right: 18, top: 24 }}
    >
      <Node name="icon_sign_in" at={[-40, -18]} picture={icon('gift', { size: 60 })} components={[ring]} />
      <Node name="redPoint" at={[40, 44]} picture={<circle r={14} {...inked('#F4505A', 5)} />} hidden />
    </RoundButton>
    <Node name="bottom" size={[750, 136]} edges={{ bottom: 20 }}>
      <BigButton name="btnStart" tone="yellow" icon="play" say="ui.start_scene.btn_start" size={[500, 136]} />
      <RoundButton name="btnTTDailyTasks" icon="trophy" tone="red" at={[-312, 0]} hidden>
        <Node name="redPoint" at={[36, 36]} picture={<circle r={13} {...inked('#F4505A', 5)} />} hidden />
      </RoundButton>
      <RoundButton name="btnEntranceReward" icon="gift" tone="violet" at={[312, 0]} hidden />
    </Node>
    <Label name="version" edges={{ right: 10, bottom: 2 }} fontSize={16} colour="#ffffff" opacity={130} />
    <Label name="uuid" edges={{ right: 90, bottom: 2 }} fontSize={16} colour="#ffffff" opacity={130} />
  </Canvas>
);
