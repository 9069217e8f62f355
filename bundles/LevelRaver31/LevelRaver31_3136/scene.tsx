/*
 * Builds the whole level as one tree of named nodes, and takes two photos of it, the cover and the
 * happy end. Ruined and mended versions of a thing share a spot, with the later one out of sight
 * at first, so progress is a matter of hiding some names and showing others. Those names are the
 * link between the parts: the lists for the end photo and the drags in the solution both find
 * their targets by them. Children go with their parent, so hiding or showing a parent affects what
 * hangs on it.
 */
import { appears, breathes, Figure, Item, Level, Node, photo, pops, rocks, Stack, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { shadow } from 'art';
import * as family from './family';
import * as house from './house';
import * as things from './things';
import * as weather from './weather';

/**
 * Spots count downwards from the stage's upper left, as the pictures do, while a bare pair in at
 * counts upwards. Pictures that were drawn in stage coordinates, such as walls and floors, hang
 * here unmoved.
 */
const corner = spot(0, 0);
/**
 * Both roofs are drawn around the middle of their rim, so the toadstool takes the place of the
 * tatters exactly. The ruin hangs on the tatters but counts from the corner, and its offset of
 * [-375, 420] undoes this spot.
 */
const rim = spot(375, 420);
/**
 * The centre of the hole cut by the wall in house.tsx. The sundae, at 196 across and 552 down,
 * comes earlier in the tree than the walls and so lies behind this opening.
 */
const roundWindow = spot(196, 550);
/**
 * Shared by her shadow, the figure under the wok and the standing pair, so she keeps her place
 * when one gives way to another.
 */
const granny = spot(396, 1030);
const boy = spot(212, 1064);
/**
 * Hood and body are separate pictures with one origin. The hoods stand before the bodies in the
 * tree, so a pram's body is painted over the lower edge of its hood.
 */
const pram = spot(432, 1246);
/**
 * One record for the plunger that is dragged and the one that sits in the drain, so the two look
 * the same.
 */
const plunger = { art: things.plunger, name: 'plunger' };

/**
 * The order of the children is the order of painting: sky, house, people and furniture, and the
 * falling weather in front. The zones mark where things are dropped or tapped, and those for later
 * steps start hidden. The stack holds twelve notes, which is what the solution spends.
 */
const level = (
  <Level name="LevelRaver31_3136" place={scenery(weather.sunshine, 0.7)}>
    <Node name="out1" at={corner} picture={scenery(weather.hailstorm, 0.8)}>
      <Figure name="farHail" at={[-30, 0]} rig={weather.farHail} animation="animation" />
    </Node>
    <Node name="iceCream" at={corner} hidden>
      <Figure name="cones" rig={weather.iceCream} animation="animation" />
      <Node name="sundae" at={[196, -552]} picture={weather.sundae} components={[pops(), rocks(10, 0.6)]} />
    </Node>
    <Node name="tatters" at={rim} picture={{ art: house.tatters, density: 1.1 }} components={[rocks(0.4, 0.4)]}>
      <Node name="ruin" at={[-375, 420]} picture={{ art: house.ruin, density: 1 }} />
    </Node>
    <Node name="#db" at={corner} picture={{ art: house.duckboards, density: 0.8 }} hidden />
    <Node name="#dib2" at={corner} picture={{ art: house.parquet, density: 0.8 }} hidden />
    <Node name="#qiang1" at={corner} picture={{ art: house.cardboardWall, density: 1 }} hidden />
    <Node name="#qiang2" at={corner} picture={{ art: house.cottageWall, density: 1 }} hidden />
    <Node name="#chuanghu1" at={roundWindow} picture={house.windowFrame} hidden>
      <Node name="close" picture={house.shutters} />
      <Node name="open" picture={house.openShutters} hidden />
      <Node name="boards" picture={house.boards} />
    </Node>
    <Node name="toadstool" at={rim} picture={{ art: house.toadstool, density: 1.2 }} {...appears} />

    <Node name="#keng" at={spot(622, 1010)} picture={house.pit} />
    <Node name="shuiguan1" at={spot(76, 920)} picture={things.leakyPipe}>
      <Figure name="leaks" rig={things.leaks} animation="animation" />
    </Node>
    <Node name="shuiguan2" at={spot(84, 930)} picture={things.washbasin} {...appears} />
    <Node name="waterAnim" at={spot(682, 934)}>
      <Node name="jet" picture={things.jet} components={[breathes(1.05, 0.2)]} />
    </Node>
    <Node name="drain" at={spot(682, 996)} picture={things.drain} />
    <Node name="mts" at={spot(682, 936)} picture={plunger} hidden />

    <Node name="grannyShadow" at={granny} picture={shadow(96)} />
    <Node name="stand" at={granny} hidden>
      <Node name="#nainai3" picture={shadow(60)}>
        <Figure name="restingGranny" rig={family.restingGranny} animation="idle" />
      </Node>
      <Node name="#nainai2" picture={shadow(60)} {...appears}>
        <Figure name="smartGranny" rig={family.smartGranny} animation="idle" />
      </Node>
      <Node name="carried" at={[0, 100]} components={[rocks(2, 0.9)]}>
        <Node name="#baobao3" picture={family.babyHead} {...appears} />
        <Node name="#daizi" picture={family.sling} {...appears} />
      </Node>
    </Node>
    <Figure name="nainai1" at={granny} rig={family.underTheWok} animation="animation" />
    <Node name="boyShadow" at={boy} picture={shadow(60)} />
    <Figure name="boyRun" at={boy} rig={family.runningBoy} animation="animation" />
    <Figure name="boyCloth1" at={boy} rig={family.wetBoy} animation="animation" hidden />
    <Node name="boyCloth2" at={boy} {...appears}>
      <Figure name="dinosaur" rig={family.dinosaur} animation="idle" />
    </Node>
    <Node name="babyWater" at={spot(604, 740)} picture={family.babyOnFountain} components={[rocks(7, 0.4)]} />
    <Node name="baobaoAll" at={spot(590, 940)} picture={family.babyAground} components={[rocks(2, 0.7)]} hidden />
    <Node name="emptyBasin" at={spot(590, 1040)} picture={family.basin} hidden />

    <Node name="kuaidi" at={spot(122, 1226)} picture={things.cardboardBox} />
    <Node name="zhuoziAll" at={spot(120, 1232)} picture={things.table} {...appears}>
      <Node name="dongli1" at={[0, 112]} picture={things.rottenPears} />
      <Node name="#panzi" at={[0, 112]} picture={things.freshPears} {...appears} />
    </Node>
    <Node name="matongsai1" at={spot(288, 1262)} picture={things.brokenPlunger} />
    <Item name="matongsai2" at={spot(282, 1256)} picture={plunger} touch={[110, 170]} touchAt={[0, 74]} {...appears}>
      <Node name="shine" at={[30, 100]} picture={things.shine} components={[rocks(12, 0.5)]} />
    </Item>
    <Node name="babyBed11" at={pram} picture={things.tornHood} />
    <Node name="babyBed12" at={pram} picture={things.oldPram} />
    <Node name="babyBed21" at={pram} picture={things.newHood} {...appears} />
    <Node name="babyBed22" at={pram} picture={things.newPram} {...appears} />

    <Figure name="rain" at={corner} rig={weather.rain} animation="animation" opacity={0} />
    <Node name="bingbaoAll" at={corner}>
      <Figure name="hail" rig={weather.hail} animation="animation" />
      <Figure name="ricochet" at={[396, -510]} rig={weather.ricochet} animation="animation" />
    </Node>

    <Zone name="grandmaConnector" at={spot(396, 800)} size={[210, 470]} />
    <Zone name="yupengConnector" at={spot(375, 330)} size={[730, 250]} />
    <Zone name="shuiguanConnector" at={spot(70, 790)} size={[124, 290]} />
    <Zone name="kuaidiConnector" at={spot(120, 1160)} size={[210, 160]} />
    <Zone name="matsaiConnector" at={spot(290, 1206)} size={[110, 140]} />
    <Zone name="dongliConnector" at={spot(120, 1100)} size={[190, 140]} hidden />
    <Zone name="baobaoConnector" at={spot(604, 646)} size={[190, 230]} />
    <Zone name="boyClothConnector" at={spot(210, 895)} size={[160, 340]} />
    <Zone name="chuangConnector" at={spot(442, 1156)} size={[190, 200]} />
    <Zone name="windowConnector" at={roundWindow} size={[220, 200]} hidden />
    <Zone name="qiangConnector" at={spot(375, 670)} size={[670, 430]} hidden />
    <Zone name="dbConnector" at={spot(375, 1110)} size={[750, 450]} hidden />
    <Zone name="puddle" at={spot(630, 1010)} size={[230, 120]} />
    <Zone name="mtsConnector" at={spot(650, 900)} size={[200, 280]} />
    <Zone name="windowClickNode" at={roundWindow} size={[200, 200]} hidden />
    <Zone name="elsewhere" size={[750, 1334]} hidden />
    <Node name="bareWall" at={spot(600, 500)} />

    <Stack name="moneyOneTouchNode" at={spot(628, 1206)} size={[164, 150]} piece={things.bankNote} count={12} rise={6} />
  </Level>
);
export default level;

/**
 * With no names to hide or show, this is the opening scene. The hail alone is shifted, which
 * changes where its stones fall in the frame.
 */
export const cover = photo(level, { at: spot(385, 740), tall: 560, moved: { hail: [-40, 290] } });

/**
 * #nainai3 is here because the end shows her parent, stand, and she has no hidden flag of her own:
 * left out, she would stand in the same place as smartGranny. The ruin, the far hail and the leaks
 * need no entry, as they go with their parents.
 */
const storm = ['out1', 'tatters', '#keng', 'shuiguan1', 'waterAnim', 'nainai1', '#nainai3', 'boyRun', 'babyWater', 'bingbaoAll'];
/**
 * close, boards and dongli1 are visible children of things that the end brings in, the window and
 * the table, so they must be hidden by name.
 */
const junk = ['close', 'boards', 'kuaidi', 'dongli1', 'matongsai1', 'babyBed11', 'babyBed12', 'moneyOneTouchNode'];
/**
 * A parent and its hidden child both need an entry: #chuanghu1 with open, zhuoziAll with #panzi.
 * The basin is empty because the baby is now in the sling.
 */
const home = ['iceCream', '#dib2', '#qiang2', '#chuanghu1', 'open', 'toadstool', 'shuiguan2', 'mts', 'emptyBasin', 'zhuoziAll', '#panzi'];
/**
 * The makeshift stage, #db and #qiang1, is hidden in the level itself and so is in neither list.
 * The drain stays in view, with the plunger on it.
 */
export const end = photo(level, {
  at: spot(375, 730),
  tall: 688,
  hide: [...storm, ...junk],
  show: [...home, 'babyBed21', 'babyBed22', 'stand', '#nainai2', '#baobao3', '#daizi', 'boyCloth2'],
  plays: { smartGranny: 'party' },
});
