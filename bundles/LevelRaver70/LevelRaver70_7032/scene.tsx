/*
 * Builds the level as a tree of named nodes, which is the state the level class starts from.
 * Pictures come from the general and tent modules, while places, hidden flags and idle movement
 * are given here. The level class, the test and the solution find nodes by these names, so a name
 * changed here has to change there too. The same tree also gives two photographs: cover as it
 * stands, and end with nodes hidden, shown and moved as at the close.
 */
import { breathes, Figure, faceIn, Head, Item, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { put, shadow, thing } from 'art';
import * as her from './general';
import * as tent from './tent';

/**
 * Back and front of the pot share this point, because both are drawn with the rim at y 0; placed
 * apart, they would not meet.
 */
const rim = spot(316, 700);
/**
 * Measured from her feet, where her figures have their 0. In the pot ladyNode1 is set faceHeight
 * lower than 610, so that her face comes out at 610.
 */
const face = [0, her.faceHeight] as const;
/**
 * 92 below the middle of the face. The beard is drawn around its own middle, so this is also where
 * the razor arrives.
 */
const chin = [0, her.faceHeight - 92] as const;

// Pictures that several nodes show.
const beard = { art: her.beard, name: 'huxu' };
const lantern = { art: tent.lantern, name: 'lantern' };

/**
 * Both bodies use it with the same child names, which lets the level find the pair by name under
 * either parent. Only the distance differs, 122 for the heavy body and 78 for the slim one; the
 * left tuft is the right one mirrored.
 */
const Armpits = ({ name, apart }: { name: string; apart: number }) => (
  <Node name={name} at={[0, her.faceHeight - 150]}>
    <Node name="#yamao1" at={[-apart, 0]} picture={her.tuft} flip />
    <Node name="#yemao" at={[apart, 0]} picture={her.tuft} />
  </Node>
);

/** Arrow and nest. */
const InHerHair = ({ name }: { name: string }) => <Zone name={name} at={[-20, her.faceHeight + 150]} size={[280, 110]} />;

/**
 * Nodes run from back to front: potBack, bathingHorse, pot, so the front of the pot covers the end
 * of the horse's neck. She exists twice, in the pot as ladyNode1 and on the rug as ladyNode2, and
 * the second holds two bodies and two heads that are swapped separately, by radish and book. The
 * dress hangs inside slimBody, so it could not be seen before the radish. What the level reveals
 * later starts hidden. ladyConnector2 covers x 151 to 581 and y 560 to 1220, around the figure on
 * the rug.
 */
const level = (
  <Level name="LevelRaver70_7032" place={tent.tent} counter="heart">
    {Object.entries(tent.washing).map(([name, picture]) => (
      <Node name={name} at={spot(0, 0)} picture={picture} />
    ))}
    <Node name="doorway" at={spot(92, 516)} picture={tent.doorway} />
    <Node name="horse" at={spot(88, 516)} picture={tent.chest}>
      <Figure name="smugHorse" rig={tent.horse('smug')} animation="idle" />
      <Figure name="robbedHorse" rig={tent.horse('angry')} animation="idle" hidden />
    </Node>
    <Item name="radishDrag" at={spot(100, 584)} picture={put(tent.radish, { flip: true })} touch={[170, 96]} components={[rocks(4, 0.4)]} />
    <Node name="lanterns" at={spot(375, 200)} hidden>
      {[-195, -50, 170].map((x, i) => (
        <Node name={`lantern${i}`} at={[x, i === 1 ? -38 : -30]} picture={lantern} components={[rocks(5, 0.8 + i * 0.1)]} />
      ))}
    </Node>
    <Node name="quiver" at={spot(660, 356)} picture={tent.quiver} />
    <Item name="flowerDrag" at={spot(660, 302)} picture={tent.flower} />

    <Node name="#pingfeng1" at={spot(630, 940)} picture={tent.screen} />
    <Node name="#r3-1" at={spot(630, 882)} picture={her.hisShadow} components={[rocks(2, 0.8)]} />
    <Item name="bathrobeDrag" at={spot(560, 530)} turn={6} picture={tent.bathrobe} />

    <Node name="potBack" at={rim} picture={tent.potBack} />
    <Node name="bathingHorse" at={spot(190, 600)} picture={tent.neck} components={[pops()]} hidden>
      <Figure name="gladHorse" rig={tent.horse('laugh')} animation="idle" />
      <Node name="turban" picture={tent.turban} />
    </Node>
    <Node name="pot" at={rim} picture={tent.pot} />
    <Node name="fire" at={spot(316, 972)} picture={tent.fire} components={[breathes(1.2, 0.3)]} />
    <Node name="foam1" at={spot(296, 742)} picture={tent.foam} />
    <Node name="foam2" at={spot(456, 690)} picture={tent.suds} />
    <Node name="ladyNode1" at={spot(316, 610 + her.faceHeight)} components={[breathes(1.012)]}>
      <Node name="soaking" at={face} picture={her.soaking} />
      <Head name="bather" of={her.puffy} {...her.faces.worried} />
      <Node name="wetBeard" at={chin} picture={beard} />
      <Node name="wetThatch" at={face} picture={her.thatch} />
      <InHerHair name="wetHair" />
    </Node>

    <Node name="rug" at={spot(366, 1268)} picture={tent.tiger} />
    <Node name="#pi" at={spot(200, 1040)} picture={{ art: tent.wind, density: 0.8 }} scale={0.2} opacity={0} hidden />
    <Node name="ladyNode2" at={spot(366, 1216)} picture={shadow(140)} hidden>
      <Node name="general" components={[breathes(1.012)]}>
        <Node name="fatBody">
          <Figure name="bloated" rig={her.bloated} animation="idle" />
          <Armpits name="fatArmpitHair" apart={122} />
        </Node>
        <Node name="slimBody" hidden>
          <Node name="#ren1" picture={shadow(60)}>
            <Figure name="inRobe" rig={her.inRobe} animation="idle" />
          </Node>
          <Node name="#ren2" picture={shadow(60)} hidden>
            <Figure name="inDress" rig={her.inDress} animation="idle" />
          </Node>
          <Armpits name="slimArmpitHair" apart={78} />
        </Node>
        <Node name="fatHead">
          <Head name="#lian1" of={her.puffy} {...her.faces.puffy} />
          <Head name="#lian1-1" of={her.puffy} {...her.faces.puffyPowdered} hidden />
          <Node name="#jiwotou" at={face} picture={her.thatch} />
          <Node name="#toufa" at={face} picture={her.coiffure} hidden />
        </Node>
        <Node name="slimHead" hidden>
          <Head name="#lian2-1" of={her.chiselled} {...her.faces.weathered} />
          <Head name="#lian2" of={her.chiselled} {...her.faces.radiant} hidden />
          <Head name="happyFace" of={her.chiselled} {...her.faces.inLove} hidden />
          <Node name="#jiwotou1" at={face} picture={her.thatch} />
          <Node name="#toufa" at={face} picture={her.coiffure} hidden />
        </Node>
        <InHerHair name="dryHair" />
        <Node name="#huxu" at={chin} picture={beard} />
        <Node name="#fashi" at={face} picture={her.ornament} hidden />
        <Node name="fistNode" at={face} picture={tent.fists} components={[rocks(24, 0.1)]} hidden />
        <Node name="#pengb" at={face} picture={tent.brawl} hidden />
      </Node>
    </Node>
    <Node name="evicted" at={spot(366, 1226)} picture={her.bird} components={[pops()]} hidden />

    <Node name="stand" at={spot(656, 970)} picture={tent.stand} />
    <Item name="clothesDrag" at={spot(656, 970)} picture={tent.dress} />
    <Node name="drum" at={spot(94, 1030)} picture={tent.drum} />
    <Item name="bookDrag" at={spot(94, 978)} turn={8} picture={tent.book} />
    <Item name="pearlPowderDrag" at={spot(140, 1226)} picture={tent.powder} />
    <Node name="shield" at={spot(612, 1256)} picture={tent.shield} />
    <Item name="shaverDrag" at={spot(612, 1226)} picture={tent.razor} />
    <Item name="hairDrag" at={spot(492, 1226)} picture={tent.clippings} touch={[140, 96]} components={[pops()]} hidden />

    <Node name="manNode" at={spot(984, 1204)} picture={shadow(100)} hidden>
      <Figure name="emperor" rig={her.emperor} animation="idle" />
      <Node name="#r3-2" at={[10, 530]} picture={thing('heart', { size: 70 })} opacity={0} />
    </Node>
    <Node name="#shan" at={spot(366, 720)} picture={{ art: tent.sparkles, density: 0.8 }} opacity={0} hidden />

    <Zone name="ladyConnector1" at={spot(316, 680)} size={[390, 540]} />
    <Zone name="ladyConnector2" at={spot(366, 890)} size={[430, 660]} hidden />
    <Speaker name="ladySay" at={spot(370, 420)} figure={['bather', '#lian1', '#lian1-1', '#lian2-1', '#lian2'].map(faceIn)} widest={420} />
    <Speaker name="manSay" at={spot(640, 620)} figure="emperor" widest={400} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 670), tall: 690 });

/**
 * The things given away. hairDrag is not among them because it is hidden from the start anyway.
 */
const used = 'radish flower bathrobe clothes book pearlPowder shaver'.split(' ').map((name) => `${name}Drag`);
const before = [
  'ladyNode1',
  'fatBody',
  'fatHead',
  '#ren1',
  '#lian2-1',
  '#jiwotou1',
  '#huxu',
  'slimArmpitHair',
  'horse',
  '#pingfeng1',
  '#r3-1',
  'stand',
];
/**
 * Repeats by hand what the gifts and gameWin leave behind, so a change to either has to be copied
 * here. The emperor's -350 is his walk in gameWin: 984 becomes 634. Hiding fatBody and fatHead
 * takes their children along, so only parts of the slim ones are listed singly.
 */
export const end = photo(level, {
  at: spot(375, 803),
  tall: 688,
  hide: [...used, ...before],
  show: ['ladyNode2', 'slimBody', '#ren2', 'slimHead', 'happyFace', '#toufa', '#fashi', 'manNode', '#r3-2', '#shan', 'bathingHorse'],
  moved: { manNode: [-350, 0], bathingHorse: [-6, -40] },
});
