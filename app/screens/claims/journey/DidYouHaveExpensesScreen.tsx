import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AnswerCards } from '../AnswerCards';
import { ClaimFrame, StepHead } from '../ClaimFrame';
import { useChangeClaim, useClaim } from '../claimRecord';
import { didYouHaveExpensesTexts as text } from './journeyTexts';

export function DidYouHaveExpensesScreen() {
  const navigation = useNavigation();
  const hadExpenses = useClaim()?.didHaveExpenses;
  const change = useChangeClaim();
  const isAnswered = hadExpenses !== undefined;
  const proceed = () =>
    hadExpenses
      ? navigation.navigate(Route.UPLOAD_EXPENSES_SCREEN, { uploadIsMandatory: true })
      : navigation.navigate(Route.CONTACT_INFO_SCREEN, {});
  return (
    <ClaimFrame
      button={{
        isDisabled: !isAnswered,
        onPress: proceed,
        children: text(isAnswered ? 'proceed' : 'select_option'),
      }}
    >
      <StepHead step={2} heading={text('page_title')} explanation={text('explanation')} />
      <AnswerCards
        question={text('page_title')}
        answers={[
          [text('yes'), true],
          [text('no'), false],
        ]}
        answer={hadExpenses}
        onAnswer={(didHaveExpenses) => change({ didHaveExpenses })}
      />
    </ClaimFrame>
  );
}
