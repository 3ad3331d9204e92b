import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { bottomSnackbarStateAtom } from '../../../components/messages/BottomSnackbar';
import { type DecodedValue, JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { lenientArray } from '../../../core/decoding/recovery';
import { useUserId } from '../../../core/session/userIdAtom';
import { appStore } from '../../../core/state/appStore';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { mediaFiles } from '../../../platform/userFiles';
import { canopyRules } from '../canopyRules';
import { mediaFields } from './loyaltyMedia';
import { mediaTexts } from './mediaTexts';

const LocalContentDecoder = JsonDecoder.object(
  {
    ...mediaFields,
    userId: JsonDecoder.string,
    /** Name of the downloaded file. */
    fileName: JsonDecoder.string,
    /** Milliseconds since 1970. */
    lastUsed: JsonDecoder.number,
  },
  'LocalContentDecoder',
);

/** A downloaded publication or recording. */
export type LocalContent = DecodedValue<typeof LocalContentDecoder>;

export const localContentAtom = createAtom<LocalContent[]>({
  key: GlobalStateKeys.ActiveLocalContentSelector,
  owner: 'phone', // each entry has its traveller's id
  default: [],
  persistence: asyncStorageWithSetSelfEffect(
    'canopy-local-content',
    lenientArray(LocalContentDecoder, 'LocalContentsDecoder'),
  ),
});

const DAY = 86_400_000;

/** The signed-in traveller's downloads, last used first. */
export function useAllLocalContent() {
  const userId = useUserId();
  const all = useAtomValue(localContentAtom);
  return useMemo(() => {
    const localContents = all
      .filter((content) => content.userId === userId)
      .sort((one, other) => other.lastUsed - one.lastUsed);
    const activeLocalContents = localContents.filter(
      ({ lastUsed }) => Date.now() - lastUsed < canopyRules.daysOnHomeScreen * DAY,
    );
    return { localContents, activeLocalContents };
  }, [all, userId]);
}

const isSame = (one: LocalContent, other: LocalContent) => one.userId === other.userId && one.id === other.id;

export const keepContent = (content: LocalContent): void =>
  appStore.set(localContentAtom, (all) => [...all.filter((one) => !isSame(one, content)), content]);

export function removeContent(content: LocalContent): void {
  appStore.set(localContentAtom, (all) => all.filter((one) => !isSame(one, content)));
  mediaFiles.remove(content.userId, content.fileName).catch(doNothingAndReturnUndefined);
}

export const tellThatItCannotBeOpened = (): void =>
  appStore.set(bottomSnackbarStateAtom, { text: mediaTexts('file_is_gone'), variant: 'error' });

/**
 * Returns an address for the reader or player. If the file is missing, its entry is removed and the traveller is told.
 */
export async function openContent(content: LocalContent): Promise<string | undefined> {
  const address = await mediaFiles.open(content.userId, content.fileName).catch(() => undefined);
  // The entry may have been deleted in the meantime.
  appStore.set(localContentAtom, (all) =>
    all.flatMap((one) => {
      if (!isSame(one, content)) return one;
      return address ? { ...one, lastUsed: Date.now() } : [];
    }),
  );
  if (!address) tellThatItCannotBeOpened();
  return address;
}
