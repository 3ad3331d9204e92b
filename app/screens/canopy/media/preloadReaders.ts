import { preloadPdfPage } from '../../../components/pdf/LoadedPdfPage';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { loadSoundPlayer } from '../../../platform/soundPlayer';

/** Browsers load the readers over the network, which may be missing later. */
export function preloadReaders(): void {
  preloadPdfPage();
  loadSoundPlayer().catch(doNothingAndReturnUndefined);
}
