import { type ActionEntry, type Drag, level, withActionTable } from 'Script/Game/Level';
import { LevelUseMoney, type LevelUseMoneyConnectors } from 'Script/Game/Level/money/LevelUseMoney';

/** After one of Mum's light meals nobody fits anywhere. There are five hula hoops in the house, and four more on her son. */
@level('LevelRaver31_3184')
export class LevelRaver31_3184 extends withActionTable(LevelUseMoney) {
  override connectors: LevelUseMoneyConnectors[] = [
    takes('mamaConnector'),
    takes('meimeiConnector'),
    takes('zuxianConnector'),
    takes('maoConnector'),
    takes('babaConnector'),
    takes('jigeConnector'),
    takes('xiaotouConnector'),
    takes('wangshuConnector'),
    takes('tvConnector'),
    takes('laoshuConnector'),
    { name: 'gegeConnector', changeNodes: [], soundName: 'level3184.sound14', passEvent: true },
    { name: 'niuConnector', changeNodes: [], soundName: 'level3184.sound15', passEvent: true },
  ];
  /** By the figure that slims. */
  override actionConfig: Record<string, ActionEntry> = {
    mamaSp: { soundName: 'level3184.sound4', tipIndex: 0 },
    meimeiSp: { soundName: 'level3184.sound5', tipIndex: 1 },
    zuxianSp: { soundName: 'level3184.sound6', tipIndex: 2 },
    maoSp: { soundName: 'level3184.sound7', tipIndex: 3, hideNodeArr: ['maoSp'], showNodeArr: ['maoBreath'] },
    babaSp: { soundName: 'level3184.sound8', tipIndex: 4 },
    jigeSp: { soundName: 'level3184.sound9', tipIndex: 5 },
    xiaotouSp: { soundName: 'level3184.sound10', tipIndex: 6 },
    wangshuSp: { soundName: 'level3184.sound11', tipIndex: 7 },
    tvSp: { soundName: 'level3184.sound12', tipIndex: 8 },
    niuSp: {
      item: 'riceDrag',
      to: 'niuConnector',
      still: 'mamaSp.fan',
      soundName: 'level3184.sound3',
      tipIndex: 9,
      hideNodeArr: ['niuConnector', 'craving'],
    },
    laoshuSp: { soundName: 'level3184.sound13', loses: true, hideNodeArr: ['laoshuSp'], showNodeArr: ['laoshu2Sp'] },
  };
  override actionMax = 10;
  override totalNum = 10;
  override endDelay = 1;
  /** Seconds of spinning until somebody is slim. */
  ydTime = 1;
  gegeSlotList = ['hulaquanqian9', 'hulaquanqian11', 'hulaquanqian13', 'hulaquanqian15'];
  gegeSlotNum = 0;

  override startGame() {
    this.orderDrawing();
    this.subtitle('level3184.sound1');
    this.bindActions();
    this.initClickNode();
  }

  initClickNode() {
    this.onceClick('wcClickNode', () => this.open({ hide: 'wcDoor', show: 'babaConnector' }));
    this.onceClick('windowClickNode', () => this.open({ hide: 'windowClose', show: ['windowOpen', 'jigeConnector', 'niuConnector'] }));
    this.onceClick('doorClickNode', () => this.open({ hide: 'door', show: ['xiaotouSp', 'xiaotouConnector'] }));
    this.onceClick('sofaClickNode', () => {
      this.playSoundAsync('~scrape');
      this.swap('cushion', ['#shafa-2', 'wangshuSp', 'wangshuConnector']);
    });
    this.onceClick('tvClickNode', () => this.show(['studio', 'tvSp', 'tvConnector']));
    this.onTapOrPull('maoConnector', () => this.subtitle('level3184.addedCat'), false);
    this.onTapOrPull('laoshuConnector', () => this.subtitle('level3184.addedMouse'), false);
  }

  // ---------------------------------------------------------------- who gets a hoop

  mamaConnectorEnd = () => this.slim('mamaSp');
  meimeiConnectorEnd = () => this.slim('meimeiSp');
  babaConnectorEnd = () => this.slim('babaSp');
  jigeConnectorEnd = () => this.slim('jigeSp');
  xiaotouConnectorEnd = () => this.slim('xiaotouSp');
  wangshuConnectorEnd = () => this.slim('wangshuSp');
  tvConnectorEnd = () => this.slim('tvSp');

  zuxianConnectorEnd() {
    this.swap('#kuang', 'zuxianSp');
    this.slim('zuxianSp');
  }

  maoConnectorEnd() {
    this.swap('#mao', 'maoSp');
    this.spin('maoSp');
  }

  laoshuConnectorEnd() {
    for (const thing of ['moneyOneTouchNode', 'hlqAll', 'riceDrag']) this.drag(thing).isDrag = false;
    this.show('laoshuSp.hulaquanhou_1');
    this.loop('laoshuSp', 'animation3');
    this.spin('laoshuSp');
  }

  private slim(figure: string) {
    this.loop(figure, 'animation3');
    this.after(this.ydTime, () => this.loop(figure, 'animation'));
    this.spin(figure);
  }

  private spin(figure: string) {
    this.actionBegin(figure);
    this.playSoundAsync('~spring');
    this.after(this.ydTime, () => this.actionFinish(figure));
  }

  riceDragGiven() {
    this.loop('niuSp', 'animation2');
    this.playSoundAsync('~fartShort');
    this.show('toot');
    this.after(1.5, () => this.fadeTo('toot', 0, 1));
  }

  // ---------------------------------------------------------------- her son's hoops

  hlqAllStart({ location }: Drag) {
    const { moving, node } = this.drag('hlqAll');
    moving.opacity = 255;
    moving.setPosition(node.toLocal(location));
    this.hide(this.wornHoop);
  }

  hlqAllEnd(drag: Drag) {
    const row = this.rowUnder(this.connectors, drag, ({ passEvent }) => !passEvent);
    if (row) {
      this.drag('hlqAll').moving.opacity = 0;
      this.hide(row.name);
      this.addGegeSlotNum();
      return this.callTarget(row.name);
    }
    if (this.droppedOn(drag, 'niuConnector')) this.subtitle('level3184.sound15');
    this.after(0.1, () => {
      const { moving, isHeld } = this.drag('hlqAll');
      if (isHeld || !this.isShown('hlqAll')) return;
      moving.opacity = 0;
      this.show(this.wornHoop);
    });
  }

  addGegeSlotNum() {
    if (++this.gegeSlotNum < this.gegeSlotList.length) return;
    this.loop('gegeSp', 'animation');
    this.hide('hlqAll');
  }

  private get wornHoop() {
    return `gegeSp.${this.gegeSlotList[this.gegeSlotNum]}`;
  }

  // ---------------------------------------------------------------- the end

  /** The last hoop of the stack is not the last deed, and wins nothing. */
  override gamePass() {}

  override lastDeed() {
    if (Object.entries(this.actionConfig).some(([figure, { loses }]) => !loses && !this.isDone(figure))) return;
    this.decide(true);
    this.show(['party', 'beams']);
    this.playSoundAsync('~party', false, 0.4);
  }

  /** The mouse's brothers arrive. */
  override actionLost() {
    this.loop('laoshu2Sp', 'animation2');
    this.playSoundAsync('~mouseSqueak');
    this.after(1, () => this.gameFail());
  }
}

function takes(name: string): LevelUseMoneyConnectors {
  return { name, changeNodes: [] };
}
