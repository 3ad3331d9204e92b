import { useRef } from 'react';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';

const analyticsEvents = createAnalyticsEvents('TP_SETTINGS_DEPARTURE_CHANGED', 'TP_SETTINGS_MODALITIES_CHANGED');

interface Changes {
  hasChangedJourney: boolean;
  hasChangedModes: boolean;
}

/** Records what was changed, and whether the settings had opened by themselves for it. */
export function useTrackSearchSettings(isAutoOpened: boolean): (changes: Changes) => void {
  const wasAutoOpened = useRef(isAutoOpened);
  return ({ hasChangedJourney, hasChangedModes }) => {
    const details = { wasAutoOpened: wasAutoOpened.current };
    if (hasChangedJourney) analyticsEvents.TP_SETTINGS_DEPARTURE_CHANGED(details);
    if (hasChangedModes) analyticsEvents.TP_SETTINGS_MODALITIES_CHANGED(details);
    wasAutoOpened.current = false;
  };
}
