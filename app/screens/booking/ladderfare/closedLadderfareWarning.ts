import { createStoredFlag } from '../../../core/storage/createStoredFlag';

const isWarningHidden = createStoredFlag('is-ladderfare-warning-modal-permanently-hidden');

export const getIsLadderfareWarningModalPermanentlyHidden = isWarningHidden.read;
export const setIsLadderfareWarningModalPermanentlyHidden = isWarningHidden.write;
