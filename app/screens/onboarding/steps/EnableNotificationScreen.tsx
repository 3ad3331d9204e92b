import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { OnboardingStackRoute } from '../../../core/navigation/routes/OnboardingStackRoute';
import { requestNotificationPermission } from '../../../core/storage/permissionState';
import { NotificationIllustration } from './onboardingIllustrations';
import { notificationStepTexts as text } from './onboardingTexts';
import { PermissionStep } from './PermissionStep';

const analyticsEvents = createAnalyticsEvents('ONBOARDING_ENABLED_NOTIFICATION', 'ONBOARDING_SKIPPED_NOTIFICATION');

async function ask(): Promise<void> {
  if ((await requestNotificationPermission()) === 'granted') analyticsEvents.ONBOARDING_ENABLED_NOTIFICATION();
}

export const EnableNotificationScreen = () => (
  <PermissionStep
    Illustration={NotificationIllustration}
    width="50%"
    header={text('keep_updated')}
    allowText={text('enable_notification')}
    skipText={text('skip')}
    skipLabel={text('skip_label')}
    ask={ask}
    onSkip={analyticsEvents.ONBOARDING_SKIPPED_NOTIFICATION}
    nextRoute={OnboardingStackRoute.COOKIE_CONSENT}
  >
    {text('body_text')}
  </PermissionStep>
);
