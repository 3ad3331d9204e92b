import { Image, ScrollView } from 'react-native';
import { ModalBottomButton, ScreenView, SIZES } from '../../../components';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserProfile } from '../../../core/session/loginState';
import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { Stack, Text } from '../../../design-system';
import { images } from '../../../images';
import { NewProfileHeader } from './NewProfileHeader';
import type { NewProfileParams } from './NewProfileParams';
import { newProfileTexts } from './newProfileTexts';

const text = createTextWithBundle({
  title: { no: 'Bli kjent med Canopy', sv: 'Lär känna Canopy', en: 'Get to know Canopy' },
  description: {
    no: 'Canopy er kundeprogrammet vårt. Som medlem kan du lese aviser og magasiner og høre lydbøker og podkaster på reisen, og se hva reisene dine betyr for miljøet.',
    sv: 'Canopy är vårt kundprogram. Som medlem kan du läsa tidningar och lyssna på ljudböcker och poddar på resan, och se vad dina resor betyder för miljön.',
    en: 'Canopy is our rewards programme. As a member you can read newspapers and magazines and listen to audiobooks and podcasts on the way, and see what your trips mean for the environment.',
  },
  voluntary: {
    no: 'Medlemskapet er frivillig.',
    sv: 'Medlemskapet är frivilligt.',
    en: 'Membership is optional.',
  },
});

/** The last step of the registration. It ends in the welcome screen or in the task that asked for the sign-in. */
export function JoinCanopyScreen() {
  const navigation = useNavigation();
  const { onRegistrationCompleted } = useRouteParams<NewProfileParams>();
  const [userProfile] = useUserProfile();
  const complete = () => {
    if (!onRegistrationCompleted) {
      navigation.navigate(NewProfileStackRoute.NEW_PROFILE_FINISH, { firstName: userProfile?.firstName });
      return;
    }
    navigationToPreviousStack(navigation);
    onRegistrationCompleted();
  };
  return (
    <ScreenView>
      <NewProfileHeader
        screenName="CANOPY_SCREEN"
        accessibleHeaderTitle={newProfileTexts('accessible_consents_title')}
      />
      <ScrollView style={{ flex: 1 }} contentContainerStyle={{ padding: SIZES.MD }}>
        <Image source={images.journeyIllustration} alt="" style={illustration} />
        <Stack spacing={2} marginTop={3}>
          <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header" isScreenTitle>
            {text('title')}
          </Text>
          <Text variant="md">{text('description')}</Text>
          <Text variant="md">{text('voluntary')}</Text>
        </Stack>
      </ScrollView>
      <ModalBottomButton
        showShadow
        text={newProfileTexts('next_button')}
        style={{ marginTop: SIZES.SM }}
        onPress={complete}
      />
    </ScreenView>
  );
}

const illustration = { width: '100%', height: undefined, aspectRatio: 342 / 120, borderRadius: SIZES.SM } as const;
