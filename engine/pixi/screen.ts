// Pages allow no code that is made from text.
import 'pixi.js/unsafe-eval';
import 'pixi.js/mesh';
import './leftovers';
import { Container, WebGLRenderer } from 'pixi.js';
import { useTextures } from '../assets/assets';
import { stage } from '../stage/stage';
import { Crowd } from './crowd';
import { lettersChanged } from './font';
import { NodeView, type Workshop } from './node-view';
import { Palette } from './palette';
import { type Images, Pictures } from './pictures';

export interface ScreenSize {
  /** In the page's own points. */
  width: number;
  height: number;
  /** Pixels of the device for one of them. */
  ratio: number;
}

/** A hidden tab or a slow moment never makes the game jump further than this, in seconds. */
export const longestFrame = 0.1;
/** More pixels than this for a point nobody sees. */
export const finest = 3;

/** Shows the stage on a canvas. It reads the tree as it stands and never changes it. */
export class Screen {
  private readonly world = new Container();
  private readonly workshop: Workshop;
  private readonly root: NodeView;
  private size: ScreenSize = { width: 1, height: 1, ratio: 1 };

  static async open(canvas: HTMLCanvasElement, size: ScreenSize, images: Images, context?: WebGL2RenderingContext): Promise<Screen> {
    const renderer = new WebGLRenderer<HTMLCanvasElement>();
    await renderer.init({
      canvas,
      context,
      width: size.width,
      height: size.height,
      resolution: size.ratio,
      antialias: true,
      backgroundColor: '#3b1b20',
      skipExtensionImports: true,
    });
    return new Screen(renderer, size, images);
  }

  private constructor(
    readonly renderer: WebGLRenderer<HTMLCanvasElement>,
    size: ScreenSize,
    images: Images,
  ) {
    const pictures = new Pictures(
      images,
      (source) => renderer.texture.initSource(source),
      () => this.pixels,
    );
    this.workshop = { pictures, palette: new Palette(), crowd: new Crowd(), pixels: 1, views: new WeakMap(), lost: new Set() };
    this.root = new NodeView(stage.root, this.workshop);
    this.world.addChild(this.root.box);
    useTextures(pictures);
    lettersChanged();
    // One scene's widths of words, its lines' colours and its gray pictures are of no use to the next.
    stage.onLaunch(() => {
      lettersChanged();
      this.workshop.palette.forget();
      pictures.forgetGray();
    });
    this.resize(size);
  }

  resize(size: ScreenSize) {
    this.size = size;
    this.renderer.resize(size.width, size.height, size.ratio);
  }

  /** The tree as it is now. */
  draw() {
    this.follow();
    this.renderer.render(this.world);
  }

  /** For a unit of the world. */
  private get pixels() {
    return (this.size.height / stage.visibleSize.height) * this.size.ratio;
  }

  /** Brings the picture up to date without drawing it. */
  follow() {
    const { world, workshop, size } = this;
    const points = size.height / stage.visibleSize.height;
    world.scale.set(points);
    world.position.set(stage.margin * points, size.height);
    workshop.pixels = this.pixels;
    workshop.crowd.nextFrame();
    this.root.update(workshop.pixels);
    for (const view of workshop.lost) if (view.isLost) view.destroy();
    workshop.lost.clear();
  }
}
