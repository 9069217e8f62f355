import { breathes, Figure, Item, Level, Node, photo, pops, rocks, Speaker, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { effect, shadow } from 'art';
import * as house from './house';
import * as people from './people';
import { buzz, notification, phone } from './phones';
import * as places from './places';

type At = readonly [x: number, y: number];
const { upstairs, downstairs } = house;
const bathroom = spot(128, upstairs);
const mirrorCabinet = spot(134, 424);
const wardrobe = spot(352, upstairs);
const bed = spot(604, upstairs);
const kennel = spot(122, 1276);
const rug = spot(600, 1244);
const mouseHole = spot(70, downstairs + 2);
const door = spot(580, 956);
const phones = Array.from({ length: 11 }, () => ({ art: phone(), name: 'phone' }));
/** He spins about his middle. */
const waist = 200;

/** A place before and after it has taken its phone. */
const Place = ({ name, at, empty, full }: { name: string; at: At; empty: string; full: string }) => (
  <Node name={name} at={at}>
    <Node name={`${name}1`} picture={empty} />
    <Node name={`${name}2`} picture={full} hidden />
  </Node>
);
const Buzz = ({ at, apart }: { at: At; apart: number }) => <Node name="buzz" at={at} picture={buzz(apart)} components={[rocks(5, 0.06)]} />;

const level = (
  <Level name="LevelRaver32_3208" place={house.house} clock={false} front={<Subtitle edges={undefined} at={spot(375, upstairs - 6)} />}>
    <Place name="wc" at={bathroom} empty={places.toilet} full={places.divingPhone} />
    <Node name="mirrorCabinet" at={mirrorCabinet} picture={places.cabinet}>
      <Node name="wcCabinetOpen" picture={places.mirrorDoor} />
    </Node>
    <Place name="wcCabinet" at={mirrorCabinet} empty={places.toothMug} full={places.brushingPhone} />
    <Node name="wcClose" at={bathroom} picture={house.bathroomDoor} />
    <Node name="wcOpen" at={bathroom} picture={house.openBathroomDoor} hidden />
    <Node name="wardrobe" at={wardrobe} picture={places.wardrobe} />
    <Node name="cabinetOpen" at={wardrobe} picture={places.openWardrobe} hidden>
      <Place name="cabinet" at={[0, 0]} empty={places.emptyShirt} full={places.dressedPhone} />
    </Node>
    <Place name="xiang" at={spot(352, 368)} empty={places.suitcase} full={places.suitcaseWithPhone} />
    <Place name="kongtiao" at={spot(604, 336)} empty={places.airConditioner} full={places.frozenPhone} />
    <Node name="bed" at={bed} picture={places.bed} />
    <Place name="quilt" at={bed} empty={places.quilt} full={places.quiltWithPhone} />

    <Place name="book" at={spot(112, 866)} empty={places.book} full={places.bookWithPhone} />
    <Node name="mouseHole" at={mouseHole} picture={places.mouseHole} />
    <Node name="mouseDoor" at={mouseHole} picture={places.mouseDoor} hidden>
      <Figure name="mouse" at={[-4, 102]} rig={places.proudMouse} animation="animation" />
    </Node>
    <Place name="flower" at={spot(198, 1108)} empty={places.vase} full={places.vaseWithPhone} />
    <Node name="doorway" at={door} picture={house.doorway} />
    <Node name="doorOpen" at={door} picture={house.openDoor} hidden />
    <Node name="ditan1" at={rug} picture={places.rug} />
    <Node name="ditan2" at={rug} picture={places.rugWithPhone} hidden>
      <Node name="lump" picture={places.lump} components={[pops(), rocks(2, 0.08)]} />
    </Node>
    <Node name="kennel" at={kennel} picture={shadow(100) + places.kennel} />
    <Node name="wo1" at={kennel}>
      <Figure name="boredDog" at={[0, 54]} rig={places.boredDog} animation="animation" />
      <Node name="paws" picture={places.paws} />
    </Node>
    <Node name="wo2" at={kennel} hidden>
      <Figure name="gamingDog" at={[0, 74]} rig={places.gamingDog} animation="animation" />
      <Node name="dogsPhone" picture={places.dogsPhone} components={[rocks(6, 0.25)]} />
    </Node>

    <Node name="hisShadow" at={spot(350, 1140)} picture={shadow(70)} />
    <Node name="man" at={spot(350, 1140 - waist)}>
      <Node name="hisFeet" at={[0, -waist]} picture={people.body}>
        <Node name="clutching" picture={people.clutching} components={[rocks(1, 0.1)]} />
        <Node name="zhuakuang" at={[0, -people.neck]}>
          <Figure name="hisFace" at={[0, people.neck]} rig={people.frantic} animation="idle" />
        </Node>
        <Node name="wulian" picture={people.folded} hidden>
          <Figure name="innocence" rig={people.innocent} animation="idle" />
          <Node name="halo" at={[-6, 200 - people.neck]} picture={people.halo} components={[pops(), rocks(8, 0.6)]} />
        </Node>
      </Node>
    </Node>
    <Node name="wallop" at={spot(360, 920)} picture={effect('impact')} components={[pops()]} hidden />
    <Node name="womanAll" at={spot(680, 1156)} picture={shadow(60)}>
      <Figure name="womanAngryBreath" rig={people.knocking} animation="animation" />
      <Figure name="womanLookBreath" at={[40, 0]} rig={people.looking} animation="animation" hidden />
      <Node name="womanWenBreath" at={[46, 0]} components={[breathes()]} hidden>
        <Figure name="inspector" rig={people.puzzled} animation="animation" />
        <Node name="question" at={[130, 330]} picture={people.question} components={[rocks(10, 0.5)]} />
      </Node>
      <Figure name="womanAngrySp" at={[40, 0]} rig={people.attacking} animation="animation" hidden />
    </Node>
    <Node name="doorClose" at={door} picture={house.frontDoor + house.pounding} />
    <Node name="tongzhi" at={spot(474, 1036)} picture={notification} />
    <Node name="table" at={spot(352, 1250)} picture={shadow(120, 0, 66) + house.table}>
      <Node name="extensionLead" picture={house.extensionLead} />
    </Node>
    <Node name="buzzing" hidden>
      <Buzz at={spot(600, 1222)} apart={78} />
      <Buzz at={spot(112, 776)} apart={44} />
      <Buzz at={spot(604, 372)} apart={44} />
    </Node>

    <Zone name="flowerConnector" at={spot(200, 1016)} size={[130, 196]} />
    <Zone name="bookConnector" at={spot(112, 812)} size={[190, 150]} />
    <Zone name="woConnector" at={spot(122, 1204)} size={[190, 170]} />
    <Zone name="xiangConnector" at={spot(352, 308)} size={[180, 130]} />
    <Zone name="cabinetConnector" at={spot(352, 516)} size={[190, 286]} hidden />
    <Zone name="quiltConnector" at={spot(604, 590)} size={[260, 160]} />
    <Zone name="wcConnector" at={spot(128, 556)} size={[190, 210]} hidden />
    <Zone name="wcCabinetConnector" at={spot(128, 356)} size={[190, 180]} hidden />
    <Zone name="ditanConnector" at={rug} size={[240, 130]} />
    <Zone name="kongtiaoConenctor" at={spot(604, 310)} size={[240, 140]} />
    <Zone name="mouseConnector" at={spot(72, 1046)} size={[124, 136]} />
    <Zone name="cabinetClickNode" at={spot(352, 516)} size={[172, 286]} />
    <Zone name="wcClickNode" at={spot(128, 462)} size={[200, 396]} />
    <Zone name="doorClickNode" at={door} size={[100, 340]} />

    {/* Fanned out; a finger anywhere on the fan takes the uppermost. */}
    <Node name="phoneOneTouchNode" at={spot(352, 1186)} size={[260, 150]} zIndex={3}>
      {phones.map((picture, i) => (
        <Item
          name={`phone${i + 1}`}
          at={[(i - 5) * 15, 8 - (i - 5) ** 2 * 0.5]}
          touch={[110 + i * 15, 150]}
          touchAt={[-i * 7.5, 0]}
          locked={i < phones.length - 1}
        >
          <Node name={`screen${i + 1}`} turn={(6 - i) * 3.5} picture={picture} />
        </Item>
      ))}
    </Node>
    <Speaker name="womanSay" at={spot(684, 794)} figure="womanAngryBreath" />
    <Speaker name="manSay" at={spot(350, 776)} figure="hisFace" />
    <Speaker name="woman2Say" at={spot(522, 790)} figure="inspector" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(385, 990), tall: 600 });

const taken = ['flower', 'book', 'wo', 'ditan', 'quilt'];
export const end = photo(level, {
  at: spot(375, 984),
  tall: 680,
  hide: [...taken.map((name) => `${name}1`), 'phoneOneTouchNode', 'tongzhi', 'doorClose', 'womanAngryBreath', 'zhuakuang', 'clutching'],
  show: [...taken.map((name) => `${name}2`), 'mouseDoor', 'doorOpen', 'womanWenBreath', 'wulian', 'buzzing'],
  moved: { womanAll: [-200, 0] },
});
