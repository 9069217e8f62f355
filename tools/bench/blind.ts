/** A graphics card, canvases and pictures that take everything and show nothing: what is left is the work of the script. */
const answers: Record<string, (...values: unknown[]) => unknown> = {
  getContextAttributes: () => ({ stencil: true }),
  getExtension: () => null,
  getParameter: () => 16,
  getShaderParameter: () => true,
  getProgramParameter: (_program, what) => (what === 'LINK_STATUS' ? true : 0),
  getShaderPrecisionFormat: () => ({ precision: 23 }),
  getShaderSource: () => '',
  getAttribLocation: () => 0,
  checkFramebufferStatus: () => 'FRAMEBUFFER_COMPLETE',
  isContextLost: () => false,
  measureText: (text) => ({ width: (text as string).length * 50 }),
};

const nothing = () => ({});

/** Constants answer with their own name, calls with what little the callers check. */
const blind = () =>
  new Proxy({} as Record<string, unknown>, {
    get: (known, name: string) => (known[name] ??= /^[A-Z]/.test(name) ? name : (answers[name] ?? nothing)),
  });

class BlindCanvas {
  readonly style = {};
  private readonly context = blind();

  constructor(
    public width = 1,
    public height = 1,
  ) {}

  getContext = () => this.context;
  addEventListener() {}
  removeEventListener() {}
}

/** Before anything else asks for PixiJS, which looks around as soon as it loads. */
export async function goBlind() {
  Object.assign(globalThis, {
    navigator: globalThis.navigator ?? { userAgent: '' },
    requestAnimationFrame: () => 0,
    cancelAnimationFrame() {},
  });
  const { DOMAdapter } = await import('pixi.js');
  DOMAdapter.set({
    createCanvas: (width: number, height: number) => new BlindCanvas(width, height),
    getCanvasRenderingContext2D: () => Object,
    getWebGLRenderingContext: () => BlindCanvas,
    getNavigator: () => ({ userAgent: '', gpu: null }),
    getBaseUrl: () => '',
    getFontFaceSet: () => null,
    fetch,
    parseXML: () => null,
  } as never);
}

export const blindCanvas = () => new BlindCanvas() as unknown as HTMLCanvasElement;

export const blindImages = { load: async () => ({ width: 2048, height: 2048 }), fetchAhead() {} };
