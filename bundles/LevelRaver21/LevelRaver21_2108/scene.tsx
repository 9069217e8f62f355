/*
 * Lays out the level as a tree of named nodes and takes two photos from it. Names with '#1-'
 * mostly stand for the room as found and '#2-' for replacements that start hidden; the rink and
 * carpet are the other way round. LevelRaver21_2108.ts reaches nodes, figures and zones by these
 * names, so a rename has to happen in both places. The pictures are listed from back to front:
 * wall and floor, then what is fixed to the wall, then people and furniture.
 */
import { appears, breathes, Figure, Level, Node, photo, pops, rocks, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { Mice } from 'Script/Game/Level/scene/mice';
import { icon, put, shadow } from 'art';
import * as family from './family';
import * as room from './room';
import * as things from './things';

/**
 * The wall and floor pictures carry their own stage coordinates, so they all start from the upper
 * left corner.
 */
const corner = spot(0, 0);
/**
 * The door pictures stand on 0, 0, so this is the doorstep and not the middle.
 */
const door = spot(106, 826);
/**
 * The window is drawn around its middle, so one spot serves both pictures and connector8 as well.
 */
const casement = spot(612, 432);
const bed = spot(520, 950);
/**
 * Shared by both Grannies and quiltBack, which have to stay lined up when one replaces another.
 */
const granny = spot(510, 850);
const girl = spot(214, 1084);
const buns = spot(630, 1064);
/**
 * The coat's zone and the quilt's are one place at two times: connector13 starts hidden and opens
 * after coat and bed.
 */
const onGranny = { at: spot(510, 706), size: [220, 310] } as const;
const steam = { art: things.steam, name: 'steam' };
const sparkles = { art: things.sparkles, name: 'sparkles' };

/**
 * The stack's fourteen notes match the fourteen zones here and the fourteen rows in the level
 * class, so these counts have to change together. Zones 12 and 13 start hidden because their
 * purchases must wait. The quilt follows warmGranny inside '#2-5' and so covers her body, while
 * quiltBack is listed before her. guideAll starts at opacity 0, so it does not flash up before its
 * tween begins.
 */
const level = (
  <Level name="LevelRaver21_2108">
    <Node name="#1-6" at={corner} picture={scenery(room.newspapers, 0.9)} />
    <Node name="#2-6" at={corner} picture={scenery(room.jumper, 1)} hidden />
    <Node name="#2-7" at={corner} picture={scenery(room.rink, 0.7)} />
    <Node name="#1-7" at={corner} picture={scenery(room.carpet, 0.8)} hidden />
    <Node name="gloom" at={corner} picture={scenery(room.gloom, 0.2)} />

    <Node name="door" at={door} picture={room.openDoorway}>
      <Node name="doorImg" picture={room.brokenDoor} />
      <Node name="drift" picture={room.drift} />
    </Node>
    <Node name="#2-9" at={door} picture={room.newDoor} {...appears} />
    <Node name="#1-8" at={casement} picture={room.brokenWindow} />
    <Node name="#2-8" at={casement} picture={room.newWindow} {...appears} />
    <Node name="#1-14" at={spot(286, 600)} turn={-5} picture={room.oldCalendar} />
    <Node name="#2-14" at={spot(286, 600)} picture={room.newCalendar} {...appears} />
    <Node name="#1-1" at={spot(350, 254)} picture={room.oldLamp} />
    <Node name="#2-1" at={spot(350, 254)} picture={room.newLamp} {...appears}>
      <Node name="lamplight" at={[0, -30]} opacity={150} picture={{ art: room.lamplight, density: 0.3 }} />
    </Node>

    <Node name="#f3" at={spot(590, 430)} picture={room.gust} />
    <Node name="#1-4" at={bed} picture={things.plankBed} />
    <Node name="#2-4" at={bed} picture={things.softBed} {...appears} />
    <Node name="quiltBack" at={granny} picture={family.quiltBack} {...appears} />
    <Node name="#1-5" at={granny} picture={shadow(80)}>
      <Figure name="coldGranny" rig={family.coldGranny} animation="idle" />
    </Node>
    <Node name="#2-5" at={granny} picture={shadow(80)} hidden>
      <Node name="chill" picture={family.chill} />
      <Figure name="warmGranny" rig={family.warmGranny} animation="idle" components={[pops()]} />
      <Node name="#2-13" picture={family.quilt} {...appears} />
    </Node>

    <Node name="#1-12" at={girl} picture={shadow(60)}>
      <Figure name="coldGirl" rig={family.coldGirl} animation="idle" />
    </Node>
    <Node name="#2-12" at={girl} picture={shadow(80)} {...appears}>
      <Figure name="woollyGirl" rig={family.woollyGirl} animation="idle" />
    </Node>
    <Node name="#1-3" at={spot(424, 1104)} picture={things.frozenFire} />
    <Node name="#2-3" at={spot(424, 1114)} picture={things.stove} {...appears}>
      <Node name="blaze" at={[0, 52]} picture={things.blaze} components={[breathes(1.14, 0.25)]} />
    </Node>
    <Node name="stool" at={spot(630, 1130)} picture={things.stool} />
    <Node name="#1-2-1" at={buns} picture={things.frozenBuns} />
    <Node name="#2-2-1" at={buns} picture={things.hotBuns} {...appears}>
      <Node name="vapour" at={[0, 104]} picture={steam} components={[breathes(1.2, 0.6)]} />
    </Node>
    <Mice at={spot(400, 1166)} colour="#B8906C" loot={things.bun(0, 20)} />
    <Node name="#1-10" at={spot(120, 1262)} picture={things.washboard} />
    <Node name="#2-10" at={spot(112, 1270)} picture={things.washingMachine} {...appears}>
      <Node name="laundry" at={[0, 58]} picture={things.laundry} components={[rocks(170, 0.7)]} />
    </Node>
    <Node name="#1-11" at={spot(636, 1290)} picture={things.junk} />
    <Node name="#2-11" at={spot(630, 1296)} picture={things.woolBasket} {...appears} />
    <Node name="snug" at={spot(330, 760)} {...appears}>
      <Node name="hearts" picture={things.hearts} components={[rocks(8, 0.5)]} />
      <Node name="left" at={[-240, 360]} picture={sparkles} components={[rocks(9, 0.7)]} />
      <Node name="right" at={[330, 110]} picture={sparkles} flip components={[rocks(9, 0.8)]} />
    </Node>

    <Zone name="connector1" at={spot(350, 400)} size={[160, 200]} />
    <Zone name="connector2" at={spot(630, 1050)} size={[170, 160]} />
    <Zone name="connector3" at={spot(424, 1036)} size={[150, 150]} />
    <Zone name="connector5" {...onGranny} />
    <Zone name="connector4" at={spot(520, 884)} size={[420, 150]} />
    <Zone name="connector9" at={spot(106, 620)} size={[190, 390]} />
    <Zone name="connector8" at={casement} size={[240, 200]} />
    <Zone name="connector10" at={spot(120, 1180)} size={[200, 180]} />
    <Zone name="connector11" at={spot(634, 1226)} size={[210, 150]} />
    <Zone name="connector13" {...onGranny} hidden />
    <Zone name="connector12" at={spot(214, 934)} size={[180, 304]} hidden />
    <Zone name="connector14" at={spot(286, 600)} size={[140, 170]} />
    <Zone name="connector7" at={spot(375, 1178)} size={[1100, 712]} />
    <Zone name="connector6" at={spot(375, 520)} size={[1100, 600]} />
    <Node name="bareWall" at={spot(150, 370)} />
    <Node name="bareFloor" at={spot(66, 960)} />

    <Stack name="moneyOneTouchNode" at={spot(372, 1234)} size={[160, 140]} piece={things.bankNote} count={14} rise={4} />
    <Node
      name="guideAll"
      at={spot(372, 1214)}
      opacity={0}
      picture={put(things.bankNote, { scale: 0.6 }) + icon('hand', { x: 20, y: 46 })}
    />
  </Level>
);
export default level;

/**
 * Nothing is hidden, shown or moved for the cover, so it has the room as the player first finds
 * it.
 */
export const cover = photo(level, { at: spot(390, 800), tall: 640 });

/**
 * Numbers whose nodes follow the plain '#1-' and '#2-' pattern; '2-1' gives '#1-2-1' and '#2-2-1'.
 * Missing are 7, where old and new are swapped, 9, whose old node is door, and 13, which has no
 * old picture, so end names their nodes itself.
 */
const bought = ['1', '2-1', '3', '4', '5', '6', '8', '10', '11', '12', '14'];
/**
 * Sets by hand what the purchases, connector13End and allSpent leave on stage, so a new purchase
 * or reward has to be added here too. moved shifts some pieces for this picture alone.
 */
export const end = photo(level, {
  at: spot(375, 770),
  tall: 690,
  hide: [...bought.map((n) => `#1-${n}`), '#2-7', 'door', 'gloom', '#f3', 'chill', 'moneyOneTouchNode'],
  show: [...bought.map((n) => `#2-${n}`), '#1-7', '#2-9', '#2-13', 'quiltBack', 'snug'],
  moved: { '#2-10': [-170, 190], '#2-11': [190, 200], '#2-8': [150, -110], '#2-1': [0, -100], stool: [0, 20], '#2-2-1': [0, 20] },
  plays: { warmGranny: 'party', woollyGirl: 'party' },
});
