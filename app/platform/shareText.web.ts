import type { ShareText } from './types';

/** Copies the text if the browser can't share. */
export const shareText: ShareText = async (text) => {
  if (!navigator.share) {
    await navigator.clipboard.writeText(text);
    return 'copied';
  }
  await navigator.share({ text }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error; // an AbortError means that the traveller cancelled
  });
  return 'shared';
};
