import { useAtom } from 'jotai';
import { JsonDecoder } from '../../../core/decoding/JsonDecoder';
import { createAtom } from '../../../core/state/createAtom';
import { GlobalStateKeys } from '../../../core/state/GlobalStateKeys';
import { asyncStorageWithSetSelfEffect } from '../../../core/storage/asyncStorageWithSetSelfEffect';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';

/** The traveller's own setting. */
export const christmasSpiritAtom = createAtom<boolean>({
  key: GlobalStateKeys.ChristmasSpirit,
  owner: 'phone',
  default: true,
  persistence: asyncStorageWithSetSelfEffect('CHRISTMAS_SPIRIT', JsonDecoder.boolean),
});

/** Christmas decorations appear if both the feature flag and the traveller's setting are on. */
export function useChristmasSpiritContext() {
  const [isWanted, setChristmasSpirit] = useAtom(christmasSpiritAtom);
  const isSeason = useFeatureFlag('christmas-spirit');
  return {
    christmasSpirit: isSeason && isWanted,
    setChristmasSpirit: setChristmasSpirit as (isWanted: boolean) => void,
  };
}
