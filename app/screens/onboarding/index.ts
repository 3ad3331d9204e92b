import { lazyScreen } from '../../core/navigation/lazyScreen';

export { useNewOnboarding } from './useNewOnboarding';
export const OnboardingStack = lazyScreen(() => import('./OnboardingStack'), 'OnboardingStack');
