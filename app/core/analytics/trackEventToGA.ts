import { analytics } from '../../platform/analytics';
import { doNothingAndReturnUndefined } from '../storage/doNothingAndReturnUndefined';

export type EventParameters = Record<string, unknown>;

/** Logs one analytics event and returns at once. */
export function trackEventToGA(name: string, parameters?: EventParameters): void {
  analytics.logEvent(name, parameters).catch(doNothingAndReturnUndefined);
}

const REPLACEMENTS: Record<string, string> = { ø: 'o', æ: 'ae', å: 'a', '-': '_' };
const MAX_LENGTH = 40;

/** The name as analytics accepts it. */
export function createGAFriendlyEventName(name: string): string {
  return name.replace(/[øæå-]/g, (letter) => REPLACEMENTS[letter] ?? letter).slice(0, MAX_LENGTH);
}
