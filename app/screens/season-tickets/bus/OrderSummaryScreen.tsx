import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { SeasonTicketBusStackRoute } from '../../../core/navigation/routes/SeasonTicketBusStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useLoginState } from '../../../core/session/loginState';
import { SeasonTicketFooter } from '../../period-purchase/footers/SeasonTicketFooter';
import { seasonTicketPurchaseTexts } from '../../period-purchase/seasonTicketPurchaseTexts';
import { OrderSummary } from '../../period-purchase/summary/OrderSummary';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import type { SeasonTicketOrderParams } from '../SeasonTicketOrderParams';
import { SummaryPage } from '../SummaryPage';

/** The last look at a bus ticket. What comes next needs to know who buys it. */
export function OrderSummaryScreen() {
  const navigation = useNavigation();
  const params = useRouteParams<SeasonTicketOrderParams>();
  const [{ isLoggedIn }] = useLoginState();
  const login = useDisclosure();
  const { selectedProduct, departureDate, fromName = '', toName = '' } = params;
  if (!selectedProduct || !departureDate) return null;
  const goOn = () => navigation.navigate(SeasonTicketBusStackRoute.CONTACT_INFO_SCREEN, params);
  return (
    <>
      <SummaryPage
        footer={
          <SeasonTicketFooter
            kind="bus"
            selectedProduct={selectedProduct}
            primaryButtonText={seasonTicketPurchaseTexts('continue')}
            onPressPrimaryButton={isLoggedIn ? goOn : login.onOpen}
          />
        }
      >
        <OrderSummary
          productDescription={selectedProduct.description}
          passengerDescription={selectedProduct.passengerTypeName}
          operatorId={selectedProduct.operator.id}
          departureDate={departureDate}
          from={fromName}
          to={toName}
        />
      </SummaryPage>
      <BottomLoginModal
        isVisible={login.isOpen}
        onClose={login.onClose}
        onValueConfirmed={() => {
          login.onClose();
          // A new traveller comes here after the registration, when the drawer has long gone.
          if (!login.isOpen) goOn();
        }}
        onModalHide={() => {
          if (isLoggedIn && navigation.isFocused()) goOn();
        }}
      />
    </>
  );
}
