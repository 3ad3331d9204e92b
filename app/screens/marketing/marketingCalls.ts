import type { Language } from '../../core/texts/Language';
import { marketing } from '../../platform/marketing';

export const setMoengageLanguage = (language: Language): void => marketing.setUserAttribute('App Language', language);

export const trackScreenViewToMoengange = (screenName: string): void =>
  marketing.trackEvent(`Screen view: ${screenName}`, {});

export const logOutOfMarketing = (): void => marketing.logout();
