import { breathes, Choice, Figure, Level, Mirror, Node, photo, pops, rocks, Speaker, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { effect } from 'art';
import { type Good, goods, goodsOf, shelved, touchNodeOf } from './goods';
import * as people from './people';
import * as shop from './shop';
import * as things from './things';

type Point = [x: number, y: number];
const { student, manInBlue, lady, cradling, oldMan } = people.cast;
const gate = spot(262, 1150);
/** The scene is shifted so that the glass rests on the desk; what lies in it is shifted back. */
const shift: Point = [70, 90];

/** From the customer's feet. */
const places: Record<string, Point> = {
  sugar: [74, people.heightOf(student, 'face') - 60],
  huanggua: [-76, 140],
  baozi: [0, 280],
  bean: [0, 216],
  meat: [0, 316],
  pangxie: [62, 136],
  drink: [-60, 84],
  cat: [-14, 296],
  cake: [76, 160],
  liulian: [-36, 96],
  wig: [0, 622],
  teeche: [0, 460],
  pao: [0, 240],
};
const sizes: Record<string, Point> = { bean: [240, 88], wig: [240, 140], teeche: [130, 100], cat: [130, 160] };
const sizeOf = (name: string) => sizes[name] ?? ([104, 104] as Point);
const lowered: Point = [places.cake[0] + 50, places.cake[1] - 80];

const picture = (name: string) => ({ art: things.pictures[name], name: `wp${goods.findIndex((good) => good.name === name) + 1}` });
const bag = { art: things.bag, name: 'bag' };
const pillar = { art: shop.pillar, name: 'pillar' };
const flash = { art: shop.flash, name: 'flash' };
const confetti = { art: effect('confetti'), name: 'confetti', density: 1 };
const scan = (who: typeof lady) => ({ art: people.scanned(who), density: 0.9 });

const Worn = ({ name, good }: { name: string; good: string }) => (
  <Node name={name} at={places[good]} picture={{ art: things.worn[good], name: `${good}Worn` }} components={[rocks(2, 0.9)]} />
);
const Inside = ({ name, good = name }: { name: string; good?: string }) => (
  <Node name={name} at={places[good]} picture={picture(good)} components={[rocks(5, good === 'pangxie' ? 0.12 : 0.8)]} />
);
/** A mere tap on the teeth goes on to the lips, and he mumbles. */
const Touch = ({ good, name, lips }: { good: Good; name: string; lips: string }) => {
  const zone = <Zone name={name} at={places[good.name]} size={sizeOf(good.name)} />;
  return good.name === 'teeche' ? <Node name={lips}>{zone}</Node> : zone;
};

const Customer = ({ number, children }: { number: number; children: unknown }) => (
  <Node name={`people${number}`} at={gate} hidden>
    {children}
    {goodsOf(number).flatMap((good) => (good.seen ? <Touch good={good} name={touchNodeOf(good)} lips="lips" /> : []))}
  </Node>
);
const Double = ({ number, children }: { number: number; children: unknown }) => (
  <Node name={`people${number}_1`} at={gate} hidden>
    {children}
    {goodsOf(number).map((good) => (
      <Touch good={good} name={good.seen ? `${good.name}LensNode` : touchNodeOf(good)} lips="lipsInTheGlass" />
    ))}
  </Node>
);

/** Its place on the rack, and the way there from the customer. */
const rackPlace = (good: Good) => {
  const row = goodsOf(good.customer);
  return spot(shop.placeX(row.indexOf(good), row.length), shop.boardY(good.customer) - 38);
};
const wayOf = (good: Good) => rackPlace(good).map((to, i) => to - gate[i] - places[good.name][i]) as Point;

const stage = (isTidy: boolean) => (
  <Level
    name="LevelRaver32_3288"
    place={scenery(shop.shop, 0.75)}
    counter
    front={[
      <Node name="prop" />,
      <Node name="btn" size={[340, 104]} edges={{ bottom: 40 }} at={[-90, 0]}>
        <Choice name="#btn_g" say="ui.LevelRaver33_3304.text1" tone="green" size={[320, 104]} hidden />
      </Node>,
    ]}
  >
    <Node name="scene1" at={[-shift[0], -shift[1]]}>
      <Node name="floor" at={shift}>
        {[44, 466].map((x) => (
          <Node name="pillar" at={spot(x, 1090)} picture={pillar} />
        ))}
        <Node name="alarm" hidden>
          {[44, 466].map((x) => (
            <Node name="lamp" at={spot(x, 600)} picture={flash} components={[breathes(1.3, 0.3)]} />
          ))}
        </Node>

        <Customer number={1}>
          <Node name="huangguaBao" at={[-92, 140]} picture={things.bulge} />
          <Figure name="customer1" rig={people.suspect(student)} animation="idle" />
          <Node name="steam" at={[0, 250]} picture={things.steam} components={[breathes(1.3, 0.8)]} />
          <Worn name="sugar" good="sugar" />
        </Customer>
        <Customer number={2}>
          <Node name="straw" at={[-88, 110]} picture={things.straw} />
          <Figure name="customer2" rig={people.suspect(manInBlue)} animation="idle" />
          <Node name="pinch" at={[106, 136]} picture={things.pinch} components={[rocks(8, 0.12)]} />
          <Worn name="bean1" good="bean" />
        </Customer>
        <Customer number={3}>
          <Node name="spikes" at={[-76, 96]} picture={things.spikes} />
          <Figure name="people3HandUp1" rig={people.suspect(cradling)} animation="idle" />
          <Figure name="people3HandDownAll" rig={people.suspect(lady)} animation="idle" hidden />
          <Node name="baoUp1" at={places.cake} picture={bag} />
          <Node name="baoDown1" at={lowered} picture={bag} hidden />
          <Worn name="cat1" good="cat" />
        </Customer>
        <Customer number={4}>
          <Figure name="customer4" rig={people.suspect(oldMan)} animation="idle" />
          <Worn name="wig" good="wig" />
          <Worn name="teeche" good="teeche" />
          <Node name="people4Mouth" at={places.teeche} picture={things.openWide} components={[rocks(5, 0.08)]} hidden />
        </Customer>

        <Node
          name="rack"
          at={spot(0, 0)}
          picture={{ art: shop.rack([1, 2, 3, 4].map((customer) => goodsOf(customer).length)), density: 1.1 }}
        />
        <Node name="desk" at={spot(0, 0)} picture={{ art: shop.desk, density: 1 }} />
        {goods.map((good) => (
          <Node name={`${good.name}Clue`} at={rackPlace(good)} hidden={!isTidy}>
            <Node
              name="good"
              picture={picture(good.name)}
              {...(isTidy ? { scale: shelved } : { at: wayOf(good).map((by) => -by) as Point })}
            />
          </Node>
        ))}
        <Node name="confetti" hidden>
          {[
            [110, 400],
            [370, 340],
            [620, 320],
          ].map(([x, y]) => (
            <Node name="shower" at={spot(x, y)} picture={confetti} components={[rocks(4, 1)]} />
          ))}
        </Node>
        <Node name="jingcha" at={gate} hidden>
          <Figure name="worriedHead" rig={people.worried} animation="idle" />
          <Node name="soapbox" picture={{ art: shop.soapbox, density: 1.1 }} hidden />
          <Figure name="happyHead" at={[0, shop.soapboxHeight]} rig={people.pleased} animation="idle" hidden />
          <Figure name="noHappyHead" rig={people.cross} animation="idle" hidden />
        </Node>
        <Node name="newStaff" at={spot(375, 1316)} components={[pops()]} hidden>
          {people.newStaff.map((art, i) => (
            <Node
              name={`helper${i}`}
              at={[[-286, -108, 96, 276][i], 0]}
              picture={{ art, density: 1.2 }}
              components={[rocks(2, 0.5 + i / 10)]}
            />
          ))}
        </Node>
      </Node>

      <Mirror at={[273, -295]} radius={112}>
        <Node name="inTheGlass" at={shift}>
          <Node name="screen" picture={{ art: shop.screen, density: 0.28 }} />
          <Double number={1}>
            <Node name="bones1" picture={scan(student)} />
            <Worn name="sugar2" good="sugar" />
            <Inside name="huangguaAll" good="huanggua" />
            <Inside name="baozi" />
          </Double>
          <Double number={2}>
            <Node name="bones2" picture={scan(manInBlue)} />
            <Worn name="bean2" good="bean" />
            <Inside name="meat" />
            <Inside name="pangxie" />
            <Inside name="drink" />
          </Double>
          <Double number={3}>
            <Node name="people3_1HandUp1" picture={scan(cradling)} />
            <Node name="people3_1HandDown" picture={scan(lady)} hidden />
            <Node name="baoUp2" at={places.cake}>
              <Node name="outline" picture={bag} opacity={90} />
              <Node name="cake1" picture={picture('cake')} />
            </Node>
            <Node name="baoDown2" at={lowered} hidden>
              <Node name="outline" picture={bag} opacity={90} />
              <Node name="cake2" picture={picture('cake')} />
            </Node>
            <Worn name="cat2" good="cat" />
            <Inside name="liulian" />
          </Double>
          <Double number={4}>
            <Node name="bones4" picture={scan(oldMan)} />
            <Worn name="wig2" good="wig" />
            <Worn name="teeche2" good="teeche" />
            <Inside name="pao" />
          </Double>
        </Node>
      </Mirror>
    </Node>
    <Speaker
      name="npcSay"
      at={spot(280, 424)}
      figure={['worriedHead', 'happyHead', 'noHappyHead', 'customer1', 'customer2', 'people3HandUp1', 'people3HandDownAll', 'customer4']}
    />
  </Level>
);
const level = stage(false);
export default level;

export const cover = photo(level, { at: spot(332, 760), tall: 640, show: ['people4', 'alarm'], hide: ['perspectiveMirror'] });
export const end = photo(stage(true), {
  at: spot(375, 705),
  tall: 688,
  show: ['jingcha', 'soapbox', 'happyHead', 'newStaff', 'confetti'],
  hide: ['worriedHead', 'perspectiveMirror'],
  moved: { newStaff: [0, 50] },
});
export const answer = photo(stage(true), { at: spot(560, 670), tall: 560, hide: ['perspectiveMirror'] });
