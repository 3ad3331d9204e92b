import { useAtomValue } from 'jotai';
import { useEffect, useRef } from 'react';
import { readStoredUser } from '../../../core/session/storedUser';
import { useDataOwner, useUserId } from '../../../core/session/userIdAtom';
import { useWhenTravellerLeaves } from '../../../core/session/useWhenTravellerLeaves';
import { waitForUserId } from '../../../core/session/waitForUserId';
import { appStore } from '../../../core/state/appStore';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { mediaFiles } from '../../../platform/userFiles';
import { loyaltyConsentAtom } from '../../../travel/canopy/loyaltyConsent';
import { setHasLoyaltyContent } from '../home/loyaltyContentChoice';
import { stopPlaying } from './currentAudio';
import { cancelAllDownloads } from './downloads';
import { localContentAtom } from './localContent';

/** Deletes downloads when their owner leaves the programme or signs out. An expired login keeps them. */
export function useDeleteDownloadsOfOthers(): void {
  const userId = useUserId();
  const membership = useAtomValue(loyaltyConsentAtom);
  const hasLeft = userId !== null && membership?.userId === userId && !membership.isMember;
  const holder = useDataOwner();
  const owner = hasLeft ? null : holder;
  const isOthersThere = useAtomValue(localContentAtom).some((content) => content.userId !== owner);
  useWhenTravellerLeaves(stopPlaying);
  const previousOwner = useRef<string>(null);
  useEffect(() => {
    const hasOwnerGone = previousOwner.current !== null && previousOwner.current !== owner;
    previousOwner.current = owner;
    let isCurrent = true;
    if (hasOwnerGone) {
      stopPlaying();
      cancelAllDownloads();
      removeAllBut(owner);
    } else if (isOthersThere && (owner || hasLeft)) {
      removeAllBut(owner);
    } else if (isOthersThere) {
      // At start-up, the login may not have been restored yet.
      isNobodySignedIn().then((isNobody) => isCurrent && isNobody && removeAllBut(null));
    }
    return () => {
      isCurrent = false;
    };
  }, [owner, hasLeft, isOthersThere]);
}

/** If the stored login can't be read, this is false and nothing is deleted. */
const isNobodySignedIn = async () =>
  !(await waitForUserId()) && (await readStoredUser().catch(doNothingAndReturnUndefined)) === null;

function removeAllBut(userId: string | null): void {
  appStore.set(localContentAtom, (all) => all.filter((content) => content.userId === userId));
  mediaFiles.removeAllBut(userId).catch(doNothingAndReturnUndefined);
  setHasLoyaltyContent(null);
}
