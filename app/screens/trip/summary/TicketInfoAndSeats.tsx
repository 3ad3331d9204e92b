import type { ReactNode } from 'react';
import { DashedLine } from '../../../components/layout/DashedLine';
import { Box } from '../../../design-system/Box';
import { AlignWithFirstLine } from '../../../design-system/base/AlignWithFirstLine';
import { SeatOutline24Icon, SleepOutline24Icon, TicketOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import type { AddonProduct, BoughtProduct, BoughtSeat } from '../../../travel/trips/boughtLeg';
import { isBedReservation, isSleepReservation } from '../../../travel/trips/validationJourney';
import { tripScreenTexts } from '../tripScreenTexts';
import { getTicketAddonIcon } from './getTicketAddonIcon';
import { getSeatReservationText } from './reservedPlaceLabels';

interface TicketInfoAndSeatsProps {
  reservations: BoughtSeat[];
  products?: BoughtProduct[] | undefined;
  addonProducts?: AddonProduct[] | undefined;
}

/** The tickets, seats and extras for one ride. */
export const TicketInfoAndSeats = ({ reservations, products = [], addonProducts = [] }: TicketInfoAndSeatsProps) => (
  <Box>
    <DashedLine />
    {products.map(({ name, count }) => (
      <Box key={name} accessible accessibilityLabel={tripScreenTexts('number_of_tickets_and_type')(count, name)}>
        <LegProduct name={name} count={count} icon={<TicketOutline24Icon />} />
      </Box>
    ))}
    <Seats reservations={reservations} />
    {reservations.length > 0 ? <DashedLine /> : null}
    {addonProducts.map(({ name, count, type }) => (
      <LegProduct key={name} name={name} count={count} icon={getTicketAddonIcon(type)} />
    ))}
  </Box>
);

const Seats = ({ reservations }: Pick<TicketInfoAndSeatsProps, 'reservations'>) =>
  reservations.map((reservation, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: two reservations can be equal
    <SeatsPerCompartmentComponent key={index} reservation={reservation} />
  ));

const SeatsPerCompartmentComponent = ({ reservation }: { reservation: BoughtSeat }) => (
  <Row
    icon={
      isSleepReservation(reservation) || isBedReservation(reservation) ? <SleepOutline24Icon /> : <SeatOutline24Icon />
    }
    text={getSeatReservationText(reservation)}
    isBold
  />
);

const LegProduct = ({ name, count, icon }: BoughtProduct & { icon: ReactNode }) => (
  <>
    <Row icon={icon} text={count > 1 ? `${count} x ${name}` : name} />
    <DashedLine />
  </>
);

const Row = ({ icon, text, isBold = false }: { icon: ReactNode; text: string; isBold?: boolean }) => (
  <Box flexDirection="row" alignItems="flex-start" gap={1} marginVertical={1.5}>
    <AlignWithFirstLine>{icon}</AlignWithFirstLine>
    <Text variant="sm" fontWeight={isBold ? 'bold' : 'normal'} flex={1}>
      {text}
    </Text>
  </Box>
);
