import { Share } from 'react-native';
import { trackSystemWindow } from './systemWindows';
import type { ShareText } from './types';

/** Resolves to "shared" whatever the traveller does in the share sheet. */
export const shareText: ShareText = async (message) => {
  await trackSystemWindow(Share.share({ message }));
  return 'shared';
};
