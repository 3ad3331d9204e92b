import { notBuilt } from '../../components/notBuilt';

export const OnboardingStack = notBuilt('OnboardingStack');
export const AppSurveyModalStack = notBuilt('AppSurveyModalStack');
/** Must not store that the onboarding was seen before there is one to see. */
export const useNewOnboarding = (): void => {};
