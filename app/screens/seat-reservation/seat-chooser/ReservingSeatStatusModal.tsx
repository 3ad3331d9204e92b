import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { FadeIn } from '../../../components/motion/FadeIn';
import { Button } from '../../../design-system/Button';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Text } from '../../../design-system/Text';
import { ErrorIllustration, SuccessIllustration } from '../../../images/resultIllustrations';
import { seatCancellationTexts } from '../seatCancellationTexts';
import { Status } from './Status';
import { seatChooserTexts as text } from './seatChooserTexts';

const Centred = ({ children }: { children: ReactNode }) => (
  <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 24 }}>{children}</ScrollView>
);

const centredStyle = { alignItems: 'center', gap: 12 } as const;

const ReservingSeat = () => <ContentLoader>{text('reserving_seat')}</ContentLoader>;

const SeatReserved = () => (
  <FadeIn duration={200} style={centredStyle}>
    <SuccessIllustration width="35%" />
    <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header" accessibilityLiveRegion="polite">
      {text('seat_reserved')}
    </Text>
  </FadeIn>
);

interface NotReservedProps {
  /** Whether the outcome is unknown. */
  isUnclear: boolean;
  onClose: () => void;
}

const NotReserved = ({ isUnclear, onClose }: NotReservedProps) => (
  <>
    <FadeIn duration={300} style={centredStyle}>
      {isUnclear ? null : <ErrorIllustration width="36%" />}
      <Text
        variant="lg"
        fontWeight="bold"
        textAlign="center"
        accessibilityRole="header"
        accessibilityLiveRegion="polite"
      >
        {isUnclear ? seatCancellationTexts('no_answer_yet') : text('could_not_reserve_seat')}
      </Text>
      <Text variant="sm" textAlign="center">
        {text('could_not_reserve_spot_explanation')}
      </Text>
    </FadeIn>
    <FadeIn duration={300} delay={500}>
      <Button variant="secondary" size="lg" marginTop={4} onPress={onClose}>
        {text('go_back_to_departures_btn')}
      </Button>
    </FadeIn>
  </>
);

export function ReservingSeatStatusModal({ status, onClose }: { status: Status; onClose: () => void }) {
  switch (status) {
    case Status.isReservingSeat:
      return (
        <Centred>
          <ReservingSeat />
        </Centred>
      );
    case Status.seatReservedSuccessfully:
      return (
        <Centred>
          <SeatReserved />
        </Centred>
      );
    case Status.reservingSeatFailed:
    case Status.reservingSeatUnclear:
      return (
        <Centred>
          <NotReserved isUnclear={status === Status.reservingSeatUnclear} onClose={onClose} />
        </Centred>
      );
    default:
      return null;
  }
}
