import { CompensationAndDiscountStackRoute as Route } from '../../../core/navigation/routes/CompensationAndDiscountStackRoute';
import { type DidArriveStatus, useChangeClaim, useClaim } from '../claimRecord';
import { LabelledValue } from '../LabelledValue';
import { ChangeButton, SummarySection } from './SummarySection';
import { summaryTexts as text } from './summaryTexts';

export function AboutJourney() {
  const { didArriveStatus, didHaveExpenses } = useClaim() ?? {};
  if (didArriveStatus === undefined && didHaveExpenses === undefined) return null;
  return (
    <SummarySection title={text('about_journey')}>
      {didArriveStatus === undefined ? null : <DidArrive status={didArriveStatus} />}
      {didHaveExpenses === undefined ? null : <DidHaveExpenses hadExpenses={didHaveExpenses} />}
    </SummarySection>
  );
}

const ARRIVAL_ANSWERS = { ARRIVED: 'yes_arrived', CANCELLED: 'no_cancelled', NO_TRAVEL: 'no_didnt_travel' } as const;

/** Changing this answer clears the later ones, which depend on it. */
function DidArrive({ status }: { status: DidArriveStatus }) {
  const change = useChangeClaim();
  return (
    <>
      <LabelledValue label={text('did_arrive')}>{text(ARRIVAL_ANSWERS[status])}</LabelledValue>
      <ChangeButton
        route={Route.DID_YOU_ARRIVE_SCREEN}
        onPress={() => change({ description: undefined, images: undefined, didHaveExpenses: undefined })}
        subject={text('did_arrive')}
      >
        {text('change_answer')}
      </ChangeButton>
    </>
  );
}

function DidHaveExpenses({ hadExpenses }: { hadExpenses: boolean }) {
  const change = useChangeClaim();
  return (
    <>
      <LabelledValue label={text('expenses')}>{text(hadExpenses ? 'yes_expenses' : 'no_expenses')}</LabelledValue>
      <ChangeButton
        route={Route.DID_YOU_HAVE_EXPENSES_SCREEN}
        onPress={() => change({ description: undefined, images: undefined })}
        subject={text('expenses')}
      >
        {text('change_answer')}
      </ChangeButton>
    </>
  );
}
