import { followPushes } from '../../../platform/followPushes';
import { followPushAction } from './followPushAction';

/** From the very start on: the tap may be what started the app, and the phone tells of it once. Gives the end of it. */
export const followTappedPushes = () => followPushes((action) => void followPushAction(action));
