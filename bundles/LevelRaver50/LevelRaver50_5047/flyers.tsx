/** Each way off the plane, with a seat for whoever takes it. */
import { breathes, Figure, Node, rocks } from 'Script/Game/Level/scene';
import { bold } from 'art';
import type { NodeProps } from 'engine/scene';
import type { NodeData } from 'jsx';
import type { FlightName } from './flights';
import { waitress } from './people';
import { wing } from './plane';
import * as things from './things';

interface Gear {
  behind?: NodeData | NodeData[];
  seat?: readonly [x: number, y: number];
}

const herWing = { art: things.herWing, name: 'herWing' };

const gear: Record<FlightName, Gear> = {
  sp_pack: { behind: <Node name="canopy" picture={things.parachute} /> },
  sp_silk: { behind: <Node name="billow" picture={things.billowingTights} components={[breathes(1.04, 0.4)]} /> },
  sp_chair: { behind: <Node name="rocketSeat" picture={things.rocketSeat} />, seat: [0, -20] },
  sp_bird: { behind: <Figure name="carrier" at={[0, 276]} rig={things.parrot(1.2, true)} animation="fly" /> },
  sp_wing: { behind: <Node name="surfboard" at={[14, -10]} picture={bold(wing, { turn: 8 })} /> },
  sp_sword: { behind: <Node name="blade" picture={things.swordRide} /> },
  sp_extinguisher: {
    behind: [
      <Node name="foam" at={[-70, 10]} picture={things.foam} components={[rocks(8, 0.08)]} />,
      <Node name="bottle" at={[0, -16]} picture={things.extinguisherRide} />,
    ],
    seat: [16, -26],
  },
  sp_stewardess: {
    behind: [
      <Node name="leftWing" at={[-60, 160]} picture={herWing} components={[rocks(16, 0.15)]} />,
      <Node name="rightWing" at={[-20, 160]} picture={herWing} flip components={[rocks(-16, 0.15)]} />,
      <Figure name="sp_stewardess1" at={[-40, 0]} rig={waitress} animation="idle" skin="striped" />,
      <Node name="herLegs" at={[-40, 56]} />,
      <Node name="tray" at={[100, 230]} picture={things.tray} />,
    ],
    seat: [100, 222],
  },
};

type FlyerProps = Pick<NodeProps, 'at' | 'scale' | 'hidden' | 'children'> & { name: FlightName };

export const Flyer = ({ name, children, ...props }: FlyerProps) => (
  <Node name={name} {...props}>
    <Node name="draught" components={[rocks(3, 0.7 + (name.length % 4) / 10)]}>
      {gear[name].behind}
      <Node name={`${name}Seat`} at={gear[name].seat}>
        {children}
      </Node>
    </Node>
  </Node>
);
