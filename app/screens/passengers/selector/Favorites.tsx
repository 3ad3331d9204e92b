/*
 * Offers a way from the passenger selector to the saved travellers. A logged-in user goes straight
 * there, and others get the login modal first. Both paths end in openFamilyAndFriends, so the user
 * lands in the same place either way.
 */
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useLoginState } from '../../../core/session/loginState';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { FavouriteOutline24Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import { openFamilyAndFriends } from './openFamilyAndFriends';
import { passengerSelectorTexts as text } from './passengerSelectorTexts';

/** Opens the saved travellers, after a sign-in if necessary. */
export function Favorites() {
  const navigation = useNavigation();
  const [{ isLoggedIn }] = useLoginState();
  // Holds whether the login modal is open. Closing the modal without logging in leaves the user in
  // the selector.
  const login = useDisclosure();
  return (
    <Box marginTop={4} gap={1} style={{ paddingBottom: 160 }}>
      <Text variant="md" fontWeight="bold" accessibilityRole="header">
        {`${text('family_and_friends')}: `}
      </Text>
      <Text variant="sm">{text('favorites_help_text')}</Text>
      <Button
        variant="tertiary"
        size="sm"
        marginTop={1}
        style={{ alignSelf: 'flex-start' }}
        leftIcon={<FavouriteOutline24Icon />}
        onPress={() => (isLoggedIn ? openFamilyAndFriends(navigation) : login.onOpen())}
      >
        {text('go_to_family_and_friends')}
      </Button>
      <BottomLoginModal
        isVisible={login.isOpen}
        headerText={text('log_in_for_family_and_friends')}
        onClose={login.onClose}
        onValueConfirmed={() => {
          // Closed before moving on, since isOpen would otherwise stay true and the modal would
          // still be showing on return. The login state isn't checked again: the confirmation from
          // the modal is enough to go on.
          login.onClose();
          openFamilyAndFriends(navigation);
        }}
      />
    </Box>
  );
}
