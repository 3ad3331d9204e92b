import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { isShortScreen } from '../../../core/device/device';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { Expandable } from '../../../design-system/Expandable';
import {
  LadderfareOutline24Icon,
  PersonOutline24Icon,
  SeatOutline24Icon,
  TicketOutline24Icon,
} from '../../../design-system/icons';
import { useFontScale } from '../../../platform/fontScale';
import { type BookedLeg, isTrainSeat } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { ICON_COLUMN, IconRow } from '../IconRow';
import { orderInfoSingleTicketTexts as text } from './repeatSingleTicketTexts';

const events = createAnalyticsEvents('REBUY_SINGLE_TICKET_PERSON_CLICKED');

const getSeatsText = ({ seats, selectedAccommodation }: BookedLeg): string =>
  seats.length > 0
    ? seats
        .filter(isTrainSeat)
        .map(({ seatNumber, carNumber }) => text('seat')(String(seatNumber ?? ''), String(carNumber ?? '')))
        .join('\n')
    : (selectedAccommodation?.name ?? '');

interface OrderInfoSingleTicketRowsProps {
  bookingDetails: BookingDetails;
  /** Whether the discount for frequent journeys applies. */
  isLadderfare: boolean;
}

/** Passenger, ticket and seat. On small screens or with large text, they are collapsed. */
export function OrderInfoSingleTicketRows({ bookingDetails, isLadderfare }: OrderInfoSingleTicketRowsProps) {
  const hasRoom = useFontScale() <= 1 && !isShortScreen();
  const segment = bookingDetails.journeys[0]?.segments[0];
  if (!segment) return null;
  const product = segment.priceConfiguration.products?.[0];
  const [leg] = segment.legs;
  const seats = leg ? getSeatsText(leg) : '';
  const rows = (
    <Box gap={1}>
      {product?.description ? (
        <PressArea accessible={false} onPress={() => events.REBUY_SINGLE_TICKET_PERSON_CLICKED()}>
          <IconRow icon={<PersonOutline24Icon width={ICON_COLUMN} height={ICON_COLUMN} />}>
            {product.description}
          </IconRow>
        </PressArea>
      ) : null}
      {product?.name ? (
        <IconRow
          icon={
            isLadderfare ? (
              <LadderfareOutline24Icon width={ICON_COLUMN} height={ICON_COLUMN} />
            ) : (
              <TicketOutline24Icon width={ICON_COLUMN} height={ICON_COLUMN} />
            )
          }
        >
          {product.name}
        </IconRow>
      ) : null}
      {seats ? <IconRow icon={<SeatOutline24Icon width={ICON_COLUMN} height={ICON_COLUMN} />}>{seats}</IconRow> : null}
    </Box>
  );
  if (hasRoom) return rows;
  return (
    <Expandable title={text('details')} marginHorizontal="-2">
      {rows}
    </Expandable>
  );
}
