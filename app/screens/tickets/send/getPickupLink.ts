import { buildSettings } from '../../../platform/buildSettings';

/** A link that opens the app to pick up the tickets of an order. */
export const getPickupLink = (orderId: string) => `${buildSettings.UNIVERSAL_LINK_PREFIX}/hjem/${orderId}`;
