import { useRef } from 'react';
import { type Consent, type ConsentChange, ConsentCodes } from '../api/consentsApi';

interface DelayedConsentSave {
  consents: Consent[];
  setConsents: (consents: Consent[]) => void;
  /** Called with the summary when the marketing consent is given. */
  trackConsent: (parameters: { summary: string }) => void;
  save: (change: ConsentChange) => void;
}

const DELAY = 1000;

/**
 * Shows a change at once and saves only the last one, a second later. The timer goes on when the screen goes away, so that
 * a quick traveller's choice isn't lost.
 */
export function useDelayedConsentSave({ consents, setConsents, trackConsent, save }: DelayedConsentSave) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  return (code: string, state: boolean) => {
    clearTimeout(timer.current);
    const changed = consents.map((consent) => (consent.code === code ? { ...consent, state } : consent));
    setConsents(changed);
    timer.current = setTimeout(() => {
      const consent = changed.find((other) => other.code === code);
      if (consent?.state && code === ConsentCodes.MARKETING) trackConsent({ summary: consent.summary });
      save({ code, state });
    }, DELAY);
  };
}
