import { notBuilt } from '../../components/notBuilt';

export const OnboardingStack = notBuilt('OnboardingStack');
export const FeedbackStack = notBuilt('FeedbackStack');
export const AppSurveyModalStack = notBuilt('AppSurveyModalStack');
export const AppRatingScreen = notBuilt('AppRatingScreen');
/** Must not store that the onboarding was seen before there is one to see. */
export const useNewOnboarding = (): void => {};
/** The prompt to update the app, until it is built. */
export const SunsettingModal = () => null;
