import { formatToHoursAndMinutes } from '../../core/formatting/durations';
import { hasValue, type LocalLoadable } from '../../core/remoteData/LocalLoadable';
import { useFeatureFlag } from '../../core/toggles/featureToggles';
import { Box } from '../../design-system/Box';
import { ExpandableAlert } from '../../design-system/ExpandableAlert';
import { StaticAlert } from '../../design-system/StaticAlert';
import { PassengerType } from '../../travel/period-products/zonePassengers';
import { type SingleTicketProducts, VOVAV_ZONE_1 } from '../../travel/period-products/zoneTicketProducts';
import { VovavSkolefriTicketWarningBox } from '../booking/stack/order-summary/VovavSkolefriTicketWarningBox';
import { zoneTicketTexts as text } from './zoneTicketTexts';

interface ZoneTicketInfoBoxProps {
  offerLoadable: LocalLoadable<SingleTicketProducts>;
  infoMessage: string | undefined;
}

/** Where the offered ticket is valid, and for how long. */
export function ZoneTicketInfoBox({ offerLoadable, infoMessage }: ZoneTicketInfoBoxProps) {
  const hasSkolefriInformation = useFeatureFlag('show-skolefri-ticket-information');
  const offer = hasValue(offerLoadable) ? offerLoadable.content : undefined;
  const product = offer?.products[0];
  if (!offer || !product) return null;
  const { zoneData, durationDetails } = product;
  const minutes = durationDetails?.durationInMinutes ?? 0;
  const duration = minutes > 0 ? `, ${formatToHoursAndMinutes(minutes)}` : '';
  const heading = `${text('valid')} ${zoneData?.description ?? ''}${duration}`;
  const hasChildInZone1 =
    [zoneData?.fromId, zoneData?.toId].every((id) => id === VOVAV_ZONE_1) &&
    (offer.passengerInformation?.passengers ?? []).some(({ type }) => type === PassengerType.CHILD);
  return (
    <Box gap={2}>
      {hasSkolefriInformation && hasChildInZone1 ? <VovavSkolefriTicketWarningBox /> : null}
      {infoMessage ? (
        <ExpandableAlert variant="info" heading={heading}>
          {infoMessage}
        </ExpandableAlert>
      ) : (
        <StaticAlert variant="info" heading={heading} />
      )}
    </Box>
  );
}
