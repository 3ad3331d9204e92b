import { storeAddresses } from '../../platform/buildSettings';
import { isIos } from './device';

export const APP_STORE_URLS = {
  vipps: isIos() ? storeAddresses.vipps.ios : storeAddresses.vipps.android,
  tavo: isIos() ? storeAddresses.tavo.ios : storeAddresses.tavo.android,
};
