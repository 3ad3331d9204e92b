import { followPushes } from '../../../platform/followPushes';
import { followPushAction } from './followPushAction';

/**
 * Must run at the very start, because the phone reports only once the tap that started the app. Returns a function to
 * stop.
 */
export const followTappedPushes = () => followPushes((action) => void followPushAction(action));
