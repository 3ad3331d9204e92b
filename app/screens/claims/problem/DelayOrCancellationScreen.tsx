import { FadeIn } from '../../../components/motion/FadeIn';
import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Text } from '../../../design-system/Text';
import { claimTexts } from '../claimTexts';
import { Conditions } from './Conditions';
import { ProblemFrame } from './ProblemFrame';

export function DelayOrCancellationScreen() {
  const navigation = useNavigation();
  return (
    <ProblemFrame
      title={claimTexts('delay_or_cancellation')}
      onStart={() => navigation.navigate(Route.DID_YOU_ARRIVE_SCREEN)}
    >
      <FadeIn delay={200}>
        <Text variant="md" textAlign="center" marginBottom={3}>
          {claimTexts('compensation_text')}
        </Text>
        <Conditions />
      </FadeIn>
    </ProblemFrame>
  );
}
