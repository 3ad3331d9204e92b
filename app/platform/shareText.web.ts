import type { ShareText } from './types';

/** Not every browser has a way to share. */
export const shareText: ShareText = async (text) => {
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return 'copied';
  }
  await navigator.share({ text }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error; // the traveller changed their mind
  });
  return 'shared';
};
