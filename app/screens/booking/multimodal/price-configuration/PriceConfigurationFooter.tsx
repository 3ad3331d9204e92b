import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { getPriceString } from '../../../../core/formatting/money';
import { isLoading as isLoadableLoading, type LocalLoadable } from '../../../../core/remoteData/LocalLoadable';
import { type BookingStateWithDetails, isLoading } from '../../../../travel/orders/bookingState';
import type { Journeys } from '../../../../travel/orders/journeyRecords';
import { getPublicTransportLeg } from '../../../../travel/orders/segments';
import { BookingFooter } from '../../summary/BookingFooter';
import { PriceDetailsModal } from './PriceDetailsModal';

interface PriceConfigurationFooterProps {
  bookingState: BookingStateWithDetails;
  buttonText: string;
  onPress: () => void;
  /** The segment being configured. Undefined when all segments are done. */
  currentSegmentIndex?: number;
  continueShouldBeDisabled?: boolean;
  loadableState?: LocalLoadable<unknown>;
}

const getConfiguredLegIds = (journeys: Journeys[], segmentIndex: number): string[] =>
  journeys
    .flatMap(({ segments }) => segments.slice(0, segmentIndex + 1))
    .flatMap(({ legs }) => legs)
    .map(({ originalLeg }) => originalLeg.id);

/** The current price of the order and the button to continue, which also works after a failed change. */
export function PriceConfigurationFooter({
  bookingState,
  buttonText,
  onPress,
  currentSegmentIndex,
  continueShouldBeDisabled = false,
  loadableState,
}: PriceConfigurationFooterProps) {
  const details = useDisclosure();
  const { order, journeys } = bookingState.bookingDetails;
  if (journeys.length === 0) return null;
  const totalLegsInJourney = journeys.flatMap(({ originalItinerary }) => getPublicTransportLeg(originalItinerary));
  const legIdsConfigured = getConfiguredLegIds(journeys, currentSegmentIndex ?? totalLegsInJourney.length - 1);
  const isBusy = isLoading(bookingState) || (loadableState !== undefined && isLoadableLoading(loadableState));
  return (
    <>
      <BookingFooter
        buttonText={buttonText}
        onButtonPressed={onPress}
        isButtonLoading={isBusy}
        isButtonDisabled={isBusy || continueShouldBeDisabled}
        price={getPriceString(order.totalPrice, true)}
        showFromPriceText={totalLegsInJourney.length !== legIdsConfigured.length}
        onShowDetailsButtonPressed={details.onOpen}
        isShowingDetails={details.isOpen}
      />
      <PriceDetailsModal
        order={order}
        totalLegsInJourney={totalLegsInJourney}
        legIdsConfigured={legIdsConfigured}
        isVisible={details.isOpen}
        onClose={details.onClose}
      />
    </>
  );
}
