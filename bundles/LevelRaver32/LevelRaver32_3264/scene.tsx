import { drawn, Figure, Item, Level, Node, photo, pops, rocks, Strip, StripItem, Subtitle, spot, Zone } from 'Script/Game/Level/scene';
import { colours, effect, put, shadow } from 'art';
import { family, warmedUp } from './family';
import { cape, cone, hangingCape } from './luggage';
import { centred, middleOf, type Rider, shadowOf, sizeOf } from './rider';
import * as road from './road';

/** The motorbike rears up around the foot of its back wheel; on it places count from there. */
const pivot = [196, 1090] as const;
const onBike = (x: number, y: number) => [x - pivot[0], pivot[1] - y] as const;
const seatOf = (rider: Rider) => onBike(...middleOf(rider));

const [chilly, puppy] = [family[11], family[16]];
const wheel = { art: road.wheel, name: 'wheel' };
const streaks = { art: road.streaks, name: 'streaks' };
const capeAtRest = { art: hangingCape, name: 'capeAtRest' };

/** Small on the strip, but with the pixels for its full size in the hand. */
const passenger = (rider: Rider, i: number) => {
  const scale = 94 / Math.max(...sizeOf(rider));
  return (
    <StripItem
      pair={i + 1}
      say={`level3264.addedRider${i + 1}`}
      picture={{ art: put(centred(rider), { scale }), density: 1.1 / scale }}
      mate={{ soundName: rider.line ?? '' }}
    />
  );
};

const stage = (
  <>
    <Node name="shade" at={spot(385, 1088)} picture={shadow(320)} />
    <Node name="speed" hidden>
      <Node name="wind">
        {[spot(-30, 250), spot(420, 470), spot(-60, 680), spot(-20, 1060), spot(560, 1110)].map((at) => (
          <Node name="streaks" at={at} picture={streaks} />
        ))}
      </Node>
      <Node name="exhaust" at={spot(50, 1070)} picture={effect('dust', { scale: 0.6 })} components={[pops(), rocks(6, 0.1)]} />
    </Node>
    <Node name="bike" at={spot(...pivot)}>
      <Node name="backWheel" at={onBike(196, 1014)} picture={wheel} />
      <Node name="frontWheel" at={onBike(586, 1014)} picture={wheel} />
      <Node name="load">
        <Node name="rigging" at={onBike(0, 0)} picture={{ art: road.rigging, density: 1.2 }} />
        <Node name="motorbike" at={onBike(0, 0)} picture={road.motorbike} />
        <Figure name="headlamp" at={onBike(546, 786)} rig={road.face} animation="worries" />
        {family.map((rider, i) => (
          <Node name={`shadow${i + 1}`} at={seatOf(rider)} picture={{ art: shadowOf(centred(rider)), density: 1 }} opacity={205} />
        ))}
        <Node name="capeShadow" at={onBike(190, 280)} picture={shadowOf(cape)} hidden />
        <Node name="coneShadow" at={onBike(66, 756)} picture={shadowOf(cone)} hidden />
        <Node name="pf2" at={onBike(190, 280)} picture={cape} components={[pops(), rocks(6, 0.2)]} hidden />
        {family.map((rider, i) => (
          <Node name={`img${i + 1}`} at={seatOf(rider)} turn={rider === puppy ? 180 : 0} components={[pops()]} hidden>
            <Node
              name="rider"
              picture={centred(rider)}
              components={[rider === chilly || rider === puppy ? rocks(3, 0.08) : rocks(1.2, 0.7 + (i % 5) / 8)]}
            />
          </Node>
        ))}
        <Node name="img12-2" at={seatOf(chilly)} picture={centred(chilly, warmedUp)} components={[pops()]} hidden />
        <Node name="basket" at={onBike(0, 0)} picture={road.basket} />
        <Node name="pf" at={onBike(166, 456)} picture={capeAtRest} components={[pops(), rocks(8, 0.5)]} hidden />
      </Node>
    </Node>
    <Node name="overtaker" at={spot(120, 1224)} hidden>
      <Node name="turtle" picture={road.turtleTaxi} components={[pops(), rocks(4, 0.15)]} />
    </Node>
    <Item name="pifengDrag" at={spot(166, 456)} picture={capeAtRest} touch={[110, 120]} opacity={0} hidden />
    <Item name="tongDrag" at={spot(680, 1070)} picture={cone} touch={[100, 100]} />
  </>
);

const around = (rider: Rider, more = 50) => {
  const [width, height] = sizeOf(rider);
  return { at: spot(...middleOf(rider)), size: [width + more, height + more] as const };
};

const front = (
  <>
    <Strip>{family.map(passenger)}</Strip>
    <Subtitle anchor={[0.5, 0]} edges={{ bottom: 204 }} />
  </>
);

const level = (
  <Level name="LevelRaver32_3264" place={road.fields} counter="heart" front={front}>
    {stage}
    <Node name="connectorContainer">
      {family.map((rider, i) => (
        <Zone name={`1_${i + 1}Connector`} {...around(rider)} />
      ))}
    </Node>
    <Zone name="img10Connector" at={spot(160, 296)} size={[300, 170]} hidden />
    <Zone name="img12Connector" at={spot(70, 850)} size={[160, 310]} hidden />
    <Zone name="img17ClickNode" {...around(puppy, 20)} hidden />
  </Level>
);
export default level;

const seated = (riders: number[]) => ({ show: riders.map((k) => `img${k}`), hide: riders.map((k) => `shadow${k}`) });
export const cover = photo(level, { at: spot(375, 866), tall: 480, ...seated([1, 2, 3, 4, 5, 6, 8, 9, 12, 14, 15, 16]) });

const everybody = seated(family.map((_, i) => i + 1));
/** The whole tower is higher than a photo: the fields are enlarged to fill the sides. */
const whole = (art: string, middle = 650) => ({
  art: put(road.fields, { x: -150, y: -480, scale: 1.4 }) + put(art, { x: 375, y: 667 }),
  cut: [375, middle, 930],
});
const complete = {
  show: [...everybody.show.filter((name) => name !== 'img12'), 'img12-2', 'pf2'],
  hide: [...everybody.hide, 'tongDrag'],
  turned: { img17: 180 },
};
export const end = whole(
  drawn(stage, {
    ...complete,
    show: [...complete.show, 'speed', 'overtaker'],
    turned: { img17: 180, bike: 3 },
    moved: { bike: [30, 0], overtaker: [790, 124] },
    plays: { headlamp: 'purrs' },
  }),
  585,
);

const mark = (x: number, y: number) => <circle cx={x} cy={y} r="74" fill="none" stroke={colours.red} stroke-width="10" />;
/** Everybody in their place, and rings around the three things that are left to do. */
export const answer = whole(drawn(stage, complete) + put(mark(90, 262) + mark(66, 764) + mark(526, 304), { x: -375, y: -667 }));
