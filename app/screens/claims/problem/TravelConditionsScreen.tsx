import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { ProblemFrame } from './ProblemFrame';
import { useGoToAttachments } from './useGoToAttachments';

const text = createTextWithBundle({
  page_title: { no: 'Forhold på reisen', sv: 'Förhållanden på resan', en: 'Travel conditions' },
});

export const TravelConditionsScreen = () => <ProblemFrame title={text('page_title')} onStart={useGoToAttachments()} />;
