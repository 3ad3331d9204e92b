import type { ReactElement } from 'react';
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
import { Text } from '../../../design-system/Text';
import { useFontScale } from '../../../platform/fontScale';
import { type BookedLeg, isTrainSeat } from '../../../travel/orders/journeyRecords';
import type { BookingDetails } from '../../../travel/orders/orderRecords';
import { orderInfoSingleTicketTexts as text } from './repeatSingleTicketTexts';

const events = createAnalyticsEvents('REBUY_SINGLE_TICKET_PERSON_CLICKED');

const ICON_COLUMN = 18;

const getSeatsText = ({ seats, selectedAccommodation }: BookedLeg): string =>
  seats.length > 0
    ? seats
        .filter(isTrainSeat)
        .map(({ seatNumber, carNumber }) => text('seat')(String(seatNumber ?? ''), String(carNumber ?? '')))
        .join('\n')
    : (selectedAccommodation?.name ?? '');

interface OrderInfoSinlgeTicketLabelsProps {
  bookingDetails: BookingDetails;
  /** The discount on frequent journeys holds for it. */
  isLadderfare: boolean;
}

/** Who travels, with which ticket and in which seat: at once where there is room for it, else on a press. */
export function OrderInfoSinlgeTicketLabels({ bookingDetails, isLadderfare }: OrderInfoSinlgeTicketLabelsProps) {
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
          <Row icon={<PersonOutline24Icon width={ICON_COLUMN} height={ICON_COLUMN} />}>{product.description}</Row>
        </PressArea>
      ) : null}
      {product?.name ? (
        <Row
          icon={
            isLadderfare ? (
              <LadderfareOutline24Icon width={ICON_COLUMN} height={ICON_COLUMN} />
            ) : (
              <TicketOutline24Icon width={ICON_COLUMN} height={ICON_COLUMN} />
            )
          }
        >
          {product.name}
        </Row>
      ) : null}
      {seats ? <Row icon={<SeatOutline24Icon width={ICON_COLUMN} height={ICON_COLUMN} />}>{seats}</Row> : null}
    </Box>
  );
  if (hasRoom) return rows;
  return (
    <Expandable title={text('details')} marginHorizontal="-2">
      {rows}
    </Expandable>
  );
}

const Row = ({ icon, children }: { icon: ReactElement; children: string }) => (
  <Box flexDirection="row" alignItems="center" gap={1}>
    <Box width={ICON_COLUMN} alignItems="center">
      {icon}
    </Box>
    <Text variant="sm" flexShrink={1}>
      {children}
    </Text>
  </Box>
);
