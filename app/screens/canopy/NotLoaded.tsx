import { LoadFailure } from '../../components/messages/LoadFailure';
import { canopyTexts as text } from './canopyTexts';

export const NotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <LoadFailure message={text('not_loaded')} onRetry={onRetry} />
);
