import { isAndroid } from '../../core/device/device';

/** The same name in all languages. */
export const getStoreName = () => (isAndroid() ? 'Google Play Store' : 'App Store');
