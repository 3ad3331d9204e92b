import { createStoredFlag } from '../../../core/storage/createStoredFlag';

const isNoticeShown = createStoredFlag('dont-show-again-ladderfare-warning-for-lavpris', true);

/** Whether to show the notice: yes, unless the traveller has said no. */
export const getBooleanForLadderfareModal = isNoticeShown.read;
export const setBooleanForLadderfareModal = isNoticeShown.write;
