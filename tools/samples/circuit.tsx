import { Node, Sprite, Zone } from 'Script/Game/Level/scene';
import { ink, inked } from 'art';

type Place = readonly [x: number, y: number];

const slab = (width: number, height: number, colour: string) => (
  <rect x={-width / 2} y={-height / 2} width={width} height={height} rx={14} {...inked(colour)} />
);

const Outlet = ({ x }: { x: number }) => (
  <Node
    name="connector"
    at={[x, 0]}
    size={[70, 70]}
    picture={slab(70, 70, '#ffffff')}
    components={[{ type: 'PhysicsBoxCollider', sensor: true }]}
  />
);

const plug = [
  { type: 'RigidBody', fixedRotation: true },
  { type: 'PhysicsCircleCollider', radius: 24, offset: { x: 0, y: -20 } },
];

/** A group with a cable and a plug. A wide one covers the outlet to its right. */
const Device = ({ name, at, wide, children }: { name: string; at: Place; wide?: boolean; children: unknown }) => (
  <Node name={name} at={at}>
    <Node name="line" components={[{ type: 'Graphics', strokeColor: ink, lineCap: 'round' }]} />
    {children}
    <Node name="head" at={[0, -170]} size={[90, 90]} components={plug}>
      <Node name="free" picture={slab(56, 70, '#FF8A3D')} />
      <Node name="close" picture={slab(wide ? 150 : 56, 44, '#FF8A3D')} hidden />
      {wide && (
        <Node name="place">
          <Node name="right" at={[80, 0]} />
        </Node>
      )}
    </Node>
  </Node>
);

const Phone = (props: { name: string; at: Place; wide?: boolean }) => (
  <Device {...props}>
    <Node name="phone">
      <Node name="open" picture={slab(90, 150, '#DDF7FF')}>
        <Sprite name="charge" picture={slab(44, 90, '#5FD068')} fill="vertical" />
      </Node>
      <Node name="dark" picture={slab(90, 150, '#4A4560')} />
    </Node>
  </Device>
);

/** One outlet in the wall, a strip with three, and two phones. */
export const circuit = {
  nodes: [
    <Zone name="mask" size={[700, 1000]} />,
    <Node name="power" at={[-250, -400]}>
      <Outlet x={0} />
    </Node>,
    <Node name="container">
      <Device name="strip" at={[100, -100]}>
        <Node name="socket">
          <Node name="open" picture={slab(340, 110, '#FFE45C')} />
          <Node name="dark" picture={slab(340, 110, '#B9B4C7')} />
        </Node>
        {[-110, 0, 110].map((x) => (
          <Outlet x={x} />
        ))}
      </Device>
      <Phone name="slim" at={[-150, 400]} />
      <Phone name="bulky" at={[150, 400]} wide />
    </Node>,
    <Node name="heads" />,
  ],
};
