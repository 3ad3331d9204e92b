import moment from 'moment-timezone';
import { useCallback, useEffect } from 'react';
import { setAccessibilityFontMultiplierSize } from '../components/accessibilityFontScale';
import { setIsNotchPhone } from '../core/device/device';
import { useAppBecameActiveEffect } from '../core/lifecycle/appState';
import { doNothingAndReturnUndefined } from '../core/storage/doNothingAndReturnUndefined';
import { setLanguage } from '../core/texts/currentLanguage';
import type { Language } from '../core/texts/Language';
import { registerActivity } from '../screens/user-account';

export function useInitialSetup(language: string, isNotchPhone: boolean): void {
  useEffect(() => setIsNotchPhone(isNotchPhone), [isNotchPhone]);
  useEffect(() => {
    moment.tz.setDefault('Europe/Oslo');
    setLanguage(language as Language);
  }, [language]);
  useAppBecameActiveEffect(
    useCallback(() => {
      setAccessibilityFontMultiplierSize();
      registerActivity().catch(doNothingAndReturnUndefined);
    }, []),
  );
}
