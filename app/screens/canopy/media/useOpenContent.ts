import { useSetAtom } from 'jotai';
import { useRef } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { playContent } from './currentAudio';
import { type LocalContent, openContent } from './localContent';
import { isSound } from './loyaltyMedia';
import { mediaTexts } from './mediaTexts';

/** Opens a paper in the reader, and plays what is to be heard. */
export function useOpenContent() {
  const navigation = useNavigation();
  const setSnackbar = useSetAtom(bottomSnackbarStateAtom);
  const isOpening = useRef(false);
  return async (content: LocalContent) => {
    if (isOpening.current) return;
    isOpening.current = true;
    try {
      if (isSound(content)) {
        if (await playContent(content)) return;
      } else {
        const sourceUri = await openContent(content);
        if (sourceUri) {
          return navigation.navigate(MainAppRoute.PDF_VIEW_MODAL_STACK, { sourceUri, pdfId: content.id });
        }
      }
      setSnackbar({ text: mediaTexts('file_is_gone'), variant: 'error' });
    } finally {
      isOpening.current = false;
    }
  };
}
