import { FadeIn } from '../../../components/motion/FadeIn';
import { Box } from '../../../design-system/Box';
import { useHasLargeText } from '../../../design-system/base/useTextGrowth';
import { Text } from '../../../design-system/Text';
import { Authority, type StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { StepfareTicketIllustrationLarge } from '../activation/StepfareTicketIllustrationLarge';
import { stepfareTexts } from '../stepfareTexts';

interface StepfareAmountUsedProps {
  period: StepfarePeriod;
  periodIsExpired: boolean;
}

const toKroner = (oere: number): number => Math.ceil(oere / 100);

/** What the trips have cost, against the price of a season ticket. */
export function StepfareAmountUsed({ period, periodIsExpired }: StepfareAmountUsedProps) {
  const { countedTrips, upcomingTrips, seasonTicketPrice, authority } = period;
  const spent = [...countedTrips, ...upcomingTrips].reduce((sum, { price }) => sum + price, 0);
  const isSwedish = authority === Authority.NORRLAND;
  const hasLargeText = useHasLargeText(); // with large text, the price needs the full width
  return (
    <FadeIn delay={150}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap={3}
        padding={3}
        borderRadius="md"
        backgroundColor={periodIsExpired ? 'lightBlue' : 'cloudy'}
      >
        {hasLargeText ? null : <StepfareTicketIllustration />}
        <Box flex={1} alignItems="flex-end">
          <Text variant="xs">{stepfareTexts(periodIsExpired ? 'you_spent' : 'you_have_spent')}</Text>
          <Text variant="2xl" color="ocean" textAlign="right">
            {stepfareTexts('price')(toKroner(spent), isSwedish)}
          </Text>
          <Text variant="sm" textAlign="right">
            {stepfareTexts('price_season_ticket')(toKroner(seasonTicketPrice), isSwedish)}
          </Text>
        </Box>
      </Box>
    </FadeIn>
  );
}

const StepfareTicketIllustration = () => <StepfareTicketIllustrationLarge width={72} />;
