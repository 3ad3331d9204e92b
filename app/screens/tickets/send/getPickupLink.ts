import { buildSettings } from '../../../platform/buildSettings';

/** Opens the app where the tickets of the order can be picked up. */
export const getPickupLink = (orderId: string) => `${buildSettings.UNIVERSAL_LINK_PREFIX}/hjem/${orderId}`;
