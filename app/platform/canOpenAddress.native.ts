import { Linking } from 'react-native';

/** Whether an installed app can open this address. On iOS always false for schemes that the host doesn't declare. */
export const canOpenAddress = (url: string): Promise<boolean> => Linking.canOpenURL(url).catch(() => false);
