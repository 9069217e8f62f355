import { Figure, Item, Layout, Level, Node, photo, pops, rocks, Speaker, spot, Zone } from 'Script/Game/Level/scene';
import { bicycle, bicycleShadow } from './bicycle';
import * as girl from './girl';
import * as neighbours from './neighbours';
import { lengths } from './rope';
import * as street from './street';
import * as things from './things';

const corner = spot(0, 0);
/** Her hand on the belt. */
const hand = spot(350, 276);
const nextDoor = spot(626, 362);

// Pictures that several nodes show.
const tap = { art: things.tap, name: 'tap' };

/** The stage moves a little to the left when he looks out, and shows more of the right side. */
const lookingOut = 80;
const backdrop = { art: street.street, seen: [-175, -200, 1100 + lookingOut, 1734] as const };

const level = (
  <Level name="LevelRaver40_4051" place={backdrop} size={[1100, 1334]}>
    <Node name="smoke" at={corner} picture={{ art: street.smoke, density: 0.6 }} />
    <Figure name="fire" at={spot(350, 362)} rig={street.fire} animation="animation" />
    <Figure name="airConditioner" at={spot(108, 420)} rig={street.airConditioner} animation="animation" />
    <Figure name="cat" at={spot(106, 368)} rig={neighbours.cat} animation="animation" />
    <Figure name="sausage" at={spot(132, 344)} rig={neighbours.sausage} animation="animation" />
    <Figure name="peeper" at={spot(350, 916)} rig={street.peeper} animation="animation" />

    <Node name="bathroom" at={nextDoor} picture={neighbours.bathroom}>
      <Figure name="bather" at={[0, -150]} rig={neighbours.bather} animation="animation" />
      <Figure name="startledBather" at={[0, -152]} rig={neighbours.startledBather} animation="animation" hidden />
      <Node name="tub" picture={neighbours.tub} />
      <Node name="duck" at={[44, -70]} picture={neighbours.duck} components={[rocks(5, 0.8)]} />
    </Node>
    <Node name="flowerBox" at={spot(122, 624)} picture={street.flowerBox} />
    <Node name="bee" at={spot(146, 754)} picture={street.sadBee} components={[pops()]} hidden />
    <Node name="clothesLine" at={spot(612, 574)} picture={street.clothesLine}>
      <Node name="underpants" at={[0, -44]} picture={street.underpants} components={[rocks(4, 1.1)]} />
    </Node>
    <Node name="nail" at={spot(600, 800)} picture={street.nail} />
    <Node name="bucket" at={spot(174, 1040)} picture={street.bucket} />
    <Node name="jet" at={spot(132, 876)} picture={things.jet} hidden />
    <Node name="#slt2" at={spot(132, 876)} picture={tap} />

    <Item name="waterPipes" at={spot(146, 446)} picture={things.waterPipe} />
    <Item name="curtain" at={nextDoor} picture={things.curtain} />
    <Item name="flower" at={spot(122, 634)} picture={things.jasmine} />
    <Item name="sheet" at={spot(612, 570)} picture={things.sheet} />
    <Item name="wire" at={spot(600, 826)} picture={things.wire} />
    <Item name="faucet" at={spot(132, 876)} touch={[136, 100]} picture={tap} opacity={0} />

    <Node name="car" at={spot(200, 1160)} size={[330, 210]}>
      <Node name="carShadow" at={[0, -102]} picture={bicycleShadow} />
      <Figure name="carSpine" at={[0, -102]} rig={bicycle} />
    </Node>
    <Item name="stone" at={spot(436, 1214)} picture={things.stone} />

    <Node name="belt" at={hand} picture={girl.belt} />
    {/* Whatever is tied on hangs below what is there. */}
    <Layout name="escapeRope" at={spot(350, 264)} size={[10, 10]} anchor={[0.5, 1]} direction="column" gap={-22}>
      {lengths.map((art, i) => (
        <Node name={`#${i + 1}`} at={[0, -46 * i]} picture={art} hidden />
      ))}
    </Layout>
    <Node name="escapeGirl" at={hand}>
      <Figure name="girlSpine" rig={girl.hanging} animation="animation" />
      <Node name="coatGirl" at={[-2, -230]} />
      <Node name="socksGirl" at={[2, -346]} />
      <Zone name="girlConnector" at={[10, -146]} size={[300, 470]} />
    </Node>
    <Item name="coat" at={spot(348, 506)} touch={[130, 96]} picture={things.coat} opacity={0} />
    <Item name="socks" at={spot(352, 622)} touch={[130, 92]} picture={things.stockings} opacity={0} />

    <Item name="chain" at={spot(196, 1180)} touch={[140, 100]} picture={things.chain} components={[pops()]} hidden />
    <Item name="bag" at={spot(428, 1108)} picture={things.bag} />
    <Item name="lightningRod" at={spot(872, 512)} touch={[100, 240]} picture={things.lightningRod} />
    <Item name="umbrella" at={spot(802, 1130)} picture={things.umbrella} />

    <Speaker name="girlAll" at={spot(600, 700)} hidden>
      <Node name="herShadow" at={[-36, -516]} picture={girl.herShadow} />
      <Figure name="savedGirl" at={[-36, -516]} rig={girl.down} animation="animation" />
    </Speaker>
    <Node name="dog" at={spot(640, 1212)} picture={neighbours.dogShadow}>
      <Figure name="dogSpine" rig={neighbours.dog} animation="animation" flip />
    </Node>
    <Item name="rope" at={spot(634, 1122)} picture={things.leash} />
  </Level>
);
export default level;

export const cover = photo(level, { at: spot(372, 436), tall: 464 });

const used = ['curtain', 'bather', 'sheet', 'waterPipes', 'wire', 'flower', '#slt2', 'bag', 'rope', 'lightningRod', 'escapeGirl'];
export const end = photo(level, {
  at: spot(375, 618),
  tall: 688,
  hide: used,
  show: ['startledBather', 'bee', 'jet', 'girlAll', ...lengths.map((_, i) => `#${i + 1}`)],
  plays: { cat: 'animation2' },
});
