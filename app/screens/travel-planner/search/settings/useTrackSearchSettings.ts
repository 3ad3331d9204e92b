import { useRef } from 'react';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';

const analyticsEvents = createAnalyticsEvents('TP_SETTINGS_DEPARTURE_CHANGED', 'TP_SETTINGS_MODALITIES_CHANGED');

interface Changes {
  hasChangedJourney: boolean;
  hasChangedModes: boolean;
}

/** Reports to analytics which settings changed, and whether the app had opened them by itself. */
export function useTrackSearchSettings(isAutoOpened: boolean): (changes: Changes) => void {
  const wasAutoOpened = useRef(isAutoOpened);
  return ({ hasChangedJourney, hasChangedModes }) => {
    const details = { wasAutoOpened: wasAutoOpened.current };
    if (hasChangedJourney) analyticsEvents.TP_SETTINGS_DEPARTURE_CHANGED(details);
    if (hasChangedModes) analyticsEvents.TP_SETTINGS_MODALITIES_CHANGED(details);
    wasAutoOpened.current = false;
  };
}
