import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PulsatingRectangle } from '../../components/motion/PulsatingRectangle';
import {
  getLoadableErrorMessage,
  hasError,
  hasNoValue,
  hasValue,
  isLoading,
  type LocalLoadable,
} from '../../core/remoteData/LocalLoadable';
import type { Loadable } from '../../core/state/useLoadable';
import { Box } from '../../design-system/Box';
import { useTextGrowth } from '../../design-system/base/useTextGrowth';
import { PressableCard } from '../../design-system/PressableCard';
import { Text } from '../../design-system/Text';
import { getOperatorFullHorizontalLogo } from '../../travel/operators/getOperatorFullHorizontalLogo';
import { ChooseOperatorModal } from './ChooseOperatorModal';
import { chooseOperatorTexts as text } from './chooseOperatorTexts';
import { useReloadGeoLocation } from './localOperatorSources';
import type { ShownOperator } from './OperatorItem';
import { operatorChoiceEvents } from './operatorChoiceEvents';

interface LocalOperatorSelectorProps<Operator> {
  style?: StyleProp<ViewStyle>;
  setCurrentOperator: (operator: Operator) => void;
  operatorsLoadable: Loadable<Operator[]>;
  currentOperatorLoadable: LocalLoadable<Operator>;
  originForTracking: string;
}

/** Shows the current operator, with a button to change it. Only opens the list by itself if there is no operator. */
export function LocalOperatorSelector<Operator extends ShownOperator>({
  style,
  setCurrentOperator,
  operatorsLoadable,
  currentOperatorLoadable,
  originForTracking,
}: LocalOperatorSelectorProps<Operator>) {
  const [isOpen, setIsOpen] = useState(false);
  const reloadOperators = useReloadGeoLocation();
  const isMissing = hasNoValue(currentOperatorLoadable);
  // Closes the list again if a late answer provides the operator.
  useEffect(() => setIsOpen(isMissing), [isMissing]);

  const current = hasValue(currentOperatorLoadable) ? currentOperatorLoadable.content : undefined;
  const operators = operatorsLoadable.state === 'hasValue' ? operatorsLoadable.contents : [];
  // An empty list is treated like a failed request.
  const hasNoOperators = operatorsLoadable.state !== 'loading' && operators.length === 0;
  const open = () => {
    if (hasNoOperators) reloadOperators();
    setIsOpen(true);
    operatorChoiceEvents.CHANGE_LOCAL_OPERATOR_BUTTON();
  };
  const editLabel = text('edit_operator_button_accessibility');
  return (
    <Box style={style}>
      <PressableCard
        variant="floating"
        padding={2}
        accessibilityLabel={
          current ? `${text('current_operator_accessibility')} ${current.id} ${editLabel}` : editLabel
        }
        onPress={open}
      >
        <Box flexDirection="row" alignItems="center" gap={2}>
          <Box flex={1}>
            {current ? <OperatorName operator={current} /> : null}
            {isMissing ? <Text variant="sm">{text('choose_operator')}</Text> : null}
            {isLoading(currentOperatorLoadable) ? <PulsatingRectangle width="30%" height={20} /> : null}
          </Box>
          <Box
            borderWidth={1}
            borderColor="blackAlpha.400"
            borderRadius="xl"
            paddingHorizontal={2}
            paddingVertical={0.5}
          >
            <Text variant="sm">{text('edit_button_title')}</Text>
          </Box>
        </Box>
      </PressableCard>
      <Failure hasNoOperators={hasNoOperators} currentOperator={currentOperatorLoadable} />
      {operators.length > 0 ? (
        <ChooseOperatorModal
          isVisible={isOpen}
          currentOperator={current}
          operators={operators}
          originForTracking={originForTracking}
          onOperatorUpdateConfirm={setCurrentOperator}
          onClose={() => setIsOpen(false)}
        />
      ) : null}
    </Box>
  );
}

function OperatorName({ operator: { id, name } }: { operator: ShownOperator }) {
  const growth = useTextGrowth();
  return (
    getOperatorFullHorizontalLogo(id, 1.1 * growth) ?? (
      <Text variant="md" fontWeight="bold">
        {name}
      </Text>
    )
  );
}

interface FailureProps {
  hasNoOperators: boolean;
  currentOperator: LocalLoadable<unknown>;
}

function Failure({ hasNoOperators, currentOperator }: FailureProps) {
  if (!hasNoOperators && !hasError(currentOperator)) return null;
  return (
    <Text variant="sm" color="dimGrey" marginTop={1} accessibilityLiveRegion="polite">
      {hasNoOperators
        ? text('something_went_wrong_operators')
        : getLoadableErrorMessage(currentOperator, text('something_went_wrong_operators'))}
    </Text>
  );
}
