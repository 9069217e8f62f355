import {
  appears,
  breathes,
  DetailCard,
  Figure,
  Item,
  Label,
  Level,
  Node,
  Priced,
  Prices,
  photo,
  rocks,
  Speaker,
  Zone,
  zoomed,
} from 'Script/Game/Level/scene';
import { ink, shadow } from 'art';
import type { ComponentData } from 'jsx';
import * as exes from './exes';
import * as flat from './flat';
import * as people from './people';

const furthest = 0.54;
const far = zoomed(furthest);
const { by, spot } = far;
const picture = (art: string) => far.picture(art, 1.4);

/** How many hide where, in the order of their captions. */
const counts = {
  DeliveryMan: 1,
  Bathroom: 8,
  Cabinet: 36,
  Conditioner: 12,
  Qiang: 20,
  Curtain: 11,
  Wang: 1,
  Floor: 300,
  Desk: 6,
  Album: 45,
  Phone: 77,
  Yoga: 3,
};
type HidingPlace = keyof typeof counts;
const hidingPlaces = Object.keys(counts) as HidingPlace[];
type Pair = readonly [number, number];

interface MenProps {
  of: HidingPlace;
  art: exes.Men;
  at?: Pair;
  touch?: Pair;
  hidden?: boolean;
  card?: boolean;
  hides?: string;
  components?: ComponentData[];
}

/** As they are caught, and as they stay once they are counted. */
const Men = ({ of, art, at, touch, ...props }: MenProps) => (
  <>
    <Priced
      name={`answer${of}`}
      at={at}
      touch={touch && by(touch)}
      picture={{ ...picture(art(false)), name: `answer${of}` }}
      say={`level2002.answerText${hidingPlaces.indexOf(of) + 1}`}
      price={counts[of]}
      line={`level2002.added${of}`}
      speaker="womanSay"
      {...props}
    />
    <Node name={`counted${of}`} at={at} picture={picture(art(true))} components={[rocks(1.5, 0.5)]} hidden />
  </>
);

/** Where each group holds up its number in the queue. */
const tickets: Record<HidingPlace, Pair> = {
  DeliveryMan: [72, 512],
  Bathroom: [126, 690],
  Cabinet: [650, 962],
  Conditioner: [690, 368],
  Qiang: [664, 646],
  Curtain: [534, 668],
  Wang: [276, 690],
  Floor: [250, 1072],
  Desk: [124, 978],
  Album: [66, 856],
  Phone: [176, 856],
  Yoga: [290, 392],
};
const ticket = { ...far.picture(people.ticket, 2.6), name: 'ticket' };
const Ticket = (of: HidingPlace) => (
  <Node name={`ticket${of}`} at={spot(...tickets[of])} turn={6} picture={ticket} {...appears}>
    <Label name={`number${of}`} text="0" fontSize={46} colour={ink} bold />
  </Node>
);

const man = (colour: string) => <path d="M-17 19Q-17 2 0 2T17 19ZM0 -20A10 10 0 0 0 0 0A10 10 0 0 0 0 -20Z" fill={colour} />;
const front = [
  <Prices count={12} mark={man} goal="/520" />,
  <DetailCard of="answerAlbum" turn={3} picture={{ art: exes.albumCard, density: 0.9 }} />,
  <DetailCard of="answerPhone" turn={-3} picture={{ art: exes.phoneCard, density: 0.9 }} />,
];

const risen = [23.2, -52.202] as const;
const inTheHatch = by([26, 104]);
const courier = [inTheHatch[0] - risen[0], inTheHatch[1] - risen[1]] as const;

const level = (
  <Level name="LevelRaver20_2002" {...far.level} place={far.place(flat.corner, 0.8)} front={front}>
    <Node name="scene1">
      <Node name="shoes" at={spot(375, 1170)} picture={far.picture(flat.shoes, 0.8)} />
      <Node name="silks" at={spot(262, 312)} picture={far.picture(exes.silks, 1)} />

      <Node name="bathroom" at={spot(126, 560)} size={by([200, 330])}>
        <Node name="outside" picture={far.picture(flat.bathroomSky, 1)} />
        <Node name="deliveryMan" at={[risen[0], risen[1] - 140]}>
          <Node name="deliveryManPeople" at={courier} picture={{ ...picture(exes.courier(false)), name: 'answerDeliveryMan' }} />
          <Men of="DeliveryMan" at={courier} art={exes.courier} touch={[110, 100]} hides="deliveryManPeople" hidden />
        </Node>
        <Node name="wall" picture={picture(flat.bathroomWall)} />
        <Node name="knuckles" picture={picture(flat.knuckles)} />
        <Men of="Bathroom" at={by([0, -52])} art={exes.divers} {...appears} />
        <Node name="tub" picture={picture(flat.tub)} />
        <Zone name="showDeliverTrigger" at={inTheHatch} size={by([116, 110])} hidden />
        <Node name="#bathroomDoor" picture={picture(flat.bathroomDoor)} />
      </Node>
      <Men of="Yoga" at={spot(262, 312)} art={exes.yogis} touch={[380, 150]} components={[rocks(1.2, 0.9)]} />

      <Node name="conditioner" at={spot(606, 300)} picture={picture(flat.conditioner)}>
        <Men of="Conditioner" art={exes.blowers} {...appears} />
        <Node name="#door2" picture={picture(flat.conditionerLid)} />
      </Node>
      <Node name="window" at={spot(664, 538)} picture={far.picture(flat.sky, 0.6)}>
        <Node name="qiangPeople" picture={{ ...picture(exes.onlookers(false)), name: 'answerQiang' }} />
        <Men of="Qiang" art={exes.onlookers} hides="qiangPeople" hidden />
        <Node name="fog" picture={far.picture(flat.fog, 1)}>
          <Zone name="windowConnector" size={by([150, 210])} />
        </Node>
        <Node name="frame" picture={picture(flat.windowFrame)} />
      </Node>
      <Node name="curtain" at={spot(602, 532)} picture={far.picture(flat.rail, 1.2)}>
        <Men of="Curtain" at={by([-58, -30])} art={exes.team} {...appears} />
        <Node name="#curtain2" picture={picture(flat.curtain)} />
      </Node>

      <Men of="Wang" at={spot(280, 770)} art={exes.lampMan} />
      <Node name="cabinet" at={spot(650, 854)} picture={picture(flat.wardrobe)}>
        <Men of="Cabinet" art={exes.lodgers} {...appears} />
        <Node name="#door" picture={picture(flat.wardrobeDoors)} components={[breathes(1.02, 0.7)]} />
      </Node>
      <Node name="her" at={spot(402, 836)} picture={far.picture(shadow(80), 0.6)}>
        <Figure name="woman" rig={people.woman} scale={1 / furthest} animation="idle" />
      </Node>
      <Node name="him" at={spot(504, 1010)} picture={far.picture(shadow(66), 0.6)}>
        <Figure name="suitor" rig={people.suitor} scale={1 / furthest} animation="idle" />
      </Node>

      <Node name="desk" at={spot(126, 916)} picture={picture(flat.desk)}>
        <Men of="Desk" art={exes.clerks} {...appears} />
        <Node name="#surface2" picture={picture(flat.deskFront)} />
      </Node>
      <Men of="Album" at={spot(72, 806)} art={exes.album} touch={[100, 96]} card />
      <Men of="Phone" at={spot(178, 804)} art={exes.phone} touch={[100, 96]} card components={[rocks(4, 0.12)]} />
      <Node name="floor" at={spot(340, 1040)} picture={picture(flat.hole)}>
        <Men of="Floor" art={exes.cellar} {...appears} />
        <Node name="rim" picture={picture(flat.rim)} />
        <Node name="#surface" picture={picture(flat.boards)} components={[breathes(1.1, 0.6)]} />
      </Node>
      <Zone name="floorConnector" at={spot(340, 1040)} size={by([290, 116])} />
      <Zone name="deskConnector" at={spot(126, 912)} size={by([224, 136])} />
      {hidingPlaces.map(Ticket)}

      {/* The tools' places are counted from these two. */}
      <Node name="belowWindow" at={spot(760, 700)}>
        <Item name="#duster" at={by([-118, -352])} picture={picture(flat.duster)} />
      </Node>
      <Node name="besideDesk" at={spot(358, 770)}>
        <Item name="#hammer" at={by([-258, -276])} picture={picture(flat.hammer)} />
      </Node>

      <Node name="party" hidden>
        <Node name="backRow" at={spot(375, 1040)} picture={far.picture(exes.row(49, 0.36, 92), 0.9)} />
        <Node name="frontRow" at={spot(350, 1160)} picture={far.picture(exes.row(59, 0.44, 116), 0.9)} />
        <Node name="streamers" at={spot(0, 230)} picture={far.picture(exes.streamers, 0.8)} />
        <Node name="newcomer" at={spot(590, 760)} turn={-18} picture={picture(people.newcomer)} />
      </Node>
      <Speaker name="womanSay" at={spot(402, 616)} figure="woman" widest={400} leans="left" hangs />
      <Speaker name="hostessSay" at={spot(390, 400)} widest={400} />
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 690), tall: 1060 });
export const end = photo(level, {
  at: spot(375, 730),
  tall: 1270,
  hide: ['him', '#hammer', '#duster', '#curtain2', '#surface', '#surface2', '#door', '#bathroomDoor', 'fog', 'answerWang'],
  show: ['party', ...hidingPlaces.filter((of) => of !== 'DeliveryMan').map((of) => `counted${of}`)],
  plays: { woman: 'hostess' },
});
