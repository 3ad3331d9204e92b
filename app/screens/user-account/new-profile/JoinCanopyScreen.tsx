import { useState } from 'react';
import { ModalBottomButton } from '../../../components/dialogs/ModalBottomButton';
import { Switch } from '../../../components/fields/Switch';
import { Page } from '../../../components/layout/Page';
import { SIZES } from '../../../components/SIZES';
import { NewProfileStackRoute } from '../../../core/navigation/routes/NewProfileStackRoute';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useUserProfile } from '../../../core/session/loginState';
import { Box } from '../../../design-system/Box';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { MembershipInformation } from '../../../travel/canopy/MembershipInformation';
import { MembershipTerms } from '../consents/MembershipTerms';
import { NewProfileHeader } from './NewProfileHeader';
import type { NewProfileParams } from './NewProfileParams';
import { newProfileTexts } from './newProfileTexts';
import { useJoinLoyaltyProgramme } from './useJoinLoyaltyProgramme';

/** The last step of the registration. Continues to the welcome screen, or to the task that needed the sign-in. */
export function JoinCanopyScreen() {
  const navigation = useNavigation();
  const { onRegistrationCompleted, origin } = useRouteParams<NewProfileParams>();
  const [userProfile] = useUserProfile();
  const [isWanted, setIsWanted] = useState(false);
  const leave = () => {
    if (!navigation.isFocused()) return;
    if (!onRegistrationCompleted) {
      navigation.navigate(NewProfileStackRoute.NEW_PROFILE_FINISH, { firstName: userProfile?.firstName });
      return;
    }
    navigationToPreviousStack(navigation);
    onRegistrationCompleted();
  };
  const { isMember, isJoining, join, complete } = useJoinLoyaltyProgramme(origin === 'new-profile', leave);
  return (
    <Page
      padding={3}
      gap={2}
      header={
        <NewProfileHeader
          screenName="CANOPY_SCREEN"
          accessibleHeaderTitle={newProfileTexts('accessible_consents_title')}
          rightButton={newProfileTexts('skip_button')}
          rightButtonAction={complete}
        />
      }
      bar={
        <ModalBottomButton
          showShadow
          text={newProfileTexts('next_button')}
          loading={isJoining}
          disabled={isJoining}
          style={{ marginTop: SIZES.SM }}
          onPress={isWanted && !isMember ? join : complete}
        />
      }
    >
      <MembershipInformation isScreenTitle />
      {isMember ? (
        <Text variant="md">{newProfileTexts('already_member')}</Text>
      ) : (
        <MembershipToggle isOn={isWanted} isDisabled={isJoining} onChange={setIsWanted} />
      )}
      <MembershipTerms isMember={isMember} />
    </Page>
  );
}

interface MembershipToggleProps {
  isOn: boolean;
  isDisabled: boolean;
  onChange: (isOn: boolean) => void;
}

function MembershipToggle({ isOn, isDisabled, onChange }: MembershipToggleProps) {
  const { colors } = useTheme();
  return (
    <Box flexDirection="row" alignItems="center" gap={2}>
      <Text variant="md" fontWeight="bold" flex={1}>
        {newProfileTexts('join')}
      </Text>
      <Switch
        value={isOn}
        color={colors.darkTeal}
        disabled={isDisabled}
        accessibilityLabel={newProfileTexts('join')}
        onValueChange={() => onChange(!isOn)}
      />
    </Box>
  );
}
