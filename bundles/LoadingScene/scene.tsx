import { audience, icon, inked, logo, mascot, theatre, tones, wash } from 'art';
import { Canvas, Label, Node, ProgressBar } from 'engine/scene';
import { Words } from '../resources/elements/words';

/** More than any screen shows; the middle 750 × 1334 are what a phone sees. */
const width = 1800;
const height = 1900;
const top = (height - 1334) / 2;

const Theatre = () => (
  <g transform={`translate(${-width / 2} ${-height / 2})`}>
    {theatre({ width, height, floor: top + 860, light: width / 2 })}
    {audience({ y: height - top + 40, width })}
  </g>
);

const bar = { width: 560, height: 56 };
const Trough = () => <rect x={-bar.width / 2} y={-bar.height / 2} width={bar.width} height={bar.height} rx={28} {...inked('#6B4F86')} />;
const Filling = () => (
  <g>
    <rect width={544} height={40} rx={20} fill={wash([tones.yellow[0], tones.yellow[1]])} />
    <rect x={14} y={6} width={516} height={8} rx={4} fill="#fff" fill-opacity={0.55} />
  </g>
);

/** In the law's own words. */
const advice = '抵制不良游戏，拒绝盗版游戏 谨防受骗上当，注意自我保护 沉迷游戏伤县，适度游戏益脑 享受健康生活，合理安排时间';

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
    <Node name="bg" picture={{ art: <Theatre />, density: 1 }} />
    <Node name="logo" at={[0, 531]} picture={logo({ x: 0, y: 0, scale: 0.96, mood: '' })} />
    <Node name="littleSprite" at={[0, -119]} picture={mascot({ scale: 1.06, mood: 'laugh' })} />
    <ProgressBar
      name="progressBar"
      at={[0, -340]}
      size={[bar.width, bar.height]}
      picture={<Trough />}
      bar={{ art: <Filling />, insets: [20, 0, 20, 0] }}
      barAt={[-272, 0]}
      totalLength={544}
    />
    <Words name="loadingText" at={[0, -404]} size={[700, 50]} fontSize={34} say="ui.loading_scene.loading_text" />
    <Node name="copyright" at={[0, -560]} hidden>
      <Label name="healthSay" at={[0, 66]} size={[700, 40]} fontSize={28} colour="#ffe58a" text="《健康游戏忠告》" />
      <Label name="advice" at={[0, 10]} size={[700, 84]} fontSize={24} colour="#e4d6ff" overflow="wrap" text={advice} />
      <Label name="text1" at={[0, -52]} size={[700, 26]} fontSize={18} colour="#e4d6ff" />
      <Label name="text2" at={[0, -78]} size={[700, 26]} fontSize={18} colour="#e4d6ff" />
    </Node>
    <Label name="version" edges={{ right: 12, bottom: 8 }} fontSize={20} colour="#e4d6ff" />
    <Node name="retry" size={[750, 1334]} edges="fill" blocks hidden>
      <Node name="board" at={[0, -340]} picture={<rect x={-330} y={-120} width={660} height={240} rx={40} {...inked('#FFF3DC')} />}>
        <Words at={[0, 40]} size={[600, 100]} fontSize={32} overflow="wrap" colour="#632a08" outline={undefined} say="added.start_failed" />
        <Words at={[0, -62]} size={[560, 60]} fontSize={40} say="added.try_again" />
      </Node>
      <Node name="mark" at={[0, -200]} picture={icon('replay', { size: 90 })} />
    </Node>
  </Canvas>,
  <Node name="ShieldingLayer" size={[750, 1334]} components={[{ type: 'ShieldingLayer' }]}>
    <Node name="main" size={[3000, 3000]} blocks hidden />
  </Node>,
  <Node name="OnlineTimeLayer" components={[{ type: 'OnlineTimeLayer' }]} />,
];
