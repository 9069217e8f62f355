import { type Drag, LevelUseMoney, type LevelUseMoneyConnectors, level } from 'Script/Game/Level/money/LevelUseMoney';
import type { Playing } from 'engine';

const rescueFirst = 'level3136.sound11';
const dancers = ['restingGranny', 'smartGranny', 'dinosaur'];

/** It hails, and all the roof that Granny has is a wok. Twelve bank notes build a house around her. */
@level('LevelRaver31_3136')
export class LevelRaver31_3136 extends LevelUseMoney {
  // The children take no money until they are safe.
  private readonly baby: LevelUseMoneyConnectors = { name: 'baobaoConnector', changeNodes: [], answerIndex: 6, passEvent: true };
  private readonly boy: LevelUseMoneyConnectors = { name: 'boyClothConnector', changeNodes: [], answerIndex: 7, passEvent: true };

  override connectors: LevelUseMoneyConnectors[] = [
    { name: 'grandmaConnector', changeNodes: [], soundName: 'level3136.sound1', answerIndex: 0 },
    {
      name: 'yupengConnector',
      changeNodes: [
        ...['nainai1', 'stand', 'boyRun', 'boyCloth1', 'tatters', 'toadstool'],
        ...['rain', '#qiang1', 'bingbaoAll', '#db', '', '#chuanghu1'],
        ...['', 'dbConnector', '', 'qiangConnector', 'puddle'],
      ],
      soundName: 'level3136.sound2',
      answerIndex: 1,
    },
    { name: 'shuiguanConnector', changeNodes: ['shuiguan1', 'shuiguan2'], soundName: 'level3136.sound3', answerIndex: 2 },
    { name: 'kuaidiConnector', changeNodes: ['kuaidi', 'zhuoziAll', '', 'dongliConnector'], soundName: 'level3136.sound4', answerIndex: 4 },
    { name: 'matsaiConnector', changeNodes: ['matongsai1', 'matongsai2'], answerIndex: 5 },
    { name: 'dongliConnector', changeNodes: ['dongli1', '#panzi'], soundName: 'level3136.sound5', answerIndex: 9 },
    this.baby,
    this.boy,
    { name: 'chuangConnector', changeNodes: ['babyBed11', 'babyBed21', 'babyBed12', 'babyBed22'], answerIndex: 10 },
    { name: 'windowConnector', changeNodes: ['out1', 'iceCream'], soundName: 'level3136.sound7', answerIndex: 11 },
    { name: 'windowClickNode', changeNodes: [], soundName: 'level3136.added1', passEvent: true },
    { name: 'puddle', changeNodes: [], soundName: 'level3136.added2', passEvent: true },
    // Wall and floor lie behind everything else.
    { name: 'qiangConnector', changeNodes: ['#qiang1', '#qiang2', 'boards', 'windowClickNode'], answerIndex: 3 },
    { name: 'dbConnector', changeNodes: ['#db', '#dib2', '#keng'], soundName: 'level3136.sound6', answerIndex: 8 },
    { name: 'elsewhere', changeNodes: [], passEvent: true },
  ];
  /** What she has been given so far. */
  grandmaAll = { baby: false, cloth: false };
  /** The money lies on the floor, which takes money. */
  override leastCarry = 100;
  private readonly weatherLines = ['level3136.added4', 'level3136.added5'];
  private dancing?: Playing;

  override onReady() {
    super.onReady();
    this.startAnim();
  }

  override startGame() {
    this.orderDrawing();
    this.startSay();
    // Nobody can carry the baby yet.
    this.onTapOrPull('baobaoAll', () => this.subtitle('level3136.added3'), false);
    this.onceClick('windowClickNode', () => this.open({ hide: ['close', 'windowClickNode'], show: ['open', 'windowConnector'] }));
  }

  startSay() {
    this.subtitle('level3136.sound8');
  }

  /** As if hail were not enough. */
  startAnim() {
    this.after(1.5, () => this.fadeTo('rain', 255, 0.2));
  }

  // ---------------------------------------------------------------- Granny

  initGrandma() {
    const { baby, cloth } = this.grandmaAll;
    this.skeleton('nainai1').setSkin(String((baby ? 1 : 3) + (cloth ? 1 : 0)));
  }

  grandmaConnectorEnd() {
    this.grandmaAll.cloth = true;
    this.initGrandma();
    this.swap('#nainai3', '#nainai2');
  }

  // ---------------------------------------------------------------- the baby on the fountain

  matongsai2End(drag: Drag) {
    if (!this.droppedOn(drag, 'mtsConnector')) return;
    this.swap(['matongsai2', 'mtsConnector', 'babyWater'], ['baobaoAll', 'mts']);
    this.playSoundAsync('~whoosh');
    this.subtitle('level3136.sound9');
    this.glide('waterAnim', 0.3, { scaleY: 0 });
    this.fall('mts', 200, 0.3);
    this.fall('baobaoAll', 300, 1);
    this.moveBy('baobaoConnector', -14, -290, 0.3);
    this.baby.passEvent = false;
  }

  /** From 200 above its place. */
  private fall(name: string, by: number, seconds: number) {
    this.nodeOf(name).y += 200;
    this.moveBy(name, 0, -by, seconds);
  }

  baobaoConnectorEnd() {
    if (this.baby.passEvent) return void this.subtitle(rescueFirst);
    this.swap('baobaoAll', ['#baobao3', '#daizi', 'emptyBasin']);
    this.playSoundAsync('~babyCry');
    this.grandmaAll.baby = true;
    this.initGrandma();
  }

  // ---------------------------------------------------------------- the boy

  yupengConnectorEnd() {
    Object.assign(this.boy, { passEvent: false, soundName: 'level3136.sound12' });
  }

  boyClothConnectorEnd() {
    if (this.boy.passEvent) return void this.subtitle(rescueFirst);
    this.swap('boyCloth1', 'boyCloth2');
  }

  /** Each line is said once. With the second the shutters begin to rattle. */
  elsewhereEnd() {
    this.subtitle(this.weatherLines.shift() ?? '');
    if (this.weatherLines.length) return;
    this.hide('elsewhere');
    this.swing('close', 4, 0.1);
  }

  // ---------------------------------------------------------------- a little dance for everything new

  override addAndCheck(row: LevelUseMoneyConnectors) {
    super.addAndCheck(row);
    // Nobody thinks of buying another view.
    if (this.moneyIndex === 0 && !this.isShown('iceCream')) this.show('elsewhere');
    this.dancing?.stop();
    this.dancing = this.play(this.dance(row.name === 'dbConnector' ? 3.2 : 1.6));
  }

  /** Who gets the last note without a word is still to be seen with it. */
  override gamePass({ soundName }: LevelUseMoneyConnectors) {
    this.gameVictory(soundName ? 0.5 : 2);
  }

  private *dance(seconds: number) {
    this.loop(dancers, 'party');
    yield seconds;
    if (!this.isDecided) this.loop(dancers, 'idle');
  }
}
