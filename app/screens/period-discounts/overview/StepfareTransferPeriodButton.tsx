import { ButtonPair } from '../../../components/buttons/ButtonPair';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { useAlertState } from '../../../components/dialogs/useAlertState';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useOneAtATime } from '../../../core/lifecycle/useOneAtATime';
import { changeOwnData } from '../../../core/session/changeOwnData';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Heading } from '../../../design-system/Heading';
import { Text } from '../../../design-system/Text';
import { ErrorIllustration } from '../../../images/resultIllustrations';
import { getStepfareDetails } from '../../../travel/period-discounts/stepfareApi';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import { useStepfarePeriods } from '../../../travel/period-discounts/useStepfarePeriods';
import { movePeriodTexts as text } from './movePeriodTexts';
import { useTransferStepfarePeriod } from './useTransferStepfarePeriod';

/** The button that moves a period to this phone. Hidden until the number of remaining moves is known. */
export function StepfareTransferPeriodButton({ period }: { period: StepfarePeriod }) {
  const { transferStepfarePeriodToThisDevice, availableTransferesLeft } = useTransferStepfarePeriod(period.id);
  const { updatePeriod } = useStepfarePeriods('ACTIVE');
  const { showAlert } = useAlertState();
  const dialog = useDisclosure();
  const { isBusy, run } = useOneAtATime();
  if (availableTransferesLeft === undefined) return null;

  const transfer = async (): Promise<void> => {
    dialog.onClose();
    const outcome = await changeOwnData({
      send: transferStepfarePeriodToThisDevice,
      load: () => getStepfareDetails(period.id),
      isDone: ({ belongsToCurrentDevice }) => belongsToCurrentDevice,
      addition: `move of the period ${period.id}`, // a second request would use up another move
    });
    if (outcome.type === 'left') return;
    if (outcome.type !== 'done') showAlert({ defaultText: text('move_period_failed'), error: outcome.error });
    else if (outcome.now) void updatePeriod(outcome.now);
  };

  return (
    <Box alignItems="center">
      <Button variant="primary" size="sm" isLoading={isBusy} onPress={dialog.onOpen}>
        {text('get_period')}
      </Button>
      <DialogBox isVisible={dialog.isOpen} onClose={dialog.onClose}>
        {availableTransferesLeft > 0 ? (
          <Question isLastMove={availableTransferesLeft === 1} onYes={() => run(transfer)} onNo={dialog.onClose} />
        ) : (
          <NoMovesLeft onClose={dialog.onClose} />
        )}
      </DialogBox>
    </Box>
  );
}

const Question = ({ isLastMove, onYes, onNo }: { isLastMove: boolean; onYes: () => void; onNo: () => void }) => (
  <Box gap={3}>
    <Heading variant="lg" fontWeight="bold" textAlign="center">
      {text('move_period_header')}
    </Heading>
    <Text variant="sm" textAlign="center">
      {text('move_period_text')}
    </Text>
    {isLastMove ? (
      <Text variant="sm" textAlign="center">
        {text('move_period_text_part_2')}
      </Text>
    ) : null}
    <ButtonPair>
      <Button variant="tertiary" size="lg" onPress={onNo}>
        {text('no_thanks')}
      </Button>
      <Button variant="primary" size="lg" onPress={onYes}>
        {text('yes_get_stepfare')}
      </Button>
    </ButtonPair>
  </Box>
);

const NoMovesLeft = ({ onClose }: { onClose: () => void }) => (
  <Box gap={3} alignItems="center">
    <ErrorIllustration width="36%" />
    <Heading variant="lg" fontWeight="bold" textAlign="center">
      {text('move_period_error_header')}
    </Heading>
    <Text variant="sm" textAlign="center">
      {text('move_period_error_text')}
    </Text>
    <Button variant="tertiary" size="lg" onPress={onClose}>
      {text('close_button')}
    </Button>
  </Box>
);
