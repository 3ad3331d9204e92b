import { getValueFor, setValueFor } from '../../../core/storage/keyValueStorage';

const STORAGE_KEY = '@ctaSwedishRegion:key';

export const getShouldShowCTAForSwedishRegion = async (): Promise<boolean> =>
  (await getValueFor(STORAGE_KEY)) !== false;

export const setShouldShowCTAForSwedishRegion = (shouldShow: boolean): Promise<void> =>
  setValueFor(STORAGE_KEY, shouldShow);

/** Allows the prompt to appear again. */
export const clearUserStateFromAsyncStorage = (): Promise<void> => setShouldShowCTAForSwedishRegion(true);
