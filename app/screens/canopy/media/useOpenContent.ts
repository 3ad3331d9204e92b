import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { playContent } from './currentAudio';
import { type LocalContent, openContent } from './localContent';
import { isSound } from './loyaltyMedia';

/** Opens publications in the reader and recordings in the player. */
export function useOpenContent() {
  const navigation = useNavigation();
  const { run } = useOneAtATime();
  return (content: LocalContent) =>
    run(async () => {
      if (isSound(content)) return playContent(content);
      const sourceUri = await openContent(content);
      if (sourceUri) navigation.navigate(MainAppRoute.PDF_VIEW_MODAL_STACK, { sourceUri, pdfId: content.id });
    });
}
