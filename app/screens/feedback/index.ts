import { lazyScreen } from '../../core/navigation/lazyScreen';

export { FeedbackOriginId } from './form/FeedbackOriginId';
export { navigateToFeedbackStack } from './form/navigateToFeedbackStack';
export const FeedbackStack = lazyScreen(() => import('./FeedbackStack'), 'FeedbackStack');
