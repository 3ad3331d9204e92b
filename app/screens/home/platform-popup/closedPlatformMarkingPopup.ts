import { createStoredFlag } from '../../../core/storage/createStoredFlag';

/** Whether the traveller never wants to see it again. When that can't be read, it stays away. */
const isClosed = createStoredFlag('@HAS_CLOSED_PLATFORM_MARKING_POPUP:key', false, true);

export const getHasClosedPlatformMarkingPopup = isClosed.read;
export const hidePlatformMarkingPopup = () => isClosed.write(true);
export const resetPlatformMarkingPopup = () => isClosed.write(false);
