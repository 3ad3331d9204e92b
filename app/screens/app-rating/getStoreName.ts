import { isAndroid } from '../../core/device/device';

/** As it is called in every language. */
export const getStoreName = () => (isAndroid() ? 'Google Play Store' : 'App Store');
