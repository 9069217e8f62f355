import { EventManager } from 'Script/Core/Event/EventManager';
import { SysEvent } from 'Script/Core/Event/SysEvent';
import { BasePopup } from 'Script/Core/UI/Base/BasePopup';
import { DragonBonesUtils } from 'Script/Core/Utils/DragonBonesUtils';
import { NodeUtils } from 'Script/Core/Utils/NodeUtils';
import { component, type Ground, type Node, Skeleton, type TouchEvent } from 'engine';

/** The least seconds between two touches that count. */
const _refreshTime = 0.1;

/** Sparks wherever a finger touches, and the news of it. It lies over everything and lets every touch through. */
@component('ClickPopup')
export class ClickPopup extends BasePopup implements Ground {
  readonly letsRest = true;
  /** Seconds until the next touch counts. */
  private _curRefreshTime = _refreshTime;
  private template!: Node;
  private showing!: Node;
  private hiding!: Node;

  // It is no page of the game: nothing of what screens do at their start happens here.
  override start() {
    const seek = (path: string) => NodeUtils.getChild(path, this.node) as Node;
    this.template = seek('ske');
    this.showing = seek('content/skeShowing');
    this.hiding = seek('content/skeHiding');
    this.node.swallowTouches = false;
    this.node.on('touchstart', this.onTouch, this);
  }

  override update(dt: number) {
    this._curRefreshTime -= dt;
  }

  private readonly onTouch = ({ location }: TouchEvent) => {
    if (this._curRefreshTime > 0) return;
    this._curRefreshTime = _refreshTime;
    EventManager.getInstance().postEvent(SysEvent.EVENT_SYS_PLAYER_CLICK);
    const burst = this.hiding.children[0] ?? this.template.clone();
    burst.parent = this.showing;
    burst.active = true;
    burst.setPosition(this.showing.toLocal(location));
    DragonBonesUtils.playOnceX(burst, 'play', () => {
      burst.getComponent(Skeleton)?.clearTracks();
      burst.parent = this.hiding;
    });
  };
}
