import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { keyValueStore } from '../../../platform/keyValueStore';

async function getBooleanFor(key: string): Promise<boolean> {
  try {
    return JSON.parse((await keyValueStore.getItem(key)) ?? 'false') === true;
  } catch {
    return false;
  }
}

const setBooleanFor = (key: string, value: boolean): Promise<void> =>
  keyValueStore.setItem(key, JSON.stringify(value)).catch(doNothingAndReturnUndefined);

const COMPLETED_OR_CLOSED = 'completed-app-survey-q1-2021';
const IS_TESTER = 'has-signed-up-for-testers-program';
const THANKS_CLOSED = 'will-help-after-app-survey-banner-closed';

export const getCompletedOrClosedAppSurvey = () => getBooleanFor(COMPLETED_OR_CLOSED);
export const completedOrClosedAppSurvey = () => setBooleanFor(COMPLETED_OR_CLOSED, true);
export const getHasSignedUpForTestersProgram = () => getBooleanFor(IS_TESTER);
export const setHasSignedUpForTesterProgram = () => setBooleanFor(IS_TESTER, true);
export const getWillHelpAfterAppSurveyBannerClosed = () => getBooleanFor(THANKS_CLOSED);
export const setWillHelpAfterAppSurveyBannerClosed = () => setBooleanFor(THANKS_CLOSED, true);
