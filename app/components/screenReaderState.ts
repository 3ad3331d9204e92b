import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { createAtom } from '../core/state/createAtom';
import { GlobalStateKeys } from '../core/state/GlobalStateKeys';
import { followScreenReader } from '../platform/screenReader';

const screenReaderEnabledAtom = createAtom({
  key: GlobalStateKeys.ScreenReaderEnabled,
  owner: 'phone',
  default: false,
});

export const useIsScreenReaderEnabled = (): boolean => useAtomValue(screenReaderEnabledAtom);

/** Must be mounted exactly once, for as long as the app runs. */
export function useScreenReaderEventListener(): void {
  const setIsEnabled = useSetAtom(screenReaderEnabledAtom);
  useEffect(() => followScreenReader(setIsEnabled), [setIsEnabled]);
}
