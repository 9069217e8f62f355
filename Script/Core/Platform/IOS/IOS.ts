import { log, system } from 'engine';
import { BareHost } from '../common/BareHost';

/** The iOS app offers nothing but its safe area. A video asked for never answers. */
export class IOS extends BareHost {
  constructor() {
    super();
    log.log('IOS =====>>>>>>');
  }

  getSafeAreaY(): number {
    return system.safeArea?.y ?? 0;
  }
}
