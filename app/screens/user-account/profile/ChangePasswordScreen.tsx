import { useEffect, useEffectEvent } from 'react';
import { Page } from '../../../components/layout/Page';
import { doChangePassword } from '../../../core/auth/identityFlows';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { images } from '../../../images';
import { CenteredIconWithText } from './CenteredIconWithText';
import { changePasswordTexts } from './profileDetailsTexts';

/** An empty screen behind the identity provider's page. It closes together with that page. */
export function ChangePasswordScreen() {
  const navigation = useNavigation();
  const leave = useEffectEvent(() => {
    if (navigation.isFocused()) navigation.goBack(); // the traveller may already have gone back
  });
  useEffect(() => void doChangePassword().then(() => leave()), []);
  return (
    <Page paddingTop={7}>
      <CenteredIconWithText source={images.greenProfile} text={changePasswordTexts('change_password')} />

      <ContentLoader />
    </Page>
  );
}
