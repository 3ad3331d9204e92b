import { useEffect, useEffectEvent } from 'react';
import { KeyboardSafeScrollView } from '../../../components/layout/KeyboardSafeScrollView';
import { SIZES } from '../../../components/SIZES';
import { doChangePassword } from '../../../core/auth/identityFlows';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Box } from '../../../design-system/Box';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { images } from '../../../images';
import { CenteredIconWithText } from './CenteredIconWithText';

export const changePasswordTexts = createTextWithBundle({
  change_password: { no: 'Endre passord', sv: 'Byt lösenord', en: 'Change password' },
});

/** Stands behind the identity provider's page, and goes when that page does. */
export function ChangePasswordScreen() {
  const navigation = useNavigation();
  const leave = useEffectEvent(() => {
    if (navigation.isFocused()) navigation.goBack(); // the traveller may have gone back already
  });
  useEffect(() => void doChangePassword().then(() => leave()), []);
  return (
    <KeyboardSafeScrollView>
      <Box style={{ marginTop: SIZES.XXXLG }}>
        <CenteredIconWithText source={images.greenProfile} text={changePasswordTexts('change_password')} />
      </Box>
      <ContentLoader />
    </KeyboardSafeScrollView>
  );
}
