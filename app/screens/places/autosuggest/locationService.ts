import { buildSettings } from '../../../platform/buildSettings';

export const LOCATION_SERVICE = `${buildSettings.BASE_URL}/location`;
