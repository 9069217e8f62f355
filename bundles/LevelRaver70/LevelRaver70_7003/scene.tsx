import { breathes, faceIn, Head, Level, Node, photo, Replies, rocks, Speaker, spot } from 'Script/Game/Level/scene';
import { icon, piece, place, put, shadow } from 'art';
import { complaints } from './complaints';
import { type Duellist, doctor, doctorsBody, hammer, patient, plaster, stars } from './people';
import * as queue from './queue';

/** From the tip of a bubble down to the floor. */
const tall = 552;
const floor = 890;
const bench = spot(0, 1170);

/** Where the plasters go, around the face. */
const wounds = [
  [-56, 62],
  [54, 54],
  [-72, -36],
  [72, -32],
  [4, 88],
  [0, 146],
  [-40, -80],
  [42, -78],
] as const;
const Plasters = ({ name, face: [, y] }: { name: string; face: readonly [number, number] }) => (
  <Node name={`${name}Plasters`} at={[0, -y]}>
    {wounds.slice(0, name.startsWith('doctor') ? 3 : 8).map((at, i) => (
      <Node name={`${name}Plaster${i}`} at={at} turn={i * 22} picture={plaster} hidden />
    ))}
  </Node>
);

/** Swinging and knocked; the script finds them behind the standing pose. */
const blows = (name: string, who: Duellist, towards: number, [raised, striking]: string[]) => [
  <Node name={`${name}Swings`} at={[towards * 40, -tall]} picture={shadow(110) + who.swinging} hidden>
    <Node name={raised} picture={{ art: who.raised, density: 1.2 }} />
    <Node name={striking} picture={{ art: who.striking, density: 1.2 }} hidden />
    <Plasters name={`${name}Swings`} face={who.parts.at('face')} />
  </Node>,
  <Node name={`${name}Knocked`} at={[0, -tall]} picture={shadow(150) + who.knocked} hidden>
    <Plasters name={`${name}Knocked`} face={who.faceOnFloor} />
    <Node name={`${name}Stars`} at={[0, 370]} picture={stars} components={[rocks(10, 0.2)]} />
  </Node>,
];

const heart = icon('heart');
const hearts = (
  <Node name="hpNode" size={[270, 84]} edges={{ left: 22, top: 118 }}>
    {[0, 1, 2].map((i) => (
      <Node name={`hp_${i}`} at={[(i - 1) * 90, 0]}>
        <Node name="empty" picture={{ art: heart, name: 'heart' }} opacity={60} />
        <Node name="full" picture={{ art: heart, name: 'heart' }} />
      </Node>
    ))}
  </Node>
);

const level = (
  <Level name="LevelRaver70_7003" place={place('hospital-room', { wall: '#FFD9BE' })} clock={false} front={[hearts, <Replies />]}>
    <Node name="stool" at={spot(388, floor - 10)} picture={piece('stool', { scale: 0.8 })} />
    <Node name="#529-g-cz" at={spot(322, floor - 18)} picture={put(hammer, { turn: 20, scale: 0.9 })} />
    <Speaker name="answerer" at={spot(182, floor - tall)} zIndex={0} figure={faceIn('doctor')}>
      <Node name="doctorStands" at={[0, -tall]} picture={shadow(110)}>
        <Node name="doctorBreathes" components={[breathes(1.012)]}>
          <Node name="doctorsBody" picture={doctorsBody} />
          <Head name="doctor" of={doctor.parts} look={{ turn: 0.4 }} />
          <Plasters name="doctor" face={doctor.parts.at('face')} />
        </Node>
      </Node>
      {blows('doctor', doctor, 1, ['#529-r-m-m-hand2-2', '#529-r-m-m-hand2-1'])}
    </Speaker>
    <Speaker name="questioner" at={spot(566, floor - tall)} zIndex={0} figure={faceIn('patient')}>
      <Node name="patientStands" at={[0, -tall]} picture={shadow(110)}>
        <Node name="patientBreathes" components={[breathes(1.012, 1.4)]}>
          {complaints.map(({ body }, i) => (
            <Node name={`complaint_${i}`} picture={{ art: body, density: 1.2 }} hidden={i > 0} />
          ))}
          <Head name="patient" of={patient.parts} look={{ turn: -0.4, brows: 'sad', mouth: 'frown' }} />
          <Head name="dazed" of={patient.parts} look={{ face: 'dizzy', extra: 'none' }} hidden />
          <Plasters name="patient" face={patient.parts.at('face')} />
          {complaints.map(({ before }, i) => (
            <Node name={`cause_${i}`} picture={{ art: before, density: 1.2 }} hidden={i > 0} />
          ))}
        </Node>
      </Node>
      {blows('patient', patient, -1, ['#529-r-f-m-hand2-1', '#529-r-f-m-hand2-2'])}
    </Speaker>

    <Node name="bench" at={bench} zIndex={20}>
      <Node name="queue">
        <Node name="waiting" picture={{ art: queue.waiting, density: 0.9 }} />
        <Node name="wincing" picture={{ art: queue.wincing, density: 0.9 }} components={[rocks(0.4, 0.06)]} hidden />
        <Node name="cured" picture={{ art: queue.cured, density: 0.9 }} hidden />
      </Node>
    </Node>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 664), tall: 640, hide: ['queue'] });
export const end = photo(level, {
  at: spot(375, 626),
  tall: 690,
  hide: ['doctorStands', 'patientStands', '#529-g-cz', '#529-r-m-m-hand2-2', 'waiting'],
  show: ['doctorSwings', '#529-r-m-m-hand2-1', 'patientKnocked', 'cured'],
  moved: { queue: [49, 193] },
  scaled: { queue: [0.87, 0.87] },
});
