import { claimTexts } from '../claimTexts';
import { ProblemFrame } from './ProblemFrame';
import { useGoToAttachments } from './useGoToAttachments';

export const TravelConditionsScreen = () => (
  <ProblemFrame title={claimTexts('conditions_during_journey')} onStart={useGoToAttachments()} />
);
