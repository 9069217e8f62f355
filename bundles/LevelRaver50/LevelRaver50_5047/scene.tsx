import { Figure, Item, Level, Node, photo, pops, Reach, rocks, Speaker, Subtitle, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { type FlightName, flights, step } from './flights';
import { Flyer } from './flyers';
import { captain, passengers, stewardess } from './people';
import * as plane from './plane';
import * as things from './things';

/** Where the head of the queue stands. */
const head = spot(395, 770);
const girl = spot(520, 820);
/** What stands in the hold tips with the plane. */
const tipped = -21.8;
const flightNames = Object.keys(flights) as FlightName[];
const startOf: Partial<Record<FlightName, readonly [number, number]>> = { sp_chair: spot(625, 940), sp_stewardess: spot(560, 820) };

const rain = { art: plane.rain, name: 'rain', density: 1 };
const scud = { art: plane.scud, name: 'scud', density: 0.4 };
const coil = { art: things.coil, name: 'coil' };

const level = (
  <Level
    name="LevelRaver50_5047"
    place={scenery(plane.storm, 0.8)}
    counter
    // Close below the counter it leaves the fly-past's heads free.
    front={[<Subtitle edges={{ top: 204 }} />, <Node name="maskNode" size={[750, 1334]} edges="fill" blocks hidden />]}
  >
    <Node name="fairWeather" at={spot(0, 0)} picture={scenery(plane.fairWeather, 0.7)} opacity={0} />
    <Node name="lightning" at={spot(670, 380)} picture={{ art: plane.lightning, density: 0.8 }} opacity={0} />
    <Node name="cloud">
      {[-750, 0, 750, 1500].map((x) => (
        <Node name="scud" at={spot(x, 0)} picture={scud} />
      ))}
    </Node>
    <Node name="captain" at={spot(580, 1262)} picture={captain} components={[rocks(6, 0.9)]} />
    <Node name="rain1">
      {Array.from({ length: 35 }, (_, i) => (
        <Node name="drops" at={spot((i % 5) * 300 - 200, Math.floor(i / 5) * 300 - 500)} picture={rain} />
      ))}
    </Node>

    <Node name="gameBody" components={[{ type: 'ToolShake', rad1: 1.2, rad2: -1.2, duration: 0.08 }]}>
      <Node name="hull" at={spot(0, 0)} picture={{ art: plane.plane, density: 1.2, seen: [-330, -60, 1120, 1160] }} />
      <Node name="farEngine" at={spot(385, 305)}>
        <Node name="blaze" picture={plane.blaze} components={[rocks(5, 0.09)]} />
        <Node name="engine" picture={plane.engine} />
      </Node>
      <Item name="pack" at={spot(160, 286)} size={[120, 130]}>
        <Node name="flutter" picture={things.pack} components={[rocks(7, 0.25)]} />
      </Item>
      <Item name="wing" at={spot(285, 1012)} picture={plane.wing} />

      <Node name="luggage" at={spot(84, 826)} turn={tipped}>
        <Node name="#m-xinglixiang" picture={things.trunkBase} />
        <Node name="#m-xinglixiang2" picture={things.trunkLid} />
        <Node name="#m-xinglixiang3" picture={things.openTrunk} hidden />
      </Node>
      <Zone name="trunk" at={spot(104, 775)} size={[140, 120]} />
      <Item name="sword" at={spot(116, 748)} turn={8} picture={things.sword} touch={[150, 100]} components={[pops()]} hidden />

      <Node name="cage" at={spot(222, 880)} turn={tipped} picture={things.cageFloor} />
      <Reach name="m-niao" at={spot(226, 868)} touch={[100, 130]} touchAt={[20, 60]}>
        <Node name="perch" turn={tipped}>
          <Figure name="sulkingParrot" rig={things.parrot(0.92, false)} animation="idle" />
          <Node name="bars" at={[0, -12]} picture={things.bars} />
        </Node>
        <Node name="hunger" at={[104, 84]} picture={things.hunger} />
      </Reach>
      <Node name="emptyBowl" at={spot(232, 862)} turn={tipped} picture={things.emptyBowl} hidden />
      <Item name="bird" at={spot(246, 852)} size={[120, 140]} anchor={[0.5, 0.1]} hidden>
        <Figure name="fedParrot" rig={things.parrot(0.92, true)} animation="fly" />
      </Item>
      <Item name="extinguisher" at={spot(366, 874)} turn={tipped} picture={things.extinguisher} touch={[96, 130]} />
      <Node name="trolley" at={spot(462, 978)} turn={tipped} picture={things.trolley} />
      <Item name="rice" at={spot(495, 892)} turn={tipped} picture={things.rice} touch={[100, 100]} />

      <Node name="spring" at={spot(600, 1008)} turn={tipped} scale={[1, 2.2]} picture={coil} components={[pops()]} hidden />
      <Node name="#yz" at={spot(600, 1008)} turn={tipped} picture={coil}>
        <Node name="seat" at={[0, 44]} picture={things.seat} />
      </Node>

      <Reach name="girlNode" at={girl} touch={[130, 340]} touchAt={[0, 170]}>
        <Figure name="r-konjie" rig={stewardess} animation="idle" skin="striped" />
      </Reach>
      <Node name="waitTeam" at={head}>
        {passengers
          .map((rig, i) => (
            <Item name={`man${i + 1}`} at={[-i * step.x, -i * step.y]} size={[110, 270]} anchor={[0.5, -0.04]}>
              <Figure name={`passenger${i + 1}`} rig={rig} animation="idle" />
            </Item>
          ))
          .reverse()}
      </Node>
      <Node name="maskScope" at={spot(150, 540)} size={[640, 270]} turn={tipped} hidden />
      <Item name="silk" at={spot(520, 770)} size={[110, 120]} opacity={0}>
        <Node name="#r-siwa" picture={things.tights} />
      </Item>

      <Zone name="waitTeamScope" at={spot(370, 625)} size={[190, 330]} />
      <Zone name="stewardessScope" at={spot(535, 660)} size={[150, 340]} />
      <Zone name="chairScope" at={spot(650, 910)} size={[170, 230]} />
      <Zone name="birdScope" at={spot(255, 815)} size={[170, 170]} />
      <Node name="sp_boom" at={spot(440, 760)} scale={1.7} picture={{ art: plane.boom, density: 1.2 }} components={[pops()]} hidden />
    </Node>

    {flightNames.map((name) => (
      <Flyer name={name} at={startOf[name] ?? head} hidden />
    ))}

    <Speaker name="girlSay" at={spot(560, 500)} figure={['r-konjie', 'sp_stewardess1']} leans="right" widest={380} />
    <Speaker name="manSay" />
    <Speaker name="chairSay" leans="left" />
    <Speaker name="birdSay" leans="left" />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 690), tall: 688 });

/** They close ranks for the picture. */
const posed: Record<FlightName, readonly [number, number]> = {
  sp_pack: spot(-10, 780),
  sp_chair: spot(215, 660),
  sp_bird: spot(440, 760),
  sp_silk: spot(770, 780),
  sp_stewardess: spot(520, 1075),
  sp_extinguisher: spot(50, 1020),
  sp_wing: spot(290, 990),
  sp_sword: spot(790, 1020),
};
const flyPast = (
  <Node name="bg">
    <Node name="sky" at={spot(0, 0)} picture={plane.fairWeather} />
    {flightNames.map((name, i) => (
      <Flyer name={name} at={posed[name]} scale={0.8}>
        <Figure name="rider" rig={passengers[i]} animation={flights[name].rides} />
      </Flyer>
    ))}
  </Node>
);
export const end = photo(flyPast, { at: spot(375, 745), tall: 688 });
