import { useState } from 'react';
import { ChoiceDrawer } from '../../components/dialogs/ChoiceDrawer';
import { SlideIn } from '../../components/motion/SlideIn';
import { Stack } from '../../design-system/Stack';
import { chooseOperatorTexts as text } from './chooseOperatorTexts';
import { OperatorItem, type ShownOperator } from './OperatorItem';
import { operatorChoiceEvents } from './operatorChoiceEvents';

interface ChooseOperatorModalProps<Operator> {
  isVisible: boolean;
  currentOperator?: Operator | undefined;
  operators: Operator[];
  originForTracking: string;
  onOperatorUpdateConfirm: (operator: Operator) => void;
  onClose: () => void;
}

const PAUSE_BETWEEN_ROWS = 80;

/** The list of operators. The marked one is selected, however the traveller closes the list. */
export function ChooseOperatorModal<Operator extends ShownOperator>({
  isVisible,
  currentOperator,
  operators,
  originForTracking,
  onOperatorUpdateConfirm,
  onClose,
}: ChooseOperatorModalProps<Operator>) {
  const [known, setKnown] = useState(currentOperator);
  const [marked, setMarked] = useState(currentOperator);
  if (known?.id !== currentOperator?.id) {
    setKnown(currentOperator);
    setMarked(currentOperator);
  }

  const confirm = () => {
    if (marked && marked.id !== currentOperator?.id) {
      onOperatorUpdateConfirm(marked);
      operatorChoiceEvents.LOCAL_OPERATOR_CHANGED({
        origin: originForTracking,
        from: currentOperator?.id ?? 'empty',
        to: marked.id,
      });
      if (originForTracking === 'zone-ticket') operatorChoiceEvents.LOCAL_OPERATOR_CHANGED_ZONE();
      if (originForTracking === 'season-ticket-local-operators') operatorChoiceEvents.LOCAL_OPERATOR_CHANGED_SEASON();
    }
    onClose();
  };

  return (
    <ChoiceDrawer
      isVisible={isVisible}
      title={text('choose_operator')}
      closeBy="arrow"
      onClose={confirm}
      confirmText={text('confirm_button_title')}
      onConfirm={confirm}
      isConfirmDisabled={!marked}
    >
      <Stack spacing={2} role="radiogroup" accessibilityLabel={text('choose_operator')}>
        {operators.map((operator, index) => (
          <SlideIn key={operator.id} inverse delay={index * PAUSE_BETWEEN_ROWS}>
            <OperatorItem operator={operator} isSelected={operator.id === marked?.id} onPress={setMarked} />
          </SlideIn>
        ))}
      </Stack>
    </ChoiceDrawer>
  );
}
