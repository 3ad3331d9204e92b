import { createStoredFlag } from '../../../core/storage/createStoredFlag';

/** Whether the traveller has closed the popup for good. If that can't be read, it stays hidden. */
const isClosed = createStoredFlag('@HAS_CLOSED_PLATFORM_MARKING_POPUP:key', false, true);

export const getHasClosedPlatformMarkingPopup = isClosed.read;
export const hidePlatformMarkingPopup = () => isClosed.write(true);
export const resetPlatformMarkingPopup = () => isClosed.write(false);
