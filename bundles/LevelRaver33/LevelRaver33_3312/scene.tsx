/*
 * Lays out a feast: a stack of dishes on a table, eaters around it, and others who stay hidden
 * until something is opened. Many an eater is two nodes in one place, a waiting one in view and an
 * eating one hidden, so that serving can swap them, and a Plate marks where the dish goes. Dishes
 * are dropped on connector zones, which start hidden for those who must first be found. The
 * solution and the photo at the end reach nodes by name, so a renamed node must be renamed there
 * too.
 */
import { breathes, Figure, Item, Level, Mask, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as animals from './animals';
import * as court from './court';
import { dishes, emptyPlates, steam } from './dishes';
import * as hall from './hall';

/**
 * The flap, the space under the table and the diner there count from this point and move with it.
 * The stack of dishes and the cloth zone have spots of their own and must be moved separately.
 */
const table = spot(375, 930);
/**
 * One rectangle for two zones, the visible windowClickNode and the hidden birdConnector, so that
 * the place tapped open is also the place where the dish is dropped. The as const keeps size a
 * pair of numbers instead of a list of any length.
 */
const window = { at: spot(122, 340), size: [200, 200] } as const;
const cabinet = { at: spot(116, 586), size: [200, 180] } as const;
const screen = { at: spot(636, 510), size: [210, 330] } as const;
const cloth = { at: spot(375, 1100), size: [250, 190] } as const;
/**
 * Across, down and colour. Down is counted from the top here, but up is positive inside a node, so
 * the scene negates it: 110, 400 becomes [110, -400] under endScene, which sits at spot(0, 0).
 */
const fireworks = [
  [110, 400, '#FF8FB1'],
  [390, 320, '#FFD34E'],
  [640, 430, '#6FE8D0'],
] as const;

/** Where an eater puts whichever dish is given. */
const Plate = ({ of, at, scale = 0.62 }: { of: string; at: readonly [number, number]; scale?: number }) => (
  <Node name={`${of}Plate`} at={at} scale={scale} />
);

/** Who waits for a dish, and `${name}Sp` who has it. */
const Diner = ({ name, who, at }: { name: string; who: typeof court.green; at: readonly [number, number] }) => (
  <Node name={`${name}Seat`} at={at}>
    <Figure name={name} rig={who.waiting} animation="idle" />
    <Figure name={`${name}Sp`} rig={who.eating} animation="idle" hidden />
    <Plate of={name} at={court.palmOf(who.eating, 'idle')} />
  </Node>
);

/**
 * Later nodes are painted over earlier ones, so shutters, cabinet door, screen and flap come after
 * what they conceal. The dishes climb 7 at a time and shift sideways by ((i * 7) % 5) * 4 - 8,
 * which gives -8, 0, 8, -4, 4 and then repeats: the stack looks uneven, yet is the same in every
 * game. Their names count from one, and steam shows on the last alone, the one on top. The
 * floating civet stands outside the cabinet node, so hiding the cabinet would not take it along.
 */
const level = (
  <Level name="LevelRaver33_3312" place={hall.hall} counter>
    <Node name="window" at={window.at} picture={hall.night}>
      <Node name="windowOpen" picture={hall.openShutters} hidden>
        <Node name="bird1" at={[-4, -50]} picture={animals.hungryParrot} components={[rocks(5, 0.6)]} />
        <Node name="bird2" at={[-14, -50]} picture={animals.fedParrot} components={[pops(), rocks(8, 0.2)]} hidden />
        <Plate of="bird" at={[42, -44]} scale={0.5} />
      </Node>
      <Node name="windowClose" picture={hall.shutters} />
    </Node>
    <Node name="draw1" at={spot(382, 352)} picture={hall.scroll(court.painting)} />
    <Node name="draw2" at={spot(382, 352)} picture={hall.scroll(court.paintingFed)} components={[pops()]} hidden />
    <Plate of="draw" at={spot(382, 446)} scale={0.54} />
    <Node name="cabinet" at={spot(116, 716)} picture={hall.cabinet} scale={1.1}>
      <Node name="cabinetAll" at={[-6, 36]} picture={animals.civet} components={[breathes(1.04, 0.8)]} />
      <Node name="cabinetClose" picture={hall.cabinetDoor} />
    </Node>
    <Figure name="guoziliSp" at={spot(104, 650)} rig={animals.floatingCivet} animation="piao" hidden>
      <Plate of="cabinet" at={[0, 70]} scale={0.52} />
    </Figure>
    <Node name="lurker" at={spot(636, 700)} picture={hall.lurker} />
    <Figure name="taijian1" at={spot(636, 700)} rig={court.servant.waiting} animation="idle" hidden />
    <Figure name="taijian2" at={spot(636, 700)} rig={court.servant.eating} animation="idle" hidden>
      <Plate of="taijian" at={court.palmOf(court.servant.eating, 'idle')} />
    </Figure>
    <Node name="pinfeng" at={spot(636, 700)} picture={hall.screen} />

    <Diner name="people1" who={court.green} at={spot(104, 1000)} />
    <Diner name="people2" who={court.purple} at={spot(660, 996)} />
    <Node name="throne" at={spot(306, 976)} components={[breathes(1.02, 1.3)]}>
      <Figure name="emperor" rig={court.emperor} animation="idle" />
      <Node name="huangshangHand1" picture={court.handsOnBelly} />
      <Node name="huangshangHand2" picture={court.handsUp} hidden />
    </Node>
    <Figure name="huanhuan" at={spot(500, 952)} rig={court.vigil} animation="idle" />

    <Node name="table" at={table} picture={hall.table}>
      <Node name="buOpenAll" picture={hall.underneath} hidden>
        <Mask name="underTable" at={[0, -164]} size={[240, 180]}>
          <Diner name="people5" who={court.stowaway} at={[0, -170]} />
        </Mask>
        <Node name="rolledFlap" picture={hall.rolledFlap} />
      </Node>
      <Node name="buCloseAll" picture={hall.flap} components={[rocks(0.8, 0.3)]} />
    </Node>
    <Node name="herShadow" at={spot(112, 1290)} picture={shadow(80)} />
    <Diner name="people3" who={court.pink} at={spot(112, 1290)} />
    <Figure name="cat1" at={spot(488, 1304)} rig={animals.cat} animation="idle" flip />
    <Figure name="cat2" at={spot(488, 1304)} rig={animals.fedCat} animation="idle" flip hidden />
    <Plate of="cat" at={spot(404, 1292)} />
    <Figure name="dengshenSp" at={spot(650, 1200)} rig={court.genie} animation="animation" components={[pops()]} hidden>
      <Plate of="dengshen" at={court.palmOf(court.genie, 'animation2')} />
    </Figure>
    <Node name="burner" at={spot(650, 1300)} picture={hall.burner}>
      <Node name="hu" picture={hall.lid} components={[breathes(1.04, 1)]} />
    </Node>

    <Zone name="dengshenConnector" at={spot(650, 1120)} size={[180, 320]} hidden />
    <Zone name="people1Connector" at={spot(112, 820)} size={[180, 230]} />
    <Zone name="people2Connector" at={spot(660, 820)} size={[160, 230]} />
    <Zone name="people3Connector" at={spot(116, 1136)} size={[200, 330]} />
    <Zone name="catConnecotor" at={spot(490, 1244)} size={[170, 150]} />
    <Zone name="drawConnector" at={spot(382, 352)} size={[190, 230]} />
    <Zone name="taijianConnector" {...screen} hidden />
    <Zone name="birdConnector" {...window} hidden />
    <Zone name="cabinetConnector" {...cabinet} hidden />
    <Zone name="people5Connector" {...cloth} hidden />
    <Zone name="huanhuanConnector" at={spot(500, 750)} size={[140, 220]} />
    <Zone name="emperorConnector" at={spot(302, 720)} size={[190, 270]} />
    <Zone name="xiangluConnector" at={spot(654, 1206)} size={[160, 200]} />
    <Zone name="pinfengTouchNode" {...screen} />
    <Zone name="windowClickNode" {...window} />
    <Zone name="cabinetTouchNode" {...cabinet} />
    <Zone name="buTouchNode" {...cloth} />

    <Item name="fireDrag" at={spot(256, 1246)} picture={hall.lighter} touch={[100, 130]} touchAt={[0, 14]} />
    <Item name="moneyOneTouchNode" at={spot(400, 920)} size={[180, 160]}>
      {dishes.map((art, i) => (
        <Node name={`dish${i + 1}`} at={[((i * 7) % 5) * 4 - 8, i * 7 - 46]} picture={art}>
          <Node name="steam" at={[0, 66]} picture={{ art: steam, name: 'steam' }} hidden={i < dishes.length - 1} />
        </Node>
      ))}
    </Item>

    <Node name="endScene" at={spot(0, 0)} picture={scenery(hall.terrace, 0.7)} hidden>
      {fireworks.map(([x, y, colour], i) => (
        <Node name={`rocket${i}`} at={[x, -y]} components={[pops(0.5 + i * 0.4)]}>
          <Node name={`firework${i}`} picture={{ art: hall.firework(colour), density: 1 }} components={[rocks(12, 1 + i * 0.2)]} />
        </Node>
      ))}
      <Node name="shadows" at={[400, -1180]} picture={shadow(290)} />
      <Figure name="watcher" at={[520, -1180]} rig={court.atMidnight} animation="idle" />
      <Figure name="peckish" at={[272, -1180]} rig={court.peckish} animation="idle" />
      <Node name="emptyPlates" at={[664, -1220]} picture={emptyPlates} />
    </Node>
    <Speaker name="manSay" at={spot(362, 590)} widest={400} figure="emperor" />
    <Speaker name="womanSay" at={spot(500, 620)} leans="left" figure="huanhuan" />
    <Speaker name="manEndSay" at={spot(290, 580)} figure="peckish" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(385, 770), tall: 480 });

/**
 * endScene starts hidden, so it has to be named here to be seen. The pairs in moved are added to a
 * node's place. Around 816 and 688 tall, the picture spans 472 to 1160, and the fireworks at 400,
 * 320 and 430 would lie above it; lowered by 270, 290 and 240 they come to 670, 610 and 670. The
 * plates rise from 1220 to 1150.
 */
export const end = photo(level, {
  at: spot(375, 816),
  tall: 688,
  show: ['endScene'],
  moved: { rocket0: [-130, -270], rocket1: [10, -290], rocket2: [130, -240], emptyPlates: [90, 70] },
});
