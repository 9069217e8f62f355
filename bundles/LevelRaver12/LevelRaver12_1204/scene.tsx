/*
 * Builds the whole level as one tree of named nodes: the set with its room, figures, tools and
 * drop zones, and in front of it the shout and eight rows of cards. Most of what changes during
 * play is already in the tree but hidden, and is brought out by node name. Siblings are listed
 * from back to front, so their order decides what covers what. The two photos at the end reuse
 * this tree with some nodes hidden, shown or moved, so a renamed node has to be renamed there and
 * in the solution as well.
 */
import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, scenery, spot, Words, Zone } from 'Script/Game/Level/scene';
import { box, effect, ink, type Person, puff, put, shadow, shape, solid, star, stroke } from 'art';
import type { NodeData } from 'jsx';
import { qingcheng } from '../cast';
import { flourPuff, SpeedLines } from '../cast/props';
import * as looks from './looks';
import * as people from './people';
import * as room from './room';
import * as tools from './tools';

/**
 * Art drawn in the room's own coordinates hangs here, such as the dust sheet, the gloom and the
 * rail, so that it lines up without offsets.
 */
const corner = spot(0, 0);
/**
 * Her two forms and the final pair share this point, so one can take the place of another without
 * a jump. The tools' table is added to it too: the lotion works 116 to the right of it and 570
 * above.
 */
const feet = spot(370, 1060);
/**
 * One picture serves both the hanging curtain and the one that is dragged, so the two look the
 * same where they overlap.
 */
const curtain = { art: room.curtain, name: 'curtain', density: 1.2 };
const sparkles = { art: effect('sparkles'), name: 'sparkles' };

// ---------------------------------------------------------------- the cards

type Offer = readonly [art: string, label: string];
// biome-ignore format: one choice a line
const offers: (readonly Offer[])[] = [
  [[tools.lotion, 'Lotion'], [tools.toothpaste, 'Toothpaste'], [tools.steelWool, 'SteelWool']],
  [[tools.tape, 'Tape'], [tools.needle, 'Needle'], [tools.roller, 'Roller']],
  [[tools.palette, 'Palette'], [tools.glove, 'Glove'], [tools.soot, 'Soot']],
  [[tools.crowbar, 'Crowbar'], [tools.braces, 'Braces'], [tools.drill, 'Drill']],
  [[tools.honey, 'Honey'], [tools.razor, 'Razor'], [tools.tongs, 'Tongs']],
  [[tools.curlers, 'Curlers'], [tools.mousse, 'Mousse'], [tools.waves, 'Waves']],
  [[tools.dumplings, 'Dumplings'], [tools.mat, 'Mat'], [tools.dumbbell, 'Dumbbell']],
  [[tools.outfits[0], 'Tracksuit'], [tools.outfits[1], 'Frills'], [tools.outfits[2], 'Robe']],
];
/**
 * This must match the box in the card's art below, because the drop zones of the seventh row use
 * it as well.
 */
const cardSize = [208, 224] as const;
/**
 * Art counts y downwards and nodes count it upwards. The coloured band is centred on 88 in the art
 * and covers 60 to 116, so the label, at -84 as a node, falls inside it.
 */
const card = { name: 'card', art: solid(box(-104, -112, 208, 224, 28), '#FFF6E4', stroke('M-110 88H110', 56, '#FBC9A4'), 6) };
/**
 * Places 0, 1 and 2 give -226, 0 and 226, which leaves 18 between cards 208 wide. A fraction is
 * allowed: 0.5 gives -113, midway between the first two, where the joined card appears.
 */
const cardAt = (place: number) => [(place - 1) * 226, 0] as const;

/**
 * The label becomes part of a text key, Lotion giving level1204.addedLotion, so a new offer needs
 * a text under such a key.
 */
const faceOf = ([art, label]: Offer) => (
  <>
    <Node name="paper" picture={card} />
    <Node name="offer" at={[0, 24]} picture={{ art, density: 1.2 }} />
    <Words name="label" say={`level1204.added${label}`} at={[0, -84]} size={[188, 44]} fontSize={30} colour={ink} outline={undefined} />
  </>
);

/** Cards that can be joined sit loosely: they rock, and so ask to be taken. */
function panel(cards: readonly Offer[], index: number): NodeData {
  // The index counts from 0 and the names from 1, so the first row is choice1 and its cards are
  // choice1_1 to choice1_3. The solution finds the cards by these names.
  const name = `choice${index + 1}`;
  // The seventh row alone can join cards. Its first two places each have a zone of the same size
  // lying over them, so either card has a target on the other, and the hidden choice7_12 waits
  // between them for the result.
  const merges = name === 'choice7';
  return (
    <Node name={name} size={[690, 224]} edges={{ bottom: 60 }} components={[pops()]} hidden>
      {cards.map((offer, place) => {
        // Places 0 and 1 are the dumplings and the mat. The dumbbell at place 2 stays an ordinary
        // card.
        const isLoose = merges && place < 2;
        const Card = isLoose ? Item : Node;
        // The rocking belongs to a node inside the loose card, not to the card itself, so it does
        // not disturb the position and turn that a drag works on. The two cards rock in opposite
        // directions.
        return (
          <Card name={`${name}_${place + 1}`} at={cardAt(place)} size={cardSize}>
            {isLoose ? <Node components={[rocks(place ? 3 : -3, 0.5)]}>{faceOf(offer)}</Node> : faceOf(offer)}
          </Card>
        );
      })}
      {merges && (
        <>
          <Zone name="7_1Connector" at={cardAt(0)} size={cardSize} />
          <Zone name="7_2Connector" at={cardAt(1)} size={cardSize} />
          <Node name="choice7_12" at={cardAt(0.5)} size={cardSize} components={[pops()]} hidden>
            {faceOf([tools.dumplingYoga, 'Both'])}
            <Node name="new" at={[-96, 90]} picture={sparkles} scale={0.7} components={[rocks(9, 0.5)]} />
          </Node>
        </>
      )}
    </Node>
  );
}

// ---------------------------------------------------------------- the tools at work, from her feet

// biome-ignore format: a table
const atWork: [name: string, art: string, x: number, y: number][] = [
  ['hualushuiSpNode', put(tools.lotion, { turn: -120 }) + effect('sweat', { x: -60, y: 50, scale: 0.4 }), 116, 570],
  ['gaoSpNode', put(tools.toothpaste, { turn: -110 }), 110, 440],
  ['gsqAnim', tools.steelWool, 30, 450],
  ['zhenSpNode', put(tools.needle, { turn: 60 }) + effect('smoke', { x: -270, y: -20, scale: 0.5, colour: '#FFFFFF' }), 170, 400],
  ['shoulianyiSpNode', put(tools.roller, { turn: -70 }), 96, 420],
  ['yanyinheSpNode', tools.palette + effect('confetti', { x: -60, y: -30, scale: 0.8 }), 80, 450],
  ['quantouSpNode', put(flourPuff, { x: -70, y: -30, scale: 0.7 }) + tools.glove, 80, 460],
  ['qiaogunSpNode', put(tools.crowbar, { turn: -110 }), 56, 384],
  ['yaguSpNode', put(tools.braces, { scale: 0.8 }), 0, 416],
  ['zuantouSpNode', effect('impact', { x: -86, y: -30, scale: 0.4 }) + tools.drill, 106, 390],
  ['guadaoSpNode', put(tools.razor, { flip: true, scale: 1.3 }), 110, 50],
  ['tuomaoyiSpNode', put(tools.tongs, { flip: true, scale: 1.2 }) + effect('lightning', { x: -60, y: -30, scale: 0.5 }), 100, 30],
  ['juanfaSpNode', put(tools.curlers, { scale: 1.4 }), 0, 630],
  ['paomoSpNode', put(tools.foam, { x: -130, y: -10, scale: 2.6 }) + tools.mousse, 130, 610],
];

// ---------------------------------------------------------------- she comes back

/** She is only seen for a moment. */
const briefly = (art: string) => ({ art, density: 1.15 });
/**
 * Looks are drawn around the head's own origin and shifted by headAt here, so the pieces fit on
 * one another. They start hidden unless isWorn is passed, as it is for the messy hair, the plain
 * features and the nest.
 */
const onHead = (name: string, art: string, isWorn = false) => (
  <Node name={name} picture={briefly(put(art, people.headAt))} hidden={!isWorn} />
);
/** The stout have shorter necks. */
const outfit = (name: string, who: Person) => [
  <Node name={`${name}Small`} picture={briefly(people.headless(who))} hidden />,
  <Node name={`${name}Fat`} picture={briefly(people.headless({ ...who, build: 'big' }))} scale={[1.15, 1.06]} hidden />,
];

/**
 * Her paper-doll form, hidden as a whole, so even the pieces already worn stay unseen until it is
 * shown. The order is the layering: hair behind, then clothes, fluff, faces and make-up, the
 * features, and last the mouth and what is put on the teeth. Each outfit exists as Small and Fat,
 * both hidden, and qipao is among them although no card in the eighth row offers it. The shadow is
 * on the outer node, so it keeps still while the inner one breathes.
 */
const womanAll = (
  <Node name="womanAll" at={feet} picture={shadow(110)} hidden>
    <Node name="dressed" components={[breathes(1.012)]}>
      {onHead('messyHair', looks.messyHair, true)}
      {onHead('baozupo', looks.curlers)}
      {onHead('baozhatou', looks.exploded)}
      {onHead('dabolang', looks.bigWaves)}
      {(['xiuxian', 'luolita', 'hanfu', 'qipao'] as const).map((name) => outfit(name, qingcheng[name]))}
      <Node name="legFur1">
        <Node name="legFurS" picture={briefly(looks.legFluff)} />
        <Node name="legFurSDian" picture={briefly(looks.curledLegFluff)} hidden />
      </Node>
      <Node name="legFur2">
        <Node name="legFurP" picture={briefly(looks.armFluff)} />
        <Node name="legFurPDian" picture={briefly(looks.curledArmFluff)} hidden />
      </Node>
      {onHead('womanGoodHead', looks.ownFace)}
      {onHead('shejingLian', looks.pointedFace)}
      {onHead('redFace', looks.scoured)}
      {onHead('doudou', looks.spots)}
      {onHead('yanzhuang', looks.parrotEyes)}
      {onHead('heiyanquan', looks.pandaEyes)}
      {onHead('yanying', looks.smokyEyes)}
      {onHead('features', looks.parting + ['nose', 'eyes.half', 'brows.one'].map((part) => looks.feature(part)).join(''), true)}
      {onHead('nest', looks.nest, true)}
      {onHead('womanMouth', looks.feature('mouth.smirk', true))}
      {onHead('baoya', looks.jokeTeeth)}
      {onHead('bracesOn', looks.braces)}
      {onHead('crowbarOn', looks.bentCrowbar)}
    </Node>
  </Node>
);

/**
 * A yellow star inside a larger red one, which leaves a red rim. It is squashed to half its height
 * where it is used, in the art alone, so the words over it keep their shape.
 */
const shout = shape(star(14, 340, 0.8, 0.12), '#E8384F', 10) + shape(star(14, 300, 0.82, 0.12), '#FFE98A', 0);
/**
 * The rows are numbered by their place in the list of offers, so inserting a row shifts the names
 * of those after it, and with them the row that can be joined.
 */
const front = (
  <>
    <Node name="womanBigSay" hidden>
      <SpeedLines names={['rush1', 'rush2']} />
      <Node name="shout" at={spot(375, 1090)} turn={4} components={[pops()]}>
        <Node name="burst" picture={{ art: <g transform="scale(1 .5)">{shout}</g>, density: 1 }} />
        <Words name="words" say="level1204.sound51" size={[460, 130]} fontSize={76} colour={ink} outline={undefined} />
      </Node>
    </Node>
    {offers.map(panel)}
  </>
);

/**
 * The gloom comes after the dust sheet and the chandelier but before the rail, the curtain and the
 * people, so it dims the room and leaves them bright. The draggable curtain starts hidden and
 * transparent on the very spot of the hanging one. Speakers name the figure that talks, so manSp,
 * hisPoster and herPoster must keep their names.
 */
const level = (
  <Level name="LevelRaver12_1204" clock={false} front={front}>
    <Node name="set">
      <Node name="room" at={corner} picture={scenery(room.dressingRoom, 0.9)} />
      <Node name="dustSheet" at={corner} picture={{ art: room.dustSheet, density: 0.8 }} />
      <Node name="chandelier" at={spot(550, 336)} picture={{ art: room.chandelier, density: 1.1 }}>
        <Node name="candles" picture={room.flames} components={[pops()]} hidden />
        <Node name="lampBag" picture={{ art: room.lampBag, density: 1.1 }} />
      </Node>
      <Node name="gloom" at={corner} picture={{ art: room.gloom, density: 0.05 }} />
      <Node name="sunshine" at={corner} picture={scenery(room.sunshine, 0.35)} opacity={0} hidden />
      <Node name="rail" at={corner} picture={room.rail} />
      <Node name="curtain0" at={spot(112, 600)} picture={curtain} />

      <Node name="litter" at={spot(620, 1284)} picture={{ art: room.litter, density: 1.1 }} />
      <Node name="oddStool" at={spot(116, 1256)} picture={room.oddStool} components={[breathes(1.03)]} />

      <Figure name="manSp" at={[240, feet[1] + 10]} rig={people.man} animation="idle" without={['smitten', 'lodger']} flip />
      <Node
        name="shorn"
        at={spot(206, 1000)}
        picture={solid(puff(0, 0, 60, 26, 10), '#FFFFFF') + put(looks.legFluff, { y: 50, scale: 0.8 })}
        components={[pops()]}
        hidden
      />
      <Node name="womanTang" at={spot(380, 1040)} picture={solid('M-320 -60H300L340 40H-350Z', '#8C6BE0')} hidden />
      <Node name="tangSpNodeParent" at={spot(680, 940)} turn={90} scale={0.9} />
      <Node name="womanSpNodeParent" at={feet}>
        <Node name="womanSpNode" picture={shadow(110)}>
          <Figure name="womanSp" rig={people.woman} animation="idle" without={people.laterSlots} />
        </Node>
      </Node>
      {womanAll}
      {atWork.map(([name, art, x, y]) => (
        <Node
          name={name}
          at={[feet[0] + x, feet[1] + y]}
          picture={{ art, density: 1.2 }}
          components={[pops(0.15), rocks(7, 0.09)]}
          hidden
        />
      ))}

      <Node name="touchHandSpNode" at={feet} hidden>
        <Figure name="touchHandSp" rig={people.holdingHands} scale={1 / 0.75} />
        <Node name="manHairSpNode" at={[64, 0]} picture={shadow(90)} hidden>
          <Figure name="hisPoster" rig={people.hisPoster} animation="animation" flip />
        </Node>
        <Node name="womanHairSpNode" at={[-24, 0]} picture={shadow(90)} hidden>
          <Figure name="herPoster" rig={people.herPoster} animation="animation" />
        </Node>
        <Node name="glitter" components={[pops()]} hidden>
          <Node name="left" at={[-200, 200]} picture={sparkles} scale={0.7} components={[rocks(9, 0.7)]} />
          <Node name="right" at={[20, 600]} picture={sparkles} scale={0.6} components={[rocks(9, 0.9)]} />
        </Node>
      </Node>

      <Zone name="womanClickNode" at={spot(370, 710)} size={[280, 700]} hidden />
      <Zone name="womanConnector" at={spot(380, 710)} size={[310, 740]} />
      <Item name="curtainDrag" at={spot(112, 600)} picture={curtain} opacity={0} hidden />
      <Speaker name="manSay" at={spot(600, 420)} figure="manSp" />
      <Speaker name="womanSay" at={spot(380, 400)} />
      <Speaker name="manEndSay" at={spot(540, 440)} figure="hisPoster" />
      <Speaker name="womanEndSay" at={spot(300, 440)} figure="herPoster" />
    </Node>
  </Level>
);
export default level;

/**
 * Taken of the level as it starts, with the dust sheet and the lamp bag still on.
 */
export const cover = photo(level, { at: spot(400, 600), tall: 520 });
/**
 * The posters sit inside touchHandSpNode, so that parent has to be shown along with them, while
 * the rig touchHandSp is hidden to make way. The sheet, the bag and the gloom go, and the sunshine
 * and candles come on.
 */
export const end = photo(level, {
  at: spot(380, 730),
  tall: 680,
  hide: ['dustSheet', 'lampBag', 'gloom', 'curtain0', 'manSp', 'womanSpNode', 'touchHandSp'],
  show: ['sunshine', 'candles', 'touchHandSpNode', 'manHairSpNode', 'womanHairSpNode', 'glitter'],
  moved: { manHairSpNode: [50, 0], womanHairSpNode: [-50, 0] },
});
