/*
 * Builds tweens for common movements and, apart from `getWPosMoveAction`, starts them on the given
 * node at once. Starting values such as opacity 0 or scale 0 are set before the tween begins, so
 * the node jumps there in the same call. Callbacks for the end are steps of the tween itself and
 * come after the movement. `moveToBySpeed` and `rotation` work out their own steps inside an
 * endless tween; only `rotation` ends itself.
 */
import { engine, type Goals, type Node, type Point, stopTweens, type Tween, tween } from 'engine';
import { AudioManager } from '../Audio/AudioManager';
import { NodeUtils } from './NodeUtils';
import { PointUtils } from './PointUtils';

type Done = () => void;
const nothing = () => {};

/** Ready-made movements. Durations are in seconds. */
export class ActionUtils {
  static tweenTo(node: Node, duration: number, goals: Goals) {
    return tween(node).to(duration, goals, 'cubicOut').start();
  }

  static tweenBy(node: Node, duration: number, goals: Goals) {
    return tween(node).by(duration, goals).start();
  }

  static sequence(node: Node, ...actions: Tween[]) {
    return node.run(inARow(actions));
  }

  static repeat(node: Node, ...actions: Tween[]) {
    return node.run(tween().repeatForever(inARow(actions)));
  }

  /** There and back, without end. */
  static repeatPosition(node: Node, { x, y }: Point, duration = 0.2) {
    // Both legs are relative, so home is wherever the node stands when it starts.
    const thereAndBack = tween().by(duration, { x, y }).by(duration, { x: -x, y: -y });
    return node.run(tween().repeatForever(thereAndBack));
  }

  /** Goes on until the node's tweens are stopped; once there it stays. */
  static moveToBySpeed(node: Node, target: Point, speed: number, onStep: Done = nothing) {
    const step = () => {
      const way = PointUtils.getVector(node.position, target);
      // The last step is cut to what remains, so the node never overshoots: with 50 a second and a
      // frame of 0.02 seconds it moves 1, but only 0.4 when 0.4 is left.
      const length = Math.min(speed * engine.dt, Math.hypot(way.x, way.y));
      const { x, y } = PointUtils.extendVectorToLen(way, length);
      node.setPosition(node.x + x, node.y + y);
      onStep();
    };
    return node.run(tween().repeatForever(tween().call(step)));
  }

  static fadeIn(node: Node, duration: number, onDone: Done = nothing) {
    node.opacity = 0;
    return tween(node).to(duration, { opacity: 255 }).call(onDone).start();
  }

  /** The node stays, transparent. */
  static fadeOut(node: Node, duration: number, onDone: Done = nothing) {
    return tween(node).to(duration, { opacity: 0 }).call(onDone).start();
  }

  static fadeInAndScaleTo(node: Node, duration: number, fromScale = 1, toScale = 1, onDone: Done = nothing) {
    node.opacity = 0;
    node.scale = fromScale;
    return tween(node).to(duration, { opacity: 255, scale: toScale }).call(onDone).start();
  }

  /** Turns in steps of its own, a sixtieth of a second each, whatever the frames do. */
  static rotation(runner: Node, target: Node, duration: number, fromAngle: number, toAngle: number, onDone: Done = nothing) {
    // Degrees for each sixtieth of a second: from 0 to 90 in one second makes 1.5. Its sign tells
    // `turn` on which side the end lies; with equal angles it is 0 and the first turn finishes.
    const step = (toAngle - fromAngle) / duration / 60;
    target.rotation = fromAngle;
    // Ends whatever else moves the runner, too, so that a turn still under way does not add its
    // steps to this one.
    stopTweens(runner);
    const turn = () => {
      target.rotation += step;
      if (step > 0 ? target.rotation < toAngle : target.rotation > toAngle) return;
      // Added steps rarely hit the end exactly, so it is set.
      target.rotation = toAngle;
      // Before `onDone`, which may then start a new tween on the runner without losing it.
      stopTweens(runner);
      onDone();
    };
    return runner.run(
      tween().repeatForever(
        tween()
          .delay(1 / 60)
          .call(turn),
      ),
    );
  }

  /** A move for later: the place is looked up now. */
  static getWPosMoveAction(node: Node, duration: number, world: Point): Tween {
    // The goal is fixed in the parent's coordinates; if the parent moves before the tween runs,
    // the goal moves with it.
    return tween().to(duration, { ...NodeUtils.worldPos2NodeParentPos(world, node) });
  }

  static repeatScale(node: Node, t1 = 0.5, scale1 = 1.2, t2 = 0.5, scale2 = 0.8) {
    return node.run(tween().repeatForever(tween().to(t1, { scale: scale1 }).to(t2, { scale: scale2 })));
  }

  static blink(node: Node, duration: number, times: number, onDone: Done = nothing) {
    return tween(node).blink(duration, times).call(onDone).start();
  }

  static scaleTo(node: Node, duration: number, onDone: Done = nothing) {
    node.scale = 0;
    return tween(node).to(duration, { scale: 1 }, 'fade').call(onDone).start();
  }

  /** The two blades are the node's first children. */
  static scissorAnimation(scissors: Node, position: Point, onDone: Done, times = 3, hideAtEnd = true) {
    const [first, second] = scissors.children;
    const half = 0.11;
    scissors.setPosition(position);
    scissors.opacity = 255;
    const cut = () => AudioManager.getInstance().playSound('scissorCut');
    // One cut is two halves of 0.11 seconds, and the sound comes between them.
    tween(first)
      .repeat(times, tween().to(half, { angle: -21 }).call(cut).to(half, { angle: 0 }))
      .set({ angle: 0 })
      .start();
    // Both blades take equally long, so this one alone reports the end. Each of its cuts finishes
    // at -33, hence the angle set back to 0 afterwards.
    tween(second)
      .repeat(times, tween().to(half, { angle: 17 }).to(half, { angle: -33 }))
      .set({ angle: 0 })
      .call(() => {
        if (hideAtEnd) scissors.opacity = 0;
        onDone();
      })
      .start();
  }

  /** `onDone` comes with the last blow; the hammer then swings out. */
  static hummerAnimation(node: Node, raiseAngle: number, hitAngle: number, endAngle: number, onDone: Done, times = 1, hideAtEnd = true) {
    // A blow takes 0.6 seconds and sounds when the hammer has come down.
    const blow = tween()
      .to(0.5, { angle: raiseAngle })
      .to(0.1, { angle: hitAngle })
      .call(() => AudioManager.getInstance().playSound('smashWall'));
    // The swing is started only after `onDone` has returned, and hiding follows 0.3 seconds later.
    const swingOut = () => {
      onDone();
      tween(node)
        .to(0.1, { angle: endAngle })
        .delay(0.2)
        .call(() => {
          if (hideAtEnd) node.opacity = 0;
        })
        .start();
    };
    // A negative number of times counts as one blow.
    tween(node)
      .repeat(times < 0 ? 1 : times, blow)
      .call(swingOut)
      .start();
  }
}

/**
 * Joins the actions, in their order, to an empty tween.
 */
const inARow = (actions: Tween[]) => actions.reduce((all, action) => all.append(action), tween());
