import { Page } from '../../../components/layout/Page';
import { FadeIn } from '../../../components/motion/FadeIn';
import { Button } from '../../../design-system/Button';
import { StaticCard } from '../../../design-system/StaticCard';
import { Text } from '../../../design-system/Text';
import { ErrorIllustration } from '../../../images/resultIllustrations';
import { seatChooserTexts as text } from './seatChooserTexts';

interface SeatChooserFailedViewProps {
  onGoBack: () => void;
  onReserveSeatAutomatically: () => void;
}

const InfoCard = ({ onGoBack, onReserveSeatAutomatically }: SeatChooserFailedViewProps) => (
  <StaticCard colorScheme="white" padding={2}>
    <Text variant="sm" textAlign="center" marginBottom={3}>
      {text('seat_map_could_not_be_downloaded')}
    </Text>
    <Button variant="secondary" size="lg" marginBottom={2} onPress={onReserveSeatAutomatically}>
      {text('get_a_seat_automatically_assigned')}
    </Button>
    <Button
      variant="primary"
      size="lg"
      accessibilityLabel={text('dont_assign_seat_automatically_accessibility_label')}
      onPress={onGoBack}
    >
      {text('go_back_to_departures_btn')}
    </Button>
  </StaticCard>
);

/** The map has failed: the backend can still choose a seat. */
export const SeatChooserFailedView = (props: SeatChooserFailedViewProps) => (
  <Page justifyContent="center" padding={4} gap={2}>
    <FadeIn style={{ alignItems: 'center', gap: 12 }}>
      <ErrorIllustration width="30%" />
      <Text
        variant="lg"
        fontWeight="bold"
        textAlign="center"
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
      >
        {text('could_not_reserve_seat')}
      </Text>
    </FadeIn>
    <FadeIn duration={500} delay={800}>
      <InfoCard {...props} />
    </FadeIn>
  </Page>
);
