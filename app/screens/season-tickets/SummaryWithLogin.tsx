import type { ReactNode } from 'react';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useLoginState } from '../../core/session/loginState';
import type { AvailableSeasonTicket } from '../../travel/period-products/seasonTicketProducts';
import { SeasonTicketFooter, type SeasonTicketKind } from '../period-purchase/footers/SeasonTicketFooter';
import { seasonTicketPurchaseTexts } from '../period-purchase/seasonTicketPurchaseTexts';
import { BottomLoginModal } from '../user-account/login/BottomLoginModal';
import { SummaryPage } from './SummaryPage';

interface SummaryWithLoginProps {
  kind: SeasonTicketKind;
  selectedProduct: AvailableSeasonTicket;
  /** What comes next needs to know who buys. */
  onContinue: () => void;
  children: ReactNode;
}

/** The last look at a ticket, and the sign-in of whoever hasn't done that yet. */
export function SummaryWithLogin({ kind, selectedProduct, onContinue, children }: SummaryWithLoginProps) {
  const navigation = useNavigation();
  const [{ isLoggedIn }] = useLoginState();
  const login = useDisclosure();
  return (
    <>
      <SummaryPage
        footer={
          <SeasonTicketFooter
            kind={kind}
            selectedProduct={selectedProduct}
            primaryButtonText={seasonTicketPurchaseTexts('continue')}
            onPressPrimaryButton={isLoggedIn ? onContinue : login.onOpen}
          />
        }
      >
        {children}
      </SummaryPage>
      <BottomLoginModal
        isVisible={login.isOpen}
        onClose={login.onClose}
        onValueConfirmed={() => {
          login.onClose();
          // A new traveller comes here after the registration, when the drawer has long gone.
          if (!login.isOpen) onContinue();
        }}
        onModalHide={() => {
          if (isLoggedIn && navigation.isFocused()) onContinue();
        }}
      />
    </>
  );
}
