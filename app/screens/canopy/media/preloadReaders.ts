import { preloadPdfPage } from '../../../components/pdf/LoadedPdfPage';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { loadSoundPlayer } from '../../../platform/soundPlayer';

/** A browser loads them over the network, which a tunnel doesn't have. */
export function preloadReaders(): void {
  preloadPdfPage();
  loadSoundPlayer().catch(doNothingAndReturnUndefined);
}
