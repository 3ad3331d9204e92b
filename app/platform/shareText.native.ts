import { Share } from 'react-native';
import type { ShareText } from './types';

/** What the traveller does in the sheet is nobody's business. */
export const shareText: ShareText = async (message) => {
  await Share.share({ message });
  return 'shared';
};
