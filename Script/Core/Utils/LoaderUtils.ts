import { assets, type Loaded, type Texture } from 'engine';
import { TimeUtils } from './TimeUtils';

const patience = 3000;

export interface RemoteOptions {
  /** Of a file that changes under its address: no cache answers with another. */
  version?: string;
}

export class LoaderUtils {
  /** Tries again at once, a few times and for some seconds at most. */
  static loadRemote(url: string, options: RemoteOptions, done: Loaded<Texture>, attempts = 3, deadline = TimeUtils.getTime() + patience) {
    const address = options.version ? `${url}${url.includes('?') ? '&' : '?'}v=${encodeURIComponent(options.version)}` : url;
    const cached = assets.cachedUrl(address);
    if (cached) return done(null, cached);
    if (attempts <= 0) return done(new Error(`超出请求次数:${url}`), null);
    if (TimeUtils.getTime() - deadline > patience) return done(new Error(`超出请求时间:${url}`), null);
    assets.loadUrl(address, (error, texture) => {
      if (error) LoaderUtils.loadRemote(url, options, done, attempts - 1, deadline);
      else done(null, texture);
    });
  }
}
