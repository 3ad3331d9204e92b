import { createStoredFlag } from '../../../core/storage/createStoredFlag';

const isOver = createStoredFlag('completed-app-survey-q1-2021');
const isTester = createStoredFlag('has-signed-up-for-testers-program');
const areThanksClosed = createStoredFlag('will-help-after-app-survey-banner-closed');

export const getCompletedOrClosedAppSurvey = isOver.read;
export const completedOrClosedAppSurvey = () => isOver.write(true);
export const getHasSignedUpForTestersProgram = isTester.read;
export const setHasSignedUpForTesterProgram = () => isTester.write(true);
export const getWillHelpAfterAppSurveyBannerClosed = areThanksClosed.read;
export const setWillHelpAfterAppSurveyBannerClosed = () => areThanksClosed.write(true);
