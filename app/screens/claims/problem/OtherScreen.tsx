import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { ProblemFrame } from './ProblemFrame';
import { useGoToAttachments } from './useGoToAttachments';

const text = createTextWithBundle({ page_title: { no: 'Annet', sv: 'Annat', en: 'Other' } });

export const OtherScreen = () => <ProblemFrame title={text('page_title')} onStart={useGoToAttachments()} />;
