import { MenuNavigationButton } from '../../components/buttons/MenuNavigationButton';
import { DialogBoxWithTwoButtons } from '../../components/dialogs/DialogBoxWithTwoButtons';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { FeedbackStackRoute } from '../../core/navigation/routes/FeedbackStackRoute';
import { LoyaltyProgramStackRoute as Route } from '../../core/navigation/routes/LoyaltyProgramStackRoute';
import { MainAppRoute } from '../../core/navigation/routes/MainAppRoute';
import { useNavigation } from '../../core/navigation/useNavigation';
import { Box } from '../../design-system/Box';
import { Button } from '../../design-system/Button';
import { DividerLine } from '../../design-system/DividerLine';
import {
  CanopyOutline30Icon,
  DownloadOutline24Icon,
  SmileOutline24Icon,
  SpringOutline24Icon,
} from '../../design-system/icons';
import { Text } from '../../design-system/Text';
import { FeedbackOriginId } from '../feedback';
import { MembershipTerms } from '../user-account/consents/MembershipTerms';
import { canopyTexts as text } from './canopyTexts';
import { mediaTexts } from './media/mediaTexts';

interface MemberContentProps {
  isLeaving: boolean;
  onLeave: () => void;
}

/** A member's view: reading and listening, saved emissions, and a button to leave. */
export function MemberContent({ isLeaving, onLeave }: MemberContentProps) {
  const navigation = useNavigation();
  const { isOpen, onOpen, onClose } = useDisclosure();
  const openFeedback = () =>
    navigation.navigate(MainAppRoute.FEEDBACK_STACK, {
      screen: FeedbackStackRoute.GIVE_FEEDBACK_SCREEN,
      params: { originId: FeedbackOriginId.LOYALTY },
    });
  return (
    <>
      <Box alignItems="center" gap={1} backgroundColor="green.50" borderRadius="md" padding={3}>
        <CanopyOutline30Icon width={68} height={68} color="coralGreen" />
        <Text variant="lg" fontWeight="bold" textAlign="center" accessibilityRole="header">
          {text('you_are_member')}
        </Text>
      </Box>
      <Box>
        <MenuNavigationButton
          showArrow
          icon={<DownloadOutline24Icon />}
          text={mediaTexts('title')}
          onPress={() => navigation.navigate(Route.LOCAL_MEDIA_CONTENT)}
        />
        <MenuNavigationButton
          showArrow
          icon={<SpringOutline24Icon />}
          text={text('environment')}
          onPress={() => navigation.navigate(Route.ENVIRONMENT_SCREEN)}
        />
        <MenuNavigationButton showArrow icon={<SmileOutline24Icon />} text={text('feedback')} onPress={openFeedback} />
      </Box>
      <DividerLine />
      <Text variant="sm">{text('canopy_membership_information')}</Text>
      <MembershipTerms isMember />
      <Button variant="tertiary" size="lg" isLoading={isLeaving} onPress={onOpen}>
        {text('loyalty_membership_button')}
      </Button>
      <DialogBoxWithTwoButtons
        isVisible={isOpen}
        onClose={onClose}
        header={text('loyalty_membership_alert_title')}
        text={text('loyalty_membership_alert_description')}
        primaryButtonText={text('loyalty_membership_alert_ok_button')}
        onPrimaryButtonPressed={() => {
          onClose();
          onLeave();
        }}
        secondaryButtonText={text('loyalty_membership_alert_cancel_button')}
        onSecondaryButtonPressed={onClose}
      />
    </>
  );
}
