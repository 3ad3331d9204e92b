import { isIos } from '../core/device/device';
import { storeAddresses } from '../platform/buildSettings';

export { SERVER_DATE_FORMAT } from '../core/formatting/backendDateFormats';

export const DEPARTURE_TIME_FORMAT = 'HH:mm';
/** The last day that a date picker offers, counted from now. */
export const DATEPICKER_MAXIUMUM_FUTURE_DAYS = 120;

export const DATABASE_NAME = 'brenk-db.sqlite';

/** Android draws views by elevation: what lies over a screen must stand above its cards. */
export const ABSOLUTE_POSITIONED_VIEW_ELEVATION = 1000;
export const CARD_ELEVATION = 10;
export const CARD_FLAT_ELEVATION = 2;
export const CARD_CORNER_RADIUS = 4;

/** The longest side of the QR code of a Kolumbus ticket, in dp. */
export const KOLUMBUS_MAX_SIZE = 185;
/** Screens with fewer physical pixels across get the smaller of the large texts. */
export const RESPONSIVE_TEXT_BREAKPOINT = 750;

export const APP_STORE_URLS = {
  vipps: isIos() ? storeAddresses.vipps.ios : storeAddresses.vipps.android,
  tavo: isIos() ? storeAddresses.tavo.ios : storeAddresses.tavo.android,
};
