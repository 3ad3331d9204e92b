import { LoadFailure } from '../../components/messages/LoadFailure';
import { getLoadableErrorMessage, hasError, type LocalLoadable } from '../../core/remoteData/LocalLoadable';
import { zoneTicketTexts as text } from './zoneTicketTexts';

interface OfferFailureProps {
  loadable: LocalLoadable<unknown>;
  hasStopWithoutZone: boolean;
  onTryAgain: () => void;
}

/** Why there is nothing to buy. */
export function OfferFailure({ loadable, hasStopWithoutZone, onTryAgain }: OfferFailureProps) {
  if (!hasError(loadable) && !hasStopWithoutZone) return null;
  const message = hasStopWithoutZone
    ? text('no_products_found')
    : getLoadableErrorMessage(loadable, text('offer_failed'));
  // The same search would find nothing again.
  const canTryAgain = message !== text('no_products_found');
  return <LoadFailure message={message} onRetry={canTryAgain ? onTryAgain : undefined} />;
}
