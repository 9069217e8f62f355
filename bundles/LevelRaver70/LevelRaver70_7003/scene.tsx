import { Figure, Level, Node, photo, Replies, rocks, Speaker, spot } from 'Script/Game/Level/scene';
import { icon, piece, place, put, shadow } from 'art';
import { type Duellist, doctor, hammer, patient, stars } from './people';

/** From the tip of a bubble down to the floor. */
const tall = 470;

/** Standing, swinging, knocked: the script finds them in this order. */
const poses = (name: string, who: Duellist, towards: number, [raised, striking]: string[]) => [
  <Node name={`${name}Stands`} at={[0, -tall]} picture={shadow(100)}>
    <Figure name={name} rig={who.standing} animation="idle" />
  </Node>,
  <Node name={`${name}Swings`} at={[towards * 40, -tall]} picture={shadow(100) + who.swinging} hidden>
    <Node name={raised} picture={who.raised} />
    <Node name={striking} picture={who.striking} hidden />
  </Node>,
  <Node name={`${name}Knocked`} at={[0, -tall]} picture={shadow(130) + who.knocked} hidden>
    <Node name={`${name}Stars`} at={[0, 310]} picture={stars} components={[rocks(10, 0.2)]} />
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
    <Node name="stool" at={spot(400, 879)} picture={piece('stool', { scale: 0.8 })} />
    <Node name="#529-g-cz" at={spot(318, 872)} picture={put(hammer, { turn: 20, scale: 0.9 })} />
    <Speaker name="answerer" at={spot(180, 894 - tall)} figure="doctor">
      {poses('doctor', doctor, 1, ['#529-r-m-m-hand2-2', '#529-r-m-m-hand2-1'])}
    </Speaker>
    <Speaker name="questioner" at={spot(570, 894 - tall)} figure="patient">
      {poses('patient', patient, -1, ['#529-r-f-m-hand2-1', '#529-r-f-m-hand2-2'])}
    </Speaker>
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(375, 664), tall: 540 });
export const end = photo(level, {
  at: spot(375, 634),
  tall: 660,
  hide: ['doctorStands', 'patientStands', '#529-g-cz', '#529-r-m-m-hand2-2'],
  show: ['doctorSwings', '#529-r-m-m-hand2-1', 'patientKnocked'],
});
