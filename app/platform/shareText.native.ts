import { Share } from 'react-native';
import type { ShareText } from './types';
import { layOverApp } from './windowsOverApp';

/** What the traveller does in the sheet is nobody's business. */
export const shareText: ShareText = async (message) => {
  await layOverApp(Share.share({ message }));
  return 'shared';
};
