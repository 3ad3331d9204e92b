import type { Currency } from '../../../core/formatting/Currency';
import { getAmountFromOereWithCurrency } from '../../../core/formatting/money';
import { isUsingEnglishLanguage } from '../../../core/texts/currentLanguage';
import { AppHeader, AppHeaderTitle } from '../../../design-system/AppHeader';
import { Box } from '../../../design-system/Box';
import { ExpandableBox } from '../../../design-system/ExpandableBox';
import { SeatFill24Icon, WagonOutline24Icon } from '../../../design-system/icons';
import { SafeAreaBox } from '../../../design-system/SafeAreaBox';
import { Text } from '../../../design-system/Text';
import type { BookedLeg } from '../../../travel/orders/journeyRecords';
import { getFromAndToStop } from '../../../travel/orders/segments';
import { getFromAndToText } from '../../../travel/places/getFromAndToText';
import type { ChosenSeat } from '../seat-map/ChosenSeat';
import { seatMapTexts } from '../seatMapTexts';

interface SeatReservationHeaderProps {
  chosenSeats: ChosenSeat[] | undefined;
  onClose: () => void;
  currentLeg: BookedLeg;
  /** The currency of the order. */
  currency: Currency;
}

/** The header above a seat map: its leg and the chosen seats. */
export function SeatReservationHeader({ chosenSeats, onClose, currentLeg, currency }: SeatReservationHeaderProps) {
  const { from, to } = getFromAndToStop(currentLeg);
  return (
    <>
      <AppHeader colorScheme="light" onClose={onClose}>
        <AppHeaderTitle variant="lg" colorScheme="light" heading={seatMapTexts('choose_seat')} />
      </AppHeader>
      <SafeAreaBox safeEdges={['left', 'right']} backgroundColor="white" paddingHorizontal={3} paddingBottom={2}>
        <Text variant="md" fontWeight="bold" textAlign="center">
          {getFromAndToText({ from: from?.displayName ?? '', to: to?.displayName ?? '' })}
        </Text>
        <ExpandableBox isExpanded={chosenSeats !== undefined}>
          <Box flexDirection="row" flexWrap="wrap" justifyContent="center" gap={1} paddingTop={1}>
            {chosenSeats
              ?.filter(({ seatNumber }) => seatNumber)
              .map((seat) => (
                <SeatChip
                  key={`${seat.carNumber} ${seat.seatNumber}${seat.seatLetter}`}
                  {...seat}
                  currency={currency}
                />
              ))}
          </Box>
        </ExpandableBox>
      </SafeAreaBox>
    </>
  );
}

function formatSeatPriceString(price: number, currency: Currency): string {
  const amount = getAmountFromOereWithCurrency(price, currency);
  return isUsingEnglishLanguage() ? ` (${amount})` : ` (+${amount})`;
}

function SeatChip({
  carNumber,
  seatNumber = '',
  seatLetter = '',
  price,
  currency,
}: ChosenSeat & { currency: Currency }) {
  const hasCar = carNumber !== undefined && Number(carNumber) !== 0;
  const seat = `${seatNumber}${seatLetter}${price ? formatSeatPriceString(price, currency) : ''}`;
  const word = seatMapTexts('seat');
  return (
    <Box
      accessible
      accessibilityRole="image"
      accessibilityLabel={
        hasCar ? `${seatMapTexts('car')} ${carNumber}, ${word.toLowerCase()} ${seat}` : `${word} ${seat}`
      }
      flexDirection="row"
      alignItems="center"
      gap={1}
      paddingHorizontal={2}
      paddingVertical={1}
      backgroundColor="seaMist"
      borderRadius="lg"
    >
      {hasCar && (
        <>
          <WagonOutline24Icon />
          <Text variant="sm" fontWeight="bold">
            {carNumber}
          </Text>
        </>
      )}
      <SeatFill24Icon />
      <Text variant="sm" fontWeight="bold">
        {seat}
      </Text>
    </Box>
  );
}
