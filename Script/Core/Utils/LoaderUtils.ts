import { assets, type Loaded, type Texture } from 'engine';
import { TimeUtils } from './TimeUtils';

const patience = 3000;

export class LoaderUtils {
  /** Tries again at once, a few times and for some seconds at most. */
  static loadRemote(url: string, done: Loaded<Texture>, attempts = 3, deadline = TimeUtils.getTime() + patience) {
    const cached = assets.cachedUrl(url);
    if (cached) return done(null, cached);
    if (attempts <= 0) return done(new Error(`超出请求次数:${url}`), null);
    if (TimeUtils.getTime() - deadline > patience) return done(new Error(`超出请求时间:${url}`), null);
    assets.loadUrl(url, (error, texture) => {
      if (error) LoaderUtils.loadRemote(url, done, attempts - 1, deadline);
      else done(null, texture);
    });
  }
}
