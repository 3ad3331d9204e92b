import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AnswerCards } from '../AnswerCards';
import { ClaimFrame, StepHead } from '../ClaimFrame';
import { useChangeClaim, useClaim } from '../claimRecord';
import { insuranceTexts as text } from './claimContactTexts';

export function InsuranceScreen() {
  const navigation = useNavigation();
  const hasUsedInsurance = useClaim()?.hasUsedInsurance;
  const change = useChangeClaim();
  const isAnswered = hasUsedInsurance !== undefined;
  return (
    <ClaimFrame
      button={{
        isDisabled: !isAnswered,
        onPress: () => navigation.navigate(Route.SUMMARY_SCREEN),
        children: text(isAnswered ? 'proceed' : 'select_option'),
      }}
    >
      <StepHead step={7} heading={text('page_title')} explanation={text('explanation')} />
      <AnswerCards
        question={text('explanation')}
        answers={[
          [text('yes'), true],
          [text('no'), false],
        ]}
        answer={hasUsedInsurance}
        onAnswer={(answer) => change({ hasUsedInsurance: answer })}
      />
    </ClaimFrame>
  );
}
