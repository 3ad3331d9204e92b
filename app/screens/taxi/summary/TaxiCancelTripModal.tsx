import { type ReactNode, useState } from 'react';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { Page } from '../../../components/layout/Page';
import { Button } from '../../../design-system/Button';
import { Text } from '../../../design-system/Text';
import { TaxiFullScreenModalBasic } from '../parts/TaxiFullScreenModalBasic';
import { taxiSummaryTexts } from './taxiSummaryTexts';

interface TaxiCancelTripModalProps {
  isVisible: boolean;
  onClose: () => void;
  isLoading: boolean;
  onCancelTrip: () => void;
  /** Dialogs on top of this modal. */
  children?: ReactNode;
}

const doNothing = () => {};

/** Explains the consequences before the ride is cancelled. */
export function TaxiCancelTripModal({
  isVisible,
  onClose,
  isLoading,
  onCancelTrip,
  children,
}: TaxiCancelTripModalProps) {
  const [isAsking, setIsAsking] = useState(false);
  const cancel = {
    variant: 'secondary',
    size: 'lg',
    accessibilityLabel: taxiSummaryTexts('cancellation_trip_button_accessibility'),
    children: taxiSummaryTexts('cancellationTripButton'),
  } as const;
  return (
    <TaxiFullScreenModalBasic isVisible={isVisible} onClose={isLoading ? doNothing : onClose}>
      <Page isTopmost padding={4} paddingTop={11}>
        <Text variant="md" fontWeight="bold" accessibilityRole="header">
          {taxiSummaryTexts('cancel_or_edit_departure')}
        </Text>
        <Section
          header={taxiSummaryTexts('cancel_trip_modal_header')}
          text={taxiSummaryTexts('cancel_trip_modal_info')}
        />
        <Section
          header={taxiSummaryTexts('change_pickuptime_header')}
          text={taxiSummaryTexts('change_pickuptime_info')}
        />
        <Button {...cancel} marginTop={5} isLoading={isLoading} onPress={() => setIsAsking(true)} />
      </Page>

      <DialogBox isVisible={isAsking} onClose={() => setIsAsking(false)}>
        <Text variant="sm" fontWeight="bold" textAlign="center" marginBottom={3} accessibilityRole="header">
          {taxiSummaryTexts('cancel_trip_dialogbox_header')}
        </Text>
        <Button
          {...cancel}
          onPress={() => {
            setIsAsking(false);
            onCancelTrip();
          }}
        />
      </DialogBox>
      {children}
    </TaxiFullScreenModalBasic>
  );
}

const Section = ({ header, text }: { header: string; text: string }) => (
  <>
    <Text variant="sm" fontWeight="bold" marginTop={3} accessibilityRole="header">
      {header}
    </Text>
    <Text variant="sm" marginTop={0.5}>
      {text}
    </Text>
  </>
);
