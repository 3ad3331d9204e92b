import { OnboardingStackRoute } from '../../../core/navigation/routes/OnboardingStackRoute';
import { requestLocationPermission } from '../../../travel/places/position/locationPermission';
import { HouseInSunsetIllustration } from './onboardingIllustrations';
import { locationStepTexts as text } from './onboardingTexts';
import { PermissionStep } from './PermissionStep';

const ask = async () => void (await requestLocationPermission());

export const RequestLocationPermissionScreen = () => (
  <PermissionStep
    Illustration={HouseInSunsetIllustration}
    width="60%"
    header={text('header')}
    allowText={text('enable_location')}
    skipText={text('skip')}
    skipLabel={text('skip_label')}
    ask={ask}
    nextRoute={OnboardingStackRoute.ENABLE_NOTIFICATION}
  >
    {text('body_text')}
  </PermissionStep>
);
