import { Node } from 'Script/Game/Level/scene';
import { inked, stroke, thing } from 'art';

type Place = readonly [x: number, y: number];

const disc = (radius: number, colour: string) => <circle r={radius} {...inked(colour)} />;
const round = (radius: number) => ({ type: 'PhysicsCircleCollider', radius, density: 4 });
const hinged = { type: 'RevoluteJoint' };
const afloat = { type: 'RigidBody', gravityScale: 0, linearDamping: 7, angularDamping: 5 };
const handle = [afloat, round(30), hinged, { type: 'MouseJoint' }];

const Hook = ({ at, components }: { at: Place; components: typeof handle }) => (
  <Node name="hook" at={at} size={[90, 90]} components={components}>
    <Node name="g2" picture={stroke('M0 -20V8A18 18 0 1 1 -26 26', 12, '#8A93A6')} />
    <Node name="anotherHook" at={[0, -40]} picture={<circle r={22} fill="none" stroke="#8A93A6" stroke-width={12} />} hidden />
  </Node>
);

const Path = ({ through }: { through: Place[] }) => (
  <Node name="path">
    {through.map((at) => (
      <Node name="point" at={at} />
    ))}
  </Node>
);

/** One rope hangs from the stone and ends in a hook; the other has a hook for that, and a ball for the wheel. */
export const rope = {
  nodes: [
    <Node name="wukong" at={[0, -440]}>
      <Node name="fall" scale={[1, 0.4]} picture={disc(50, '#E58A3C')} />
      <Node name="save" picture={thing('star')} hidden />
    </Node>,
    <Node name="floor" at={[0, -430]} size={[700, 20]} components={[{ type: 'PhysicsBoxCollider' }]} />,
    <Node name="wheelRoot">
      <Node name="wheel" at={[0, 330]} components={[{ type: 'RigidBody', kind: 'kinematic' }]}>
        <Node name="rim" picture={disc(70, '#B8763C')} components={[round(70)]}>
          <Node name="knot" at={[0, -82]} picture={disc(18, '#E5484D')} hidden />
          <Node name="pos" at={[0, -82]} />
        </Node>
      </Node>
    </Node>,
    <Node name="graphicsRoot">
      {[0, 1].map(() => (
        <Node name="rope" components={[{ type: 'Graphics', strokeColor: '#E0B070' }]} />
      ))}
    </Node>,
    <Node name="pointRoot">
      <Path
        through={[
          [-320, -200],
          [-300, -340],
          [-200, -260],
          [-120, -380],
        ]}
      />
      <Path through={[[130, 190]]} />
    </Node>,
    <Node name="ropeRoot" />,
    <Node name="thornRoot">
      <Node
        name="stone"
        at={[0, -360]}
        picture={disc(60, '#9AA0AE')}
        components={[{ type: 'RigidBody', kind: 'static' }, { ...round(60), density: 1 }, hinged]}
      />
      <Hook at={[0, 0]} components={[afloat, round(30), hinged]} />
    </Node>,
    <Node name="touchRoot">
      <Hook at={[-240, -120]} components={handle} />
      <Node name="ball" at={[270, 200]} size={[90, 90]} components={handle}>
        <Node name="picture" picture={disc(30, '#E5484D')} />
      </Node>
    </Node>,
  ],
};
