import { hasValue, isLoading } from '../../core/remoteData/LocalLoadable';
import { Box } from '../../design-system/Box';
import { Text } from '../../design-system/Text';
import { getZoneOfferRollingDiscountInfo } from '../../travel/orders/discountInfos';
import { RollingDiscountInfo } from '../period-discounts/rolling/RollingDiscountInfo';
import { DateSelection } from '../period-purchase/start-time/DateSelection';
import { ViaZoneBox } from '../stop-and-zone-search/ViaZoneBox';
import { OfferFailure } from './OfferFailure';
import type { ZoneTicketChoice } from './useZoneTicketChoice';
import { ZoneTicketInfoBox } from './ZoneTicketInfoBox';
import { ZONE_TICKET_ORIGIN } from './zoneTicketEvents';
import { zoneTicketTexts as text } from './zoneTicketTexts';

interface ZoneTicketOptionsProps {
  choice: ZoneTicketChoice;
  /** The message of the operator. */
  infoMessage: string | undefined;
}

/** The options below the stops, and information about the ticket. */
export function ZoneTicketOptions({ choice, infoMessage }: ZoneTicketOptionsProps) {
  const { start, sendToOthers } = choice;
  const { loadable, searchAgain } = choice.offer;
  return (
    <>
      <ViaZoneBox {...choice.viaZones} isLoading={isLoading(loadable)} />
      <Box gap={1}>
        <DateSelection
          selectedTime={start.startTime}
          onDatetimeChanged={start.setStartTime}
          originForTracking={ZONE_TICKET_ORIGIN}
          isDisabled={sendToOthers}
        />
        {sendToOthers ? <Text variant="sm">{text('start_of_sent_ticket')}</Text> : null}
      </Box>
      <OfferFailure loadable={loadable} hasStopWithoutZone={choice.hasStopWithoutZone} onTryAgain={searchAgain} />
      <ZoneTicketInfoBox offerLoadable={loadable} infoMessage={infoMessage} />
      {hasValue(loadable) ? (
        <RollingDiscountInfo discountInfos={getZoneOfferRollingDiscountInfo(loadable.content)} />
      ) : null}
    </>
  );
}
