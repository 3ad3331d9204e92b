import { useEffect, useState } from 'react';
import { useHomeScreenSettingsContext } from '../../core/home-settings/useHomeScreenSettingsContext';
import { useLoyaltyConsent } from '../../travel/canopy/loyaltyConsent';
import { getHasLoyaltyContent } from '../canopy/home/loyaltyContentChoice';
import { useAllLocalContent } from '../canopy/media/localContent';

/** Loyalty content is shown only to members who chose it in the settings. */
export function useShowLoyaltyContent(): boolean {
  const isMember = useLoyaltyConsent() ?? false;
  return useHomeScreenSettingsContext().settingsState.isLoyaltyProgramContentVisible && isMember;
}

export function useHasVisibleLoyaltyContent(): boolean {
  const isShown = useShowLoyaltyContent();
  const { activeLocalContents } = useAllLocalContent();
  const [isAccepted, setIsAccepted] = useState(false);
  useEffect(() => {
    getHasLoyaltyContent().then((accepted) => setIsAccepted(accepted === true));
  }, []);
  return isShown && (activeLocalContents.length > 0 || isAccepted);
}
