import { icon, inked, mascot, tones, wash } from 'art';
import { Canvas, Label, Node, Sprite } from 'engine/scene';
import { BigButton } from '../resources/elements/big-button';
import { Board } from '../resources/elements/board';
import { moving } from '../resources/elements/movement';
import { RoundButton } from '../resources/elements/round-button';
import { Host, Theatre, Title } from '../resources/elements/theatre';
import { Ink, Words } from '../resources/elements/words';

// ---------------------------------------------------------------- a level

/** The cover, and the ink line that hides its corners. */
const cover = { width: 294, height: 186 };

const Rim = () => (
  <path
    d="M16 0H286Q302 0 302 16V178Q302 194 286 194H16Q0 194 0 178V16Q0 0 16 0ZM24 7Q7 7 7 24V170Q7 187 24 187H278Q295 187 295 170V24Q295 7 278 7Z"
    fill="#3B1B20"
    fill-rule="evenodd"
  />
);

/** A closed curtain stands in for a cover that is still on its way. */
const Closed = () => (
  <g transform="translate(-147 -93)">
    <rect width={294} height={186} fill={wash(['#C92450', '#8C1444'])} />
    <path d="M30 0V186M74 0V186M118 0V186M176 0V186M220 0V186M264 0V186" stroke="#8C1444" stroke-width={12} stroke-opacity={0.5} />
    <path d="M147 0V186" stroke="#5E0E34" stroke-width={5} />
    {mascot({ x: 147, y: 108, scale: 0.52, mood: 'wink' })}
  </g>
);

const Veil = () => (
  <g>
    <rect x={-147} y={-93} width={294} height={186} rx={14} fill="#3B2878" fill-opacity={0.66} />
    {icon('lock', { size: 112 })}
  </g>
);

const Passed = () => (
  <g>
    <rect x={-68} y={-26} width={136} height={52} rx={26} {...inked(tones.green[1], 5)} />
    {icon('check', { x: -40, y: -1, size: 46 })}
  </g>
);

const Flag = ({ name, say, hot, width }: { name: string; say: string; hot?: boolean; width: number }) => (
  <Board name={name} piece="flag" tone={hot ? 'yellow' : 'red'} at={[174 - width / 2, 124]} size={[width, 58]} turn={-4} hidden>
    {hot && <Node name="flame" at={[-width / 2 + 40, 6]} picture={icon('flame', { size: 54 })} />}
    <Words name="text" say={say} at={[hot ? 24 : 5, 1]} size={[width - (hot ? 84 : 44), 42]} fontSize={30} outlineWidth={5} />
  </Board>
);

const Cell = ({ x, y }: { x: number; y: number }) => (
  <Board name="levelItem" piece="levelCell" at={[x, y - 5]} size={[326, 280]} components={[{ type: 'Button', pressedScale: 0.95 }]} hidden>
    <Board name="shade" piece="levelCell" state="locked" size={[326, 280]} hidden />
    <Node name="curtain" at={[0, 31]} picture={{ art: <Closed />, density: 1 }} />
    <Sprite name="cover" at={[0, 31]} size={[cover.width, cover.height]} anchor={[0.5, 0.5]} />
    <Node name="rim" at={[0, 31]} anchor={[0.5, 0.5]} picture={<Rim />} />
    <Node name="lock" at={[0, 31]} picture={<Veil />} hidden />
    <Ink name="label" at={[0, -95]} size={[296, 58]} fontSize={32} bold colour="#3b1b20" />
    <Node name="complete" at={[98, -28]} turn={10} picture={<Passed />} hidden>
      <Words name="text" say="added.passed" at={[18, 0]} size={[84, 38]} fontSize={27} outlineWidth={4} />
    </Node>
    <Flag name="new" say="added.new" width={106} />
    <Flag name="hot" say="ui.hall_scene.hot" width={150} hot />
  </Board>
);

const cells = [296, 12, -272].flatMap((y) => [-172, 172].map((x) => <Cell x={x} y={y - 12} />));
const Page = ({ name, hidden }: { name: string; hidden?: boolean }) => (
  <Node name={name} size={[750, 850]} hidden={hidden}>
    {cells}
  </Node>
);

// ---------------------------------------------------------------- below the list

/** Rows of buttons, counted from the lower edge. */
const pages = { bottom: 154 };
const foot = { bottom: 10 };
const corner = { right: 18, top: 104 };

const PageNumber = () => (
  <Board name="pageIndex" piece="counter" size={[196, 60]} edges={{ bottom: pages.bottom + 22 }}>
    <Words name="curPage" at={[-8, 0]} anchor={[1, 0.5]} fontSize={42} colour="#ffe981" />
    <Words name="pageNum" at={[-2, -2]} anchor={[0, 0.5]} fontSize={32} />
  </Board>
);

const Field = ({ name, width, x, numeric }: { name: string; width: number; x: number; numeric?: boolean }) => (
  <Board
    name={name}
    piece="field"
    at={[x, 0]}
    size={[width, 104]}
    components={[{ type: 'EditBox', size: 26, numeric, maxLength: numeric ? 3 : 20 }]}
  />
);

/** A field and the button that sends it off. */
const Entry = ({
  name,
  field,
  button,
  say,
  width,
  edges,
  numeric,
  at,
}: {
  name: string;
  field: string;
  button: string;
  say: string;
  width: number;
  at: [number, number];
  edges: { bottom: number };
  numeric?: boolean;
}) => (
  <Node name={name} at={at} size={[width, 104]} edges={edges} hidden>
    <Field name={field} width={width - 118} x={-59} numeric={numeric} />
    <Board name={button} piece="button" tone="green" at={[width / 2 - 54, 0]} size={[112, 104]} components={[{ type: 'Button' }]}>
      <Words name="text" say={say} at={[0, 5]} size={[84, 60]} fontSize={34} outlineWidth={5} />
    </Board>
  </Node>
);

export default (
  <Canvas components={[{ type: 'ChapterScene' }]}>
    <Theatre />
    <Title tone="red" />
    <Host y={430} mood="wink" />
    <Node
      name="pageView"
      size={[750, 850]}
      at={[0, 12]}
      edges={{ left: 0, right: 0 }}
      components={[{ type: 'PageView', content: { $node: './view/content' } }]}
    >
      <Node name="view" size={[750, 850]} edges="fill">
        <Node name="content" size={[750, 850]}>
          <Page name="page0" />
        </Node>
      </Node>
    </Node>
    <Page name="page" hidden />
    <Words name="nothingFound" say="added.nothing_found" at={[0, 40]} size={[620, 130]} fontSize={44} hidden />

    <RoundButton name="btnPre" icon="back" face={92} at={[-159, 0]} edges={{ bottom: pages.bottom }} />
    <PageNumber />
    <RoundButton name="btnNext" icon="next" face={92} at={[159, 0]} edges={{ bottom: pages.bottom }} />
    <Entry name="jumpPageBar" field="jumpPageBox" button="btnJumpPage" say="added.go" width={272} at={[214, 0]} edges={pages} numeric />
    <RoundButton name="btnTTDailyTasks" icon="trophy" tone="red" at={[-300, 0]} edges={{ bottom: pages.bottom }} hidden>
      <Node name="redPoint" at={[36, 36]} picture={<circle r={13} {...inked('#F4505A', 5)} />} hidden />
    </RoundButton>
    <RoundButton name="btnAddToDesktop" icon="home" tone="violet" at={[300, 0]} edges={{ bottom: pages.bottom }} hidden />
    {/* No host has more than one button in each of these places. */}
    <RoundButton name="btnBackSubscribe" icon="heart" tone="green" at={[-300, 0]} edges={pages} hidden />
    <RoundButton name="btnWxCollection" icon="star" tone="violet" at={[300, 0]} edges={pages} hidden />
    <RoundButton name="btnCollection" icon="star" tone="violet" edges={corner} hidden />
    <RoundButton name="btnWXLimitedTimeBenefits" icon="gift" tone="yellow" edges={corner} hidden />

    <BigButton
      name="btnUnlockAll"
      tone="yellow"
      icon="film"
      say="ui.chapter_scene.btn_unlock_all"
      at={[-188, 0]}
      size={[318, 120]}
      edges={foot}
    >
      <Board name="btnUnlockTimeNode" piece="badge" at={[66, 76]} size={[182, 46]} hidden>
        <Label name="btnUnlockLabel" text="24:00:00" size={[170, 36]} fontSize={28} colour="#ffffff" bold />
      </Board>
    </BigButton>
    {['New', 'More'].map((kind) => (
      <BigButton
        name={`btnTo${kind}Level`}
        tone="green"
        say={`ui.chapter_scene.btn_to_${kind.toLowerCase()}_level`}
        at={[178, 0]}
        size={[322, 120]}
        edges={foot}
        hidden
      />
    ))}
    <Entry
      name="searchBar"
      field="searchBox"
      button="btnSearch"
      say="added.search"
      width={368}
      at={[163, 0]}
      edges={{ bottom: foot.bottom + 8 }}
    />

    <RoundButton name="btnBack" icon="back" face={104} edges={{ left: 18, top: 24 }} />
    <Node name="btnUnlockLatest" hidden>
      <Label name="btnUnlockLatestTimeLabel" />
    </Node>
    <Node name="dailyTasksGuide" at={[-300, 0]} size={[104, 104]} edges={pages} hidden>
      <Node name="step1" picture={icon('hand', { size: 118, turn: 172 })} components={[moving(0.8, { y: '0 104, .4 128, .8 104' })]} />
      <Board name="step2" piece="toast" at={[120, 112]} size={[360, 106]} hidden>
        <Words name="text" say="hosts.tasks.every_day" at={[0, 2]} size={[300, 70]} fontSize={32} />
      </Board>
    </Node>
  </Canvas>
);
