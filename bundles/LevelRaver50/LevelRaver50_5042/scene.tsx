/*
 * Lays out the whole level as one tree of named nodes, with two pictures taken from it at the end.
 * He stays in place while the earth goes up past him: the backdrop lies behind him, and what he
 * can find or use lies before him in a tree of its own. Those two trees, Level and buried, have to
 * be raised by the same amount, or the finds drift out of their caves. What belongs to a later
 * moment is already here but hidden. The names tie it together, as speakers, pictures and the
 * solution look nodes up by them.
 */
import { Figure, Item, Level, Meter, Node, photo, pops, rocks, Speaker, Sprite, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { animalRig, bold, effect, put, shadow, thing } from 'art';
import * as earth from './earth';
import * as people from './people';
import * as things from './things';

/** How far the earth has risen at each stop. What lies there is placed as it is seen then, low enough to be out of sight before. */
const stops = { soil: 940, tomb: 1880, underworld: 2820, core: 3670, crust: 6018, farSide: 6954 };
/**
 * Hangs its children as far down as the earth will have risen at that stop, so their places can be
 * written as they look on the screen then. The treasure at 1014 in the tomb really lies at 1014 +
 * 1880 = 2894 in the tall picture of the earth. The name falls back to the stop's key; the groups
 * in buried pass their own, since the backdrop has already used that key for most stops.
 */
const Stop = ({ at, name, hidden, children }: { at: keyof typeof stops; name?: string; hidden?: boolean; children: unknown }) => (
  <Node name={name ?? at} at={[0, -stops[at]]} hidden={hidden}>
    {children}
  </Node>
);
/**
 * The place is the middle of the cave's floor, and size is half its width and then its height.
 * What stands in a cave can thus share its y, as the mummy does at 1120. The caves share one name,
 * so a single one can't be picked out by it.
 */
const Cave = ({ at, size, colour }: { at: readonly [number, number]; size: readonly [number, number]; colour: string }) => (
  <Node name="cave" at={at} picture={{ art: earth.cave(0, 0, ...size, colour), density: 0.6 }} />
);
/**
 * For scenery that nothing has to move or touch: a bare picture, without components. Its density
 * is fixed at 1.2, so art that will be shown larger or smaller than usual is better given a Node
 * of its own.
 */
const Prop = ({ name, at, art }: { name: string; at: readonly [number, number]; art: string }) => (
  <Node name={name} at={at} picture={{ art, density: 1.2 }} />
);
/**
 * One picture object, with a name of its own, serves both of the little flames beside the king.
 */
const wisp = { art: effect('flame', { scale: 0.45, colour: '#7FF0E0' }), name: 'wisp' };
/** A tool around its middle, as it lies about. */
const lying = (tool: string, turn: number, scale = 1.1) => bold(put(tool, { y: -45 }), { turn, scale });

/**
 * Later nodes cover earlier ones. The deep pictures and the undug column sit at the same corner
 * because they are drawn in full coordinates, and the column comes after them, so shortening its
 * vertical fill bares the shaft beneath. The worm and the carrots stay outside the stops, as they
 * lie just under the surface, at 1262 and 1228, and are in view from the start. The crust and the
 * far side are siblings of nearSide, so the way down can be hidden without them. In the crust, the
 * broken edge follows the rock it has to cover.
 */
const backdrop = (
  <Node name="Level">
    <Node name="nearSide">
      <Node name="street" at={spot(0, 0)} picture={{ art: earth.street, density: 0.8, seen: [-175, -200, 1100, 1392] }} />
      <Figure name="cook" at={spot(62, 1018)} rig={people.cook} animation="idle" />
      <Node name="shopSign" at={spot(96, 456)} picture={things.shopSign} />
      <Node name="route" at={spot(564, 382)} picture={{ art: bold(things.route, 0.8), density: 1.2 }} components={[rocks(2, 1.5)]} />
      {earth.depths.map((picture, i) => (
        <Node name={`depth${i}`} at={spot(0, 0)} picture={picture} />
      ))}
      <Sprite name="#tu" at={spot(0, 0)} picture={earth.undug} fill="vertical" />
      <Node name="worm" at={spot(170, 1262)} picture={thing('worm', { size: 80 })} components={[rocks(8, 0.8)]} />
      <Prop
        name="carrots"
        at={spot(570, 1228)}
        art={thing('carrot', { size: 100, turn: -45 }) + thing('carrot', { x: 72, size: 100, turn: -38 })}
      />
      <Stop at="soil">
        <Prop
          name="dogsSavings"
          at={spot(120, 480)}
          art={
            thing('bone', { size: 90 }) +
            thing('bone', { x: 50, y: 50, size: 70, turn: 70 }) +
            thing('slipper', { x: -40, y: 80, size: 90 })
          }
        />
        <Cave at={spot(580, 600)} size={[74, 150]} colour="#4A3A50" />
        <Prop name="metro" at={spot(580, 544)} art={thing('metro', { size: 120 })} />
        <Cave at={spot(122, 1010)} size={[116, 250]} colour="#C9704A" />
        <Prop name="mole" at={spot(92, 1010)} art={things.mole} />
        <Prop name="fossil" at={spot(630, 1170)} art={things.fossil} />
        <Prop name="shell" at={spot(120, 1180)} art={thing('shell', { size: 100 })} />
      </Stop>
      <Stop at="tomb">
        <Prop name="pond" at={spot(124, 550)} art={things.pond} />
        <Prop name="coral" at={spot(584, 550)} art={thing('coral', { size: 120 })} />
        <Cave at={spot(122, 1120)} size={[116, 330]} colour="#2F6F8F" />
        <Figure name="mummy" at={spot(100, 1120)} rig={people.mummy} animation="idle" />
        <Cave at={spot(626, 1080)} size={[114, 250]} colour="#8A3F5A" />
        <Prop
          name="vases"
          at={spot(620, 1200)}
          art={thing('vase', { size: 110, turn: -20 }) + thing('urn', { x: -90, y: 20, size: 80, turn: 20 })}
        />
      </Stop>
      <Stop at="underworld">
        <Prop name="bats" at={spot(120, 520)} art={thing('bat', { size: 120 }) + thing('bat', { x: 50, y: 100, size: 80, turn: 14 })} />
        <Prop name="web" at={spot(580, 540)} art={thing('web', { size: 140 })} />
        <Cave at={spot(130, 1150)} size={[124, 380]} colour="#22184A" />
        <Cave at={spot(626, 1080)} size={[114, 240]} colour="#B5304A" />
        <Prop name="bather" at={spot(626, 1046)} art={people.bather} />
      </Stop>
      <Stop at="core">
        <Prop name="crystals" at={spot(120, 640)} art={things.crystals} />
        <Prop name="popcorn" at={spot(590, 600)} art={thing('popcorn', { size: 130, turn: 14 })} />
        <Cave at={spot(124, 1060)} size={[112, 240]} colour="#7A2440" />
        <Cave at={spot(624, 1130)} size={[118, 260]} colour="#7A2440" />
        <Prop name="friedEgg" at={spot(130, 1200)} art={thing('friedEgg', { size: 110 })} />
      </Stop>
    </Node>
    <Stop at="crust" hidden>
      <Node name="sandstone" at={spot(0, 0)} picture={scenery(earth.crust, 0.5)} />
      <Prop name="cacti" at={spot(110, 296)} art={bold(things.saguaro, 0.4)} />
      <Prop name="oldBoot" at={spot(120, 560)} art={thing('boot', { size: 110, turn: 30 })} />
      <Prop name="oilDrum" at={spot(630, 520)} art={thing('oilDrum', { size: 120, turn: -20 })} />
      <Sprite name="#tu1_1" at={spot(375, 724)} picture={{ art: things.lastRock, density: 1 }} fill="vertical" />
      <Node name="brokenEdge" at={spot(375, 504)} picture={things.brokenEdge} hidden />
      <Prop name="rabbit" at={spot(672, 1090)} art={people.rabbit} />
    </Stop>
    <Stop at="farSide" hidden>
      <Node name="desert" at={spot(0, 0)} picture={scenery(earth.desert, 0.65)} />
      <Prop name="saguaro" at={spot(60, 830)} art={shadow(70) + things.saguaro} />
      <Node name="crater" at={spot(375, 970)} picture={things.crater} />
      <Node name="customer" at={spot(584, 930)} picture={shadow(90)}>
        <Figure name="rancher" rig={people.rancher} animation="gapes" />
      </Node>
    </Stop>
  </Node>
);

/** Before him, and rising with the earth. */
const buried = (
  <Node name="buried">
    <Node name="#shit" at={spot(545, 1189)} picture={things.molehill} />
    <Zone name="startScope" at={spot(430, 980)} size={[400, 540]} />
    <Item name="daliwan" at={spot(164, 996)} picture={things.pill} touch={[140, 110]} />
    <Item name="tiechan" at={spot(672, 1070)} picture={lying(things.spade, 10, 1.35)} touch={[110, 260]} />
    <Stop at="soil" name="inTheSoil">
      <Item name="iPhone" at={spot(184, 912)} picture={bold(things.phone, { turn: 12 })} touch={[110, 140]} />
      <Item name="lupai" at={spot(620, 880)} picture={lying(things.sign, 24)} touch={[170, 200]} />
      <Item name="bone" at={spot(562, 1090)} picture={lying(things.horn, 170, 0.95)} touch={[100, 150]} />
    </Stop>
    <Stop at="tomb" name="inTheTomb">
      <Item name="quanz" at={spot(190, 990)} picture={lying(things.sceptre, 186)} touch={[110, 220]} />
      <Item name="precious" at={spot(626, 1014)} picture={things.treasure} />
    </Stop>
    <Stop at="underworld" name="inTheUnderworld">
      <Node name="wisps" at={spot(240, 930)}>
        <Node name="#4h" at={[-60, 120]} picture={wisp} />
        <Node name="#4h2" at={[-20, -20]} picture={wisp} />
      </Node>
      <Node name="#4yl" at={spot(122, 1080)} picture={things.ghostKing} components={[rocks(3, 0.9)]} />
      <Figure name="sp1" at={spot(112, 1080)} rig={things.dazedKing} animation="animation" hidden />
      <Zone name="quanzScope" at={spot(136, 990)} size={[240, 340]} hidden />
      <Item name="Tollik" at={spot(236, 1120)} picture={bold(things.freeFlame, 1.1)} components={[rocks(7, 0.3)]} hidden />
      <Item name="quanzDrag" at={spot(470, 620)} size={[130, 200]} hidden>
        <Node name="quanz3" picture={lying(things.sceptre, 186, 0.9)} hidden />
      </Item>
      <Node name="quanz2" at={spot(590, 480)} picture={lying(things.sceptre, 0)} hidden />
      <Node name="pengb" at={spot(124, 930)} picture={{ art: things.bonk, density: 4 }} hidden />
    </Stop>
    <Stop at="core" name="inTheCore">
      <Node name="rubble" at={spot(624, 1130)} picture={things.rubble} />
      <Figure name="sp2" at={spot(624, 1130)} rig={things.stones} without={['tiec']} />
      <Zone name="stScope" at={spot(624, 1040)} size={[250, 260]} />
      <Item name="MCgao" at={spot(124, 960)} picture={lying(things.pickaxe, 205)} touch={[180, 200]} />
      <Item name="diamond" at={spot(624, 1056)} picture={thing('gem', { size: 140 })} components={[pops()]} hidden />
      <Item name="MCgaoDrag" at={spot(470, 820)} size={[170, 200]} hidden>
        <Node name="MCgao2" picture={lying(things.pickaxe, 200, 0.9)} hidden />
      </Item>
    </Stop>
    <Stop at="crust" name="inTheCrust" hidden>
      <Node name="#7zhay" at={spot(116, 1020)} picture={things.dynamite} />
      <Zone name="bomb" at={spot(116, 1000)} size={[170, 220]} />
      <Item name="torch" at={spot(586, 940)} picture={bold(things.wand, { turn: -24, scale: 1.15 })} touch={[130, 220]} />
      <Figure name="sp4" at={spot(330, 660)} rig={things.blast} hidden />
    </Stop>
    <Stop at="farSide" name="onTheFarSide" hidden>
      <Node name="stowaway" at={spot(400, 1062)} picture={bold(things.mole, 0.8)} components={[pops()]} hidden />
      <Node name="craterRim" at={spot(375, 970)} picture={things.craterRim} />
      <Figure name="sp5" at={spot(270, 930)} rig={people.arrived} animation="idle" hidden />
      <Figure
        name="cow"
        at={spot(610, 1250)}
        rig={animalRig('cow', { face: 'scared', names: { idle: 'idle' }, scale: 0.9 })}
        animation="idle"
        flip
      />
      <Node name="souvenirs" hidden>
        <Node
          name="loot"
          at={spot(104, 1070)}
          picture={lying(things.sign, 160, 1) + put(things.treasure, { y: 90 })}
          components={[pops()]}
        />
        <Node name="pet" at={spot(270, 1160)} picture={things.freeFlame} components={[pops(), rocks(7, 0.3)]} />
        <Node
          name="stars"
          at={spot(375, 330)}
          picture={[-2, -1, 0, 1, 2].map((i) => thing('star', { x: i * 104, y: i * i * 9, size: 96, turn: i * 8 })).join('')}
          components={[pops(), rocks(2, 0.6)]}
          hidden
        />
      </Node>
    </Stop>
  </Node>
);

/**
 * Goes in front of the level and doesn't rise with the earth. Both parts start hidden. Places
 * count upward while drawings count downward, so the arrow at 228 starts at the top end of the
 * bar, which is drawn from -228 to 228; its tip at -14 just reaches into the tube.
 */
const gauge = (
  <>
    <Meter mark="globe" width={270} label="heightNum" edges={{ left: 22, top: 118 }} hidden />
    <Node name="progressHeight" at={spot(712, 500)} picture={things.gaugeTube} hidden>
      <Sprite name="#progress1" picture={things.gaugeBar} fill="vertical" />
      <Node name="#progress3" at={[-14, 228]} picture={things.gaugeArrow} />
    </Node>
  </>
);

/**
 * The order is the depth: backdrop, then the digger, then buried, then the speech. That is how the
 * crater's rim can hide his legs while the crater itself stays behind him. The digger's node is
 * the fixed point on the surface. It carries his two figures, of which sp6 shows first, and the
 * effects and zones around him, so they move and scale with him by 1.3. A speaker's figure is the
 * name of a figure elsewhere in the tree, so renaming sp6 or rancher means changing it here too.
 */
const level = (
  <Level name="LevelRaver50_5042" clock={false} front={gauge}>
    {backdrop}
    <Node name="digger" at={spot(375, earth.surface)} scale={1.3}>
      <Node name="footing" picture={things.footing} hidden />
      <Figure name="sp6" rig={people.digger} animation="daiji" without={people.notYetHis} />
      <Figure name="sp3" rig={people.conjuror} hidden />
      <Node name="dirt" at={[40, -20]} picture={things.dirt} components={[rocks(14, 0.11)]} hidden />
      <Node name="hotFoot" at={[0, 10]} picture={things.freeFlame} components={[rocks(12, 0.12)]} hidden />
      <Node name="tofu" picture={things.tofu} components={[pops()]} hidden />
      {/* What is meant for the ground below him is meant for him. */}
      <Zone name="manScope" at={[0, 90]} size={[290, 600]} hidden />
      <Zone name="underfoot" at={[0, -120]} size={[230, 220]} hidden />
    </Node>
    {buried}
    <Speaker name="manSay" at={spot(350, 702)} figure="sp6" />
    <Speaker name="ghostSay" at={spot(130, 840)} />
    <Speaker name="GrumboSay" at={spot(584, 500)} figure="rancher" />
    {/* Beside her face. */}
    <Speaker name="manAsks" at={spot(330, 720)} figure="sp6" leans="left" widest={360} />
    <Speaker name="manSay2" at={spot(270, 470)} />
  </Level>
);
export default level;

/**
 * Taken from the level as it begins: nothing is shown or moved, and just the thought of his route
 * is left out.
 */
export const cover = photo(level, { at: spot(375, 950), tall: 620, hide: ['route'] });

/**
 * Raising Level and buried by 6954 undoes the drop of the farSide stop, so the desert and the
 * finds land where their places say. Hidden nodes inside hidden nodes need naming one by one:
 * souvenirs alone would still leave out the stars. nearSide is hidden because it would rise as
 * well, and the digger because sp5 takes his place here.
 */
export const end = photo(level, {
  at: spot(375, 720),
  tall: 688,
  hide: ['nearSide', 'digger', 'cow'],
  show: ['farSide', 'onTheFarSide', 'sp5', 'souvenirs', 'stowaway', 'stars'],
  moved: { stars: [0, -100], loot: [-70, 150], pet: [400, 140], Level: [0, stops.farSide], buried: [0, stops.farSide] },
  plays: { rancher: 'thrilled' },
});
