import { Share } from 'react-native';
import type { ShareText } from './types';
import { layOverApp } from './windowsOverApp';

/** Resolves to "shared" whatever the traveller does in the share sheet. */
export const shareText: ShareText = async (message) => {
  await layOverApp(Share.share({ message }));
  return 'shared';
};
