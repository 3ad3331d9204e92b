import { useCallback, useEffect, useRef } from 'react';
import { useAppState } from '../../../core/lifecycle/appState';
import { createSameTravellerCheck } from '../../../core/session/createSameTravellerCheck';
import { type Consent, type ConsentChange, ConsentCodes } from '../api/consentsApi';

interface DelayedConsentSave {
  consents: Consent[];
  setConsents: (consents: Consent[]) => void;
  /** Called when the traveller gives the marketing consent. */
  trackConsent: (parameters: { summary: string }) => void;
  save: (change: ConsentChange) => Promise<void>;
}

const DELAY = 1000;

/**
 * Shows a change immediately and saves it after a second. `saveNow` saves it earlier: on leaving the screen, on a
 * reload or in the background, so that an old response can't undo the change.
 */
export function useDelayedConsentSave({ consents, setConsents, trackConsent, save }: DelayedConsentSave) {
  const waiting = useRef<{ timer: ReturnType<typeof setTimeout>; end: () => void }>(undefined);
  /** Saves run one after the other, so that the last choice wins. */
  const saves = useRef(Promise.resolve());
  const saveNow = useCallback(() => {
    const { timer, end } = waiting.current ?? {};
    waiting.current = undefined;
    clearTimeout(timer);
    end?.();
  }, []);
  useEffect(() => saveNow, [saveNow]);
  const isInFront = useAppState() === 'active';
  useEffect(() => {
    if (!isInFront) saveNow();
  }, [isInFront, saveNow]);

  const handleToggleChange = (code: string, state: boolean) => {
    clearTimeout(waiting.current?.timer);
    const changed = consents.map((consent) => (consent.code === code ? { ...consent, state } : consent));
    setConsents(changed);
    const isSameTraveller = createSameTravellerCheck();
    const end = () => {
      if (!isSameTraveller()) return;
      const consent = changed.find((other) => other.code === code);
      if (consent?.state && code === ConsentCodes.MARKETING) trackConsent({ summary: consent.summary });
      saves.current = saves.current.then(() => (isSameTraveller() ? save({ code, state }) : undefined));
    };
    waiting.current = { timer: setTimeout(saveNow, DELAY), end };
  };
  return { handleToggleChange, saveNow, saves };
}
