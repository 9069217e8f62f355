/*
 * Builds the level's room twice, once as it pretends to be and once inside a lens that shows what
 * is hidden there, and lays touch zones and close-ups over it. The furniture comes from builders
 * that both rooms call, with a suffix to keep the names apart, and positions come from one table,
 * so that lens and room agree. Answers are given by touch in the room or by perspective in the
 * lens. Later siblings lie over earlier ones, so the order of the markup decides what covers what.
 * The finished level is then photographed for the cover and the end picture.
 */
import { Figure, Finds, Level, Mirror, Node, photo, pops, Reach, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { AnswerTriggerType } from 'Script/Game/Tool/ToolAnswer';
import { shadow, stroke } from 'art';
import { Cover } from '../cast/props';
import { cutScenes } from './cutScenes';
import * as people from './people';
import * as things from './suite';

/**
 * Room, lens and touch zones read the same entries, so moving a piece here moves its copy and its
 * zone with it. Places written out below do not follow: the dress stands at 102, 620 in both the
 * room and the lens, with its zone at 102, 640, and these have to be changed by hand together.
 */
const at = {
  wardrobe: spot(102, 594),
  drip: spot(212, 510),
  photo: spot(400, 320),
  xRay: spot(640, 470),
  camera: spot(650, 300),
  glass: spot(652, 612),
  man: spot(400, 880),
  neck: spot(400, 692),
  chest: spot(400, 766),
  pillow: spot(312, 896),
  sofa: spot(140, 1046),
  ruyan: spot(140, 1140),
  bin: spot(500, 1100),
  letter: spot(334, 1106),
  her: spot(664, 1164),
  screen: spot(375, 720),
};
/**
 * Three zones answer to touch and seven places in the lens to perspective, which makes the ten
 * that Finds counts. A new answer therefore needs a higher count and one more likeness.
 */
const tapped = [{ type: 'ToolAnswer', triggerType: AnswerTriggerType.TOUCH }];
const magnified = [{ type: 'ToolAnswer', triggerType: AnswerTriggerType.PERSPECTIVE }];
/**
 * Close-ups state a density of 1, where a bare string would leave that choice to the Node.
 */
const near = (art: string) => ({ art, density: 1 });

/** What the room and its copy in the lens have alike. `twin` tells their names apart. */
const backOfRoom = (twin = '') => (
  <>
    <Node name={`suite${twin}`} at={spot(0, 0)} picture={scenery(things.suite)} />
    <Node name={`wardrobe${twin}`} at={at.wardrobe} picture={things.wardrobe} />
    <Node name={`headboard${twin}`} at={spot(400, 640)} picture={things.headboard} />
    <Node name={`drip${twin}`} at={at.drip} picture={things.drip} />
    <Node name={`bedsideTable${twin}`} at={spot(640, 672)} picture={things.bedsideTable} />
    <Node name={`medicine${twin}`} at={spot(590, 624)} picture={things.medicine} />
  </>
);
/**
 * The figure goes between the headboard, drawn earlier by backOfRoom, and the quilt and footboard,
 * which cover his seated legs. Phone and garland are withheld in both copies; the lens shows its
 * garland as a separate node at his neck.
 */
const bed = (twin = '') => (
  <>
    <Figure
      name={`manChuangSpine${twin}`}
      at={at.man}
      rig={people.invalid}
      animation="idle"
      without={['lat-tang-shouji', 'lat-tang-zhuahen']}
    />
    <Node name={`quilt${twin}`} at={spot(400, 902)} picture={things.quilt} />
    <Node name={`footboard${twin}`} at={spot(400, 996)} picture={things.footboard} />
  </>
);
/**
 * The fire comes before the figure so that it burns behind her, and both hang from one node so
 * that scale, flip and place hold for them together.
 */
const heroine = (twin = '') => (
  <Node name={`qingcheng${twin}`} at={at.her} scale={0.78} flip picture={shadow(80)}>
    <Node name={`qcFire${twin}`} at={[0, 10]} picture={near(things.blaze)} components={[pops(), rocks(3, 0.15)]} hidden />
    <Figure name={`herself${twin}`} rig={people.heiress} animation="idle" without={people.unarmed} />
  </Node>
);
/**
 * Takes a whole name, not a suffix, because the room's copy is called ryNode. In the room she is
 * drawn before the sofa and so hides behind it; in the lens she comes after it and shows through.
 */
const ruyan = (name: string) => <Figure name={name} at={at.ruyan} scale={0.62} rig={people.stowaway} animation="idle" />;

/**
 * Hidden pieces wait at the places of those they replace, such as the safe behind the wedding
 * photo or the burst sofa behind the whole one. The snapshot is listed before the X-ray so that
 * the film covers it. Some names occur again elsewhere: #baoxian and #baozhen also in the lens,
 * qunziArea and photoArea also as zones, so a name alone does not say which node is meant. The
 * bin's qingshu part is withheld here but left in the lens.
 */
const plainRoom = (
  <Node name="bgRoot">
    {backOfRoom()}
    <Node name="hem" at={spot(103, 720)} picture={things.hem} />
    <Node name="openWardrobe" at={at.wardrobe} picture={things.openWardrobe} hidden />
    <Node name="qunziArea" at={spot(102, 620)} picture={things.dress} hidden />
    <Node name="#jiehunzhao" at={at.photo} picture={things.weddingPhoto} />
    <Node name="#baoxian" at={at.photo} picture={things.safe} hidden />
    <Node name="photoArea" at={at.xRay} picture={things.snapshot} hidden />
    <Node name="#xiangkuang-zp2" at={at.xRay} picture={things.xRay} />
    <Reach name="#shexiangtou" at={at.camera} touch={[140, 110]} picture={things.camera}>
      <Node name="redDot1" at={[18, -2]} picture={things.redDot} />
    </Reach>
    <Figure name="beiziNode" at={at.glass} rig={things.covered} />
    <Node name="cocktail" at={at.drip} picture={things.cocktail} hidden />
    <Node name="leftovers" at={spot(400, 790)} picture={things.leftovers} hidden />
    <Node name="snoop" at={spot(300, 1010)} components={[pops()]} hidden>
      <Figure name="doorman" scale={0.8} rig={people.catcher} animation="animation" without={['zui_1']} />
    </Node>
    {bed()}
    <Node name="book" at={at.chest} scale={0.85} picture={things.book} hidden />
    <Node name="#baozhen" at={at.pillow} picture={things.pillow} hidden />
    <Node name="burstSofa" at={at.sofa} picture={things.burstSofa} hidden />
    {ruyan('ryNode')}
    <Node name="#shafa" at={at.sofa} picture={things.sofa} />
    <Figure name="lajSpine" at={at.bin} rig={things.wasteBin} animation="animation" without={['qingshu']} />
    {heroine()}
    <Figure name="ruyanChongSpine" at={spot(-130, 1290)} scale={0.8} rig={people.chasing} hidden />
    <Figure name="tiaoSpine" at={spot(110, 1290)} scale={0.9} rig={people.hopping} hidden />
  </Node>
);

/**
 * The mask comes first so that it darkens the room but not the screens above it. Each false screen
 * is followed by its exposed version at the same spot, which covers it once shown. The second red
 * dot is a child of the footage and so disappears with it.
 */
const closeUps = (
  <>
    <Cover name="bigMask1" tint="#2B1247" opacity={190} hidden />
    <Node name="#bb" at={at.screen} picture={near(things.phoneFromNear)} components={[pops()]} hidden />
    <Node name="chatExposed" at={at.screen} picture={near(things.chat)} hidden />
    <Node name="#shexiangkuang" at={at.screen} picture={near(things.footage)} components={[pops()]} hidden>
      <Node name="redDot2" at={[210, 156]} scale={2} picture={things.redDot} />
    </Node>
    <Node name="footageExposed" at={at.screen} picture={near(things.trueFootage)} hidden />
  </>
);

/**
 * The contents use the room's own spots, not places relative to the lens, so that what it shows
 * lines up with the room behind. Order matters: the copies come first, coldLight tints them, and
 * the secrets follow untinted. The dusk comes later still, to darken the whole view beneath the
 * chat and the footage. The last three answers start hidden because they depend on an earlier
 * step, such as tipping the bin for qingshuArea.
 */
const lens = (
  <Mirror at={spot(140, 262)} radius={120}>
    {backOfRoom('InLens')}
    <Node name="cameraInLens" at={at.camera} picture={things.camera} />
    {bed('InLens')}
    <Node name="sofaInLens" at={at.sofa} picture={things.sofa} />
    {heroine('InLens')}
    <Cover name="coldLight" tint="#1F5FC8" opacity={130} />
    <Node name="dressInLens" at={spot(102, 620)} picture={things.dress} />
    <Node name="snapshotInLens" at={at.xRay} picture={things.snapshot} />
    {ruyan('ruyanInLens')}
    <Figure name="lajSpineInLens" at={at.bin} rig={things.wasteBin} animation="animation" />
    <Node name="#baoxian" at={at.photo} picture={things.safe} components={magnified} />
    <Node name="#baozhen" at={at.pillow} picture={things.pillow} components={magnified} />
    <Reach name="beiziArea" at={at.glass} touch={[100, 110]} picture={things.glass} components={magnified} />
    <Zone name="boziArea" at={at.neck} size={[190, 90]} components={magnified}>
      <Node name="garlandInLens" scale={0.85} picture={things.garland} />
    </Zone>
    <Zone name="qingshuArea" at={at.letter} size={[120, 100]} components={magnified} hidden />
    <Cover name="duskInLens" tint="#1B2A66" opacity={215} hidden />
    <Node name="#shouj" at={at.screen} picture={near(things.chat)} components={magnified} hidden />
    <Node name="#jiankong1" at={at.screen} picture={near(things.trueFootage)} components={magnified} hidden />
  </Mirror>
);

/**
 * The ring starts at -16, -4 with a radius of 12, so its middle is -4, -4; with the handle ending
 * at 16, 16 the whole mark fills a square from -16 to 16.
 */
const magnifier = (colour: string) => stroke('M-16 -4a12 12 0 1 0 24 0a12 12 0 1 0 -24 0M5 5l11 11', 6, colour);
/**
 * The likenesses share one node name and are told apart by picture names 1 to 10, which follow the
 * list's order, so reordering that list renumbers them. The cut scenes come last and so cover the
 * strip, the mask and the close-ups.
 */
const front = (
  <>
    <Finds count={10} mark={magnifier} counter={false} />
    {things.likenesses.map((art, i) => (
      <Node name="likeness" picture={{ art, name: String(i + 1) }} hidden />
    ))}
    <Cover name="bigMask" tint="#2B1247" opacity={190} hidden />
    <Node name="#baoxian1" at={spot(400, 720)} picture={near(things.safeFromNear)} components={[pops()]} hidden />
    <Node name="#zhaopian" at={at.screen} picture={near(things.snapshotFromNear)} components={[pops()]} hidden />
    {cutScenes}
  </>
);

/**
 * The zones lie over the room but under the close-ups, and the lens lies over them all. lajArea
 * and bookArea carry no answer of their own: they are slid, and what they uncover gives the
 * answer. shoujiArea shares the chest with bookArea and stays hidden until the book is out of the
 * way.
 */
const level = (
  <Level name="LevelRaver12_1202" clock={false} front={front}>
    <Node name="scene1">
      {plainRoom}
      <Zone name="qunziArea" at={spot(102, 640)} size={[172, 300]} components={tapped} />
      <Zone name="photoArea" at={at.xRay} size={[136, 156]} components={tapped} />
      <Zone name="ryArea" at={spot(140, 990)} size={[250, 320]} components={tapped} />
      <Zone name="lajArea" at={at.bin} size={[130, 140]} />
      <Zone name="shoujiArea" at={at.chest} size={[130, 100]} hidden />
      <Zone name="bookArea" at={at.chest} size={[170, 100]} />
      {closeUps}
      {lens}
    </Node>
    <Speaker name="talkNode3" at={spot(660, 930)} hangs widest={430} />
    <Speaker name="talkNode4" at={spot(400, 440)} />
  </Level>
);
export default level;

/**
 * The Mirror is given no name in the markup but goes by perspectiveMirror, here and in the
 * solution.
 */
export const cover = photo(level, { at: spot(385, 690), tall: 560, hide: ['perspectiveMirror'] });
/**
 * Hidden pieces and shown ones belong together: the whole sofa gives way to the burst one, and the
 * man in bed to the one hopping in his quilt. A dot reaches a part inside a figure, so
 * herself.qcHand takes the papers away while qcHand-1 and qcHandDian bring back what unarmed
 * withheld.
 */
export const end = photo(level, {
  at: spot(375, 908),
  tall: 688,
  hide: ['perspectiveMirror', 'manChuangSpine', 'quilt', 'ryNode', '#shafa', 'hem', 'herself.qcHand', 'beiziNode.shuibei_2'],
  show: [
    'tiaoSpine',
    'ruyanChongSpine',
    'burstSofa',
    'leftovers',
    'cocktail',
    'openWardrobe',
    'snoop',
    'qunziArea',
    'herself.qcHand-1',
    'herself.qcHandDian',
  ],
  moved: { tiaoSpine: [200, 0], ruyanChongSpine: [200, 0], snoop: [20, -70] },
  plays: { herself: 'pleased', tiaoSpine: 'animation_1', ruyanChongSpine: 'animation' },
});
