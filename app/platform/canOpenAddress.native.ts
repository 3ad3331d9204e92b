import { Linking } from 'react-native';

/** Whether an app for this kind of address is on the phone. */
export const canOpenAddress = (url: string): Promise<boolean> => Linking.canOpenURL(url);
