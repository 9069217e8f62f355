/** The opening, in a gilt frame before the room. */
import { breathes, Figure, Mask, Node, rocks, Speaker, Sprite, scenery, spot, Zone } from 'Script/Game/Level/scene';
import { bold, box, effect, shadow, stroke } from 'art';
import { Cover, SpeedLines } from '../cast/props';
import * as people from './people';
import { airConditioner, beams, gold, lampUp, plate, sofa, sofaCorner } from './room';

/**
 * Serves her alarm and his. Both nodes start at opacity 0, and caught fades them in.
 */
const alarm = { art: effect('exclamation', { scale: 0.7 }), name: 'alarm' };
/**
 * The box runs from -550 to 550 across and from -867 to 867 in height. That is more than the 830
 * by 1400 of animMask, so the rays behind a blow reach past the frame on all sides.
 */
export const rays = { art: beams, name: 'rays', density: 0.3, seen: [-550, -867, 1100, 1734] as const };
/**
 * Drawn larger with bold instead of by the node's scale, as the lamp and the cooler beside it are.
 */
export const nearSofa = { art: bold(sofa, 1.7), density: 1.2, name: 'nearSofa' };
/**
 * The same ground lies under both signs, the palm and the shoe, so a new size for it changes both.
 */
const badge = { art: people.badge, name: 'badge' };

/**
 * A picture that starts at nothing and ends at its drawn size. The outer node starts at scale 0
 * and is brought to grows by the story, while the inner one holds 1 / grows: for the first, 2.289
 * times 1 / 2.289 makes 1, and halfway there it is seen at 0.5. The grows value here and the
 * target in excuses must therefore be changed together. The index counts from 0 and the names from
 * 1, so index 0 is kuang1.
 */
const Glare = ({ index, at, turn, grows }: { index: number; at: readonly [number, number]; turn: number; grows: number }) => (
  <Node name={`kuang${index + 1}`} at={at} turn={turn} scale={0}>
    <Node name={`glare${index + 1}`} scale={1 / grows} picture={{ art: people.glares[index], density: 0.8 }} />
  </Node>
);

/**
 * Two shots lie in one mask: animNode1 for the surprise, animNode2 for the quarrel, with the
 * blows, the glares and the gilding over them. What fades in, such as the alarms and manGuiSpine,
 * starts at opacity 0, for fadeTo changes only the opacity; what is switched by show or swap
 * starts hidden. A figure under a hidden parent needs the parent shown as well. The touch zones
 * and the bubbles stand outside the mask, so they keep their size and place when the frame widens
 * for a blow.
 */
export const opening = (
  <Node name="animNode3" size={[1400, 2000]} blocks>
    <Cover name="darkness" tint="#12352F" opacity={255} />
    <Mask name="animMask" size={[830, 1400]}>
      <Node name="animNode1" at={[90, -190]} scale={1.5}>
        {/* Once the camera has pulled back, places count as on the stage. */}
        <Node name="set" at={[-166, 176]}>
          <Node name="sofaCorner" at={spot(-30, 0)} picture={scenery(sofaCorner, 0.6)} />
          <Node name="nearSofa" at={spot(510, 920)} picture={nearSofa} />
          <Node name="nearLamp" at={spot(480, 130)} scale={1.5} picture={lampUp} />
          <Node name="nearCooler" at={spot(70, 200)} scale={1.35} picture={airConditioner} />

          <Node name="touqingSpine">
            <Node name="herAlarm" at={spot(300, 560)} picture={alarm} opacity={0} />
            <Node name="hisAlarm" at={spot(660, 540)} picture={alarm} opacity={0} />
            <Figure name="sheFeeds" at={spot(390, 1075)} rig={people.sheFeeds} animation="animation" />
            <Figure name="heFeeds" at={spot(635, 1075)} rig={people.heFeeds} animation="animation" flip />
            <Node name="sweetness" at={spot(500, 600)} picture={effect('hearts')} components={[rocks(8, 0.6)]} />
            <Node name="droppedPlate" at={spot(510, 1130)} picture={bold(plate, 1.5)} />
          </Node>
          <Node name="doorway" at={spot(125 + 622, 1270 + 271)}>
            <Figure name="qinchengSpine" at={[-1000, 271]} scale={1.12} rig={people.heiress} animation="walk" without={['zui']}>
              <Node name="wrath" at={[110, 500]} picture={effect('anger', { scale: 0.6 })} opacity={0} />
            </Figure>
          </Node>
        </Node>
      </Node>
      <Node name="animNode2" hidden>
        <Figure name="standSpine" at={spot(610, 1110)} scale={1.1} rig={people.standingHusband} animation="idle" hidden />
        <Figure name="dangManSpine" at={spot(620, 1110)} scale={1.1} rig={people.standingHusband} animation="man" hidden />
        <Figure
          name="dangWomenSpine"
          at={spot(385, 1130)}
          scale={1.05}
          rig={people.shieldingFriend}
          animation="women"
          without={['ryzui']}
          hidden
        />
        <Figure name="manGuiSpine" at={spot(590, 1270)} scale={1.15} rig={people.swearingHusband} without={['lat-gui-zui']} opacity={0} />
        <Node name="ryguiNode" at={spot(370, 1190)} components={[breathes(1.012)]}>
          <Figure name="ryguiSpine" rig={people.kneelingFriend} without={['ryzui']} hidden />
        </Node>
        <Node name="herShadow" at={spot(125, 1270)} picture={shadow(90)} />
        <Figure name="qincheng2Spine" at={spot(125, 1270)} scale={1.12} rig={people.heiress} without={['zui']} />
      </Node>
      <Node name="guide" at={spot(260, 1130)} flip hidden picture={people.arrow} />
      <Node name="handNode" hidden>
        <Node name="palmHint" at={spot(420, 1130)} picture={badge}>
          <Node name="palm" turn={-20} picture={people.palmSign} />
        </Node>
        <Node name="feetHint" at={spot(590, 1130)} picture={badge} hidden>
          <Node name="shoe" picture={people.shoeSign} />
        </Node>
      </Node>
      <Node name="bazhangNode" hidden>
        <Cover name="impact" tint="#FF8A5C" opacity={255} />
        <Node name="impactBeams" picture={rays} colour="#FFC45E" />
        <SpeedLines names={['speed1', 'speed2']} />
        <Node name="ryBazhangS" hidden>
          <Figure name="ruyanBazhangSpine" at={[70, -600]} scale={1.55} rig={people.slapped} />
          <Figure name="slap" at={[-120, -50]} scale={1.4} rig={people.slap} />
        </Node>
        <Node name="kicking" hidden>
          <Figure name="aotianBazhangSpine" at={[10, -540]} scale={1.5} rig={people.kicked} />
          <Figure name="kick" at={[-90, -330]} scale={1.4} rig={people.kick} />
        </Node>
      </Node>
      <Glare index={0} at={spot(365, 400)} turn={4} grows={2.289} />
      <Glare index={1} at={spot(385, 710)} turn={-3} grows={2.438} />
      <Glare index={2} at={spot(370, 1020)} turn={3} grows={2.0369} />
      <Sprite
        name="gilding"
        picture={{ art: stroke(box(-44, -44, 88, 88, 2), 16, gold), insets: [30, 30, 30, 30] }}
        size={[838, 1408]}
        sliced
      />
    </Mask>
    <Zone name="handTouch" at={spot(380, 900)} size={[320, 600]} hidden />
    <Zone name="feetTouch" at={spot(560, 930)} size={[280, 560]} hidden />
    <Speaker name="shuohuaKuang" at={spot(180, 590)} widest={400} />
    <Speaker name="shuohuaKuang1" at={spot(160, 560)} />
    <Speaker name="talk1Node" at={spot(390, 540)} />
    <Speaker name="talk2Node" at={spot(570, 560)} />
    <Speaker name="talk6Node" at={spot(470, 370)} />
    <Speaker name="talk7Node" at={spot(470, 370)} />
  </Node>
);
