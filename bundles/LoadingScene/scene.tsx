/*
 * Lays out the loading screen: theatre, logo, laughing mascot, progress bar, health notice,
 * version and retry panel. The LoadingScene component on the canvas gets three of the nodes by
 * reference and finds others, such as progressBar, tomato and loadingText, by name, so these names
 * are part of its contract. Notice and Retry start hidden and are switched on by that component.
 */
import { icon, inked, mascot, tones, wash } from 'art';
import { Canvas, Label, Node, ProgressBar, Sprite } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { Theatre } from '../resources/elements/theatre';
import { Ink, Words } from '../resources/elements/words';

/**
 * The filling is 16 shorter than the trough, which leaves a rim of 8 at both ends; its height of
 * 40 in 56 leaves the same 8 above and below.
 */
const bar = { width: 560, height: 56, length: 544 };
const Trough = () => <rect x={-bar.width / 2} y={-bar.height / 2} width={bar.width} height={bar.height} rx={28} {...inked('#6B4F86')} />;
/**
 * Drawn from its own left edge, unlike the trough, which is drawn around its centre: barAt puts
 * that edge at -272 and the filling grows to the right. The radius of 20 matches the insets given
 * to the bar, so change them together.
 */
const Filling = () => (
  <g>
    <rect width={bar.length} height={40} rx={20} fill={wash([tones.yellow[0], tones.yellow[1]])} />
    <rect x={14} y={6} width={bar.length - 28} height={8} rx={4} fill="#fff" fill-opacity={0.55} />
  </g>
);

/** He laughs with his whole body. */
const laughing = {
  name: 'laugh',
  duration: 0.9,
  loop: true,
  tracks: [
    {
      path: '',
      field: 'scaleY',
      keys: [
        [0, 1],
        [0.22, 0.95],
        [0.45, 1.03],
        [0.67, 0.97],
        [0.9, 1],
      ],
    },
    {
      path: '',
      field: 'angle',
      keys: [
        [0, -2],
        [0.45, 2],
        [0.9, -2],
      ],
    },
  ],
};

/** In the law's own words. */
const advice = `抵制不良游戏，拒绝盗版游戏。注意自我保护，谨防受骗上当。
适度游戏益脑，沉迷游戏伤身。合理安排时间，享受健康生活。`;

/**
 * The shade is 1800 wide on a canvas of 750, so it still reaches both sides of a wider screen.
 * text1 and text2 carry no text here because showNotice fills them by name.
 */
const Notice = () => (
  <Node name="copyright" size={[750, 200]} edges={{ bottom: 0 }} hidden>
    <Node name="shade" picture={{ art: <rect x={-900} y={-100} width={1800} height={200} fill="#1D0E3B" />, density: 0.2 }} opacity={190} />
    <Label name="healthSay" at={[0, 66]} size={[700, 40]} fontSize={28} colour="#ffe58a" text="《健康游戏忠告》" />
    <Label name="advice" at={[0, 10]} size={[700, 70]} fontSize={24} colour="#e4d6ff" text={advice} />
    <Label name="text1" at={[0, -52]} size={[700, 26]} fontSize={18} colour="#e4d6ff" />
    <Label name="text2" at={[0, -78]} size={[700, 26]} fontSize={18} colour="#e4d6ff" />
  </Node>
);

/**
 * Fills the screen and blocks touches to what lies behind. The component takes a button from
 * inside this node without naming it, so a second button here could receive the retry in place of
 * "again".
 */
const Retry = () => (
  <Node name="retry" size={[750, 1334]} edges="fill" blocks hidden>
    <Board name="board" piece="panel" at={[0, -330]} size={[620, 350]}>
      <Ink name="text" at={[0, 70]} size={[500, 120]} fontSize={36} say="added.start_failed" />
      <BigButton name="again" icon="replay" say="added.try_again" at={[0, -74]} size={[440, 112]} />
    </Board>
  </Node>
);

/**
 * The two layers stand beside the canvas, not in it. The tomato starts at -272, the left end of
 * the filling, and the component moves it by totalLength, 544, to 272, the right end; its start
 * and the bar's length have to stay in step.
 */
export default [
  <Canvas
    components={[
      {
        type: 'LoadingScene',
        copyright: { $node: 'copyright' },
        version: { $node: 'version', component: 'Label' },
        retry: { $node: 'retry' },
      },
    ]}
  >
    <Node name="Main Camera" />
    <Theatre floor={-193} row={{ bottom: -70 }} />
    <Sprite name="logo" at={[0, 325]} scale={0.96} natural components={[{ type: 'Logo' }]} />
    <Node name="littleSprite" at={[0, -265]} components={[{ type: 'ClipPlayer', clips: [laughing], playOnLoad: 'laugh' }]}>
      <Node name="mascot" at={[0, 146]} picture={mascot({ scale: 1.06, mood: 'laugh' })} />
    </Node>
    <ProgressBar
      name="progressBar"
      at={[0, -340]}
      size={[bar.width, bar.height]}
      picture={<Trough />}
      bar={{ art: <Filling />, insets: [20, 0, 20, 0] }}
      barAt={[-bar.length / 2, 0]}
      totalLength={bar.length}
    >
      <Node name="tomato" at={[-bar.length / 2, 6]} picture={icon('tomato', { size: 92 })} />
    </ProgressBar>
    <Words name="loadingText" at={[0, -410]} size={[700, 50]} fontSize={34} say="ui.loading_scene.loading_text" />
    <Notice />
    <Label name="version" edges={{ right: 12, bottom: 8 }} fontSize={20} colour="#e4d6ff" />
    <Retry />
  </Canvas>,
  <Node name="ShieldingLayer" size={[750, 1334]} components={[{ type: 'ShieldingLayer' }]}>
    <Node name="main" size={[4800, 3000]} blocks hidden />
  </Node>,
  <Node name="OnlineTimeLayer" components={[{ type: 'OnlineTimeLayer' }]} />,
];
