import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { AnswerCards } from '../AnswerCards';
import { ClaimFrame, StepHead } from '../ClaimFrame';
import { useChangeClaim, useClaim } from '../claimRecord';
import { didYouArriveTexts as text } from './journeyTexts';

export function DidYouArriveScreen() {
  const navigation = useNavigation();
  const status = useClaim()?.didArriveStatus;
  const change = useChangeClaim();
  const isAnswered = status !== undefined;
  return (
    <ClaimFrame
      button={{
        isDisabled: !isAnswered,
        onPress: () => navigation.navigate(Route.DID_YOU_HAVE_EXPENSES_SCREEN),
        children: text(isAnswered ? 'proceed' : 'select_option'),
      }}
    >
      <StepHead step={1} heading={text('page_title')} explanation={text('explanation')} />
      <AnswerCards
        question={text('page_title')}
        answers={[
          [text('yes_arrived'), 'ARRIVED'],
          [text('no_didnt_travel'), 'NO_TRAVEL'],
          [text('no_cancelled'), 'CANCELLED'],
        ]}
        answer={status}
        onAnswer={(didArriveStatus) => change({ didArriveStatus })}
      />
    </ClaimFrame>
  );
}
