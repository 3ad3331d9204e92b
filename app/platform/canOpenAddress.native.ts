import { Linking } from 'react-native';

/** Whether an app for this kind of address is on the phone. iOS refuses to tell of kinds that the host does not name. */
export const canOpenAddress = (url: string): Promise<boolean> => Linking.canOpenURL(url).catch(() => false);
