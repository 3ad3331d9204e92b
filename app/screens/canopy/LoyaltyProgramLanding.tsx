import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { useUserId } from '../../core/session/userIdAtom';
import { Button } from '../../design-system/Button';
import { ContentLoader } from '../../design-system/ContentLoader';
import { MembershipInformation } from '../../travel/canopy/MembershipInformation';
import { MembershipTerms } from '../user-account/consents/MembershipTerms';
import { BottomLoginModal } from '../user-account/login/BottomLoginModal';
import { CanopyPage } from './CanopyPage';
import { canopyTexts as text } from './canopyTexts';
import { MemberContent } from './MemberContent';
import { NotLoaded } from './NotLoaded';
import { useMembership } from './useMembership';

/** Where travellers join or leave Canopy and find its benefits. */
export function LoyaltyProgramLanding() {
  const userId = useUserId();
  return userId ? <OwnMembership key={userId} userId={userId} /> : <SignedOut />;
}

function SignedOut() {
  const { isOpen, onOpen, onClose } = useDisclosure();
  return (
    <CanopyPage>
      <MembershipInformation />
      <Button variant="primary" size="lg" onPress={onOpen}>
        {text('log_in_first')}
      </Button>
      <BottomLoginModal
        isVisible={isOpen}
        headerText={text('log_in_first')}
        onClose={onClose}
        onValueConfirmed={onClose}
      />
    </CanopyPage>
  );
}

function OwnMembership({ userId }: { userId: string }) {
  const { isMember, hasFailed, reload, isChanging, change } = useMembership(userId);
  if (isMember === undefined) {
    return (
      <CanopyPage>
        {hasFailed ? <NotLoaded onRetry={reload} /> : <ContentLoader flex={1} justifyContent="center" />}
      </CanopyPage>
    );
  }
  // The keys make each view start at the top.
  if (isMember) {
    return (
      <CanopyPage key="member">
        <MemberContent isLeaving={isChanging} onLeave={() => change(false)} />
      </CanopyPage>
    );
  }
  return (
    <CanopyPage key="invitation">
      <MembershipInformation />
      <MembershipTerms isMember={false} />
      <Button variant="primary" size="lg" isLoading={isChanging} onPress={() => change(true)}>
        {text('join')}
      </Button>
    </CanopyPage>
  );
}
