import { claimTexts } from '../claimTexts';
import { ProblemFrame } from './ProblemFrame';
import { useGoToAttachments } from './useGoToAttachments';

export const OtherScreen = () => <ProblemFrame title={claimTexts('other_problem')} onStart={useGoToAttachments()} />;
