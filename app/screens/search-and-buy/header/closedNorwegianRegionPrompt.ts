import { getValueFor, setValueFor } from '../../../core/storage/keyValueStorage';

const STORAGE_KEY = '@ctaNorwegianRegion:key';

export const getShouldShowCTAForNorwegianRegion = async (): Promise<boolean> =>
  (await getValueFor(STORAGE_KEY)) !== false;

export const hideCTAForNorwegianRegion = (): Promise<void> => setValueFor(STORAGE_KEY, false);
