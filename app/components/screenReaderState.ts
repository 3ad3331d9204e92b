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

/** Mounted once, for the life of the app. */
export function useScreenReaderEventListener(): void {
  const setIsEnabled = useSetAtom(screenReaderEnabledAtom);
  useEffect(() => followScreenReader(setIsEnabled), [setIsEnabled]);
}
