import { badge, icon, inked, stroke, thing, tones, wash } from 'art';
import { Button, Label, Node, Sprite } from 'engine/scene';
import { RoundButton } from '../../resources/elements/round-button';
import { Words } from '../../resources/elements/words';
import { Wings } from './wings';

/** Both rows end above the 230 units that levels leave free. */
const firstRow = 8;
const secondRow = 118;

const Board = () => (
  <g>
    {stroke('M-180 -140V-47M180 -140V-47', 15)}
    <path d="M-180 -140V-40M180 -140V-40" stroke="#E8B26A" stroke-width={6} stroke-dasharray="11 4" />
    <rect x={-236} y={-36} width={472} height={98} rx={28} fill="#2B1247" fill-opacity={0.25} />
    <rect x={-236} y={-48} width={472} height={98} rx={28} {...inked('#E58A3C')} />
    <rect x={-225} y={-39} width={450} height={74} rx={20} fill={wash(['#FFFDF4', '#FFE7BD'])} />
  </g>
);

const Plus = () => (
  <g>
    <circle r={27} {...inked(tones.green[1])} />
    {stroke('M-14 -14Q0 -22 14 -14', 6, '#ffffff99')}
    {icon('plus', { size: 46 })}
  </g>
);

/** The plus at the end of a counter. The second child shows what it costs. */
const More = ({ name, left }: { name: string; left: number }) => (
  <Button name={name} size={[104, 104]} edges={{ left, top: secondRow }} hidden>
    <Node name="plus" at={[0, 4]} picture={<Plus />} />
    <Sprite name="video" at={[8, -22]} size={[34, 34]} />
    <Words
      name="text"
      say={`ui.level_top_bar.${name === 'btnAddTime' ? 'btn_add_time' : 'btn_add_step'}`}
      at={[0, -38]}
      size={[104, 28]}
      fontSize={22}
      hidden
    />
  </Button>
);

/** On the rim of the button whose words it belongs to. */
const cost = <Sprite name="video" at={[28, 30]} size={[34, 34]} />;

const Hourglass = () => (
  <g>
    <circle r={44} {...inked('#FFF8E8')} />
    {thing('hourglass', { size: 58 })}
  </g>
);

export default (
  <Node name="LevelTopBarDefault" size={[750, 1334]} edges="fill" zIndex={21} components={[{ type: 'LevelTopBarDefault' }]}>
    <Wings />
    <Node name="target" size={[472, 98]} edges={{ top: firstRow }}>
      <Node name="board" picture={<Board />} />
      <Label name="targetText" at={[0, 3]} size={[430, 70]} fontSize={40} colour="#632a08" bold />
    </Node>
    <RoundButton name="btnBack" icon="back" face={92} edges={{ left: 16, top: firstRow }} />
    <RoundButton name="btnSetting" icon="settings" face={92} edges={{ right: 16, top: firstRow }} />

    <Node name="bottom" size={[750, 1334]} edges="fill">
      <More name="btnAddTime" left={146} />
      <More name="btnAddStep" left={338} />
      <RoundButton name="btnRule" icon="question" say="added.rules" tone="green" face={74} edges={{ right: 242, top: secondRow }} hidden />
      <RoundButton
        name="btnSkip"
        icon="skip"
        say="ui.level_top_bar.btn_skip"
        tone="violet"
        face={74}
        edges={{ right: 126, top: secondRow }}
        withText={cost}
        hidden
      />
      <RoundButton
        name="btnTips"
        icon="bulb"
        say="ui.level_top_bar.btn_tips"
        tone="yellow"
        face={78}
        edges={{ right: 12, top: secondRow }}
        withText={cost}
        hidden
      >
        <Node name="redPoint" at={[32, 40]} picture={badge()} hidden>
          <Label name="promptNum" fontSize={24} colour="#ffffff" bold />
        </Node>
      </RoundButton>
    </Node>

    <Node name="waitSign" picture={<Hourglass />} hidden />
    {/* Flat, since levels put things right above it. */}
    <Button name="btnHideUI" size={[104, 40]} edges={{ left: 8, bottom: 2 }}>
      <Words name="text" say="added.hide_ui" text="隐藏UI" size={[104, 40]} fontSize={18} opacity={70} />
    </Button>
    <Label name="versionText" edges={{ right: 10, bottom: 4 }} fontSize={14} colour="#ffffff" opacity={50} />
    <Label name="uuidText" edges={{ right: 90, bottom: 4 }} fontSize={14} colour="#ffffff" opacity={50} />
  </Node>
);
