import type { ReactNode } from 'react';
import { useDisclosure } from '../../components/dialogs/useDisclosure';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useCanBuy } from '../../core/session/loginState';
import type { AvailableSeasonTicket } from '../../travel/period-products/seasonTicketProducts';
import { SeasonTicketFooter, type SeasonTicketKind } from '../period-purchase/footers/SeasonTicketFooter';
import { seasonTicketPurchaseTexts } from '../period-purchase/seasonTicketPurchaseTexts';
import { BottomLoginModal } from '../user-account/login/BottomLoginModal';
import { SummaryPage } from './SummaryPage';

interface SummaryWithLoginProps {
  kind: SeasonTicketKind;
  selectedProduct: AvailableSeasonTicket;
  /** Only called for travellers who are signed in. */
  onContinue: () => void;
  children: ReactNode;
}

/** The last overview of a ticket. Asks travellers to sign in if they haven't done so yet. */
export function SummaryWithLogin({ kind, selectedProduct, onContinue, children }: SummaryWithLoginProps) {
  const navigation = useNavigation();
  const canBuy = useCanBuy();
  const login = useDisclosure();
  return (
    <>
      <SummaryPage
        footer={
          <SeasonTicketFooter
            kind={kind}
            selectedProduct={selectedProduct}
            primaryButtonText={seasonTicketPurchaseTexts('continue')}
            onPressPrimaryButton={canBuy ? onContinue : login.onOpen}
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
          // After a registration, the drawer is already closed, so `onModalHide` won't be called.
          if (!login.isOpen) onContinue();
        }}
        onModalHide={() => {
          if (canBuy && navigation.isFocused()) onContinue();
        }}
      />
    </>
  );
}
