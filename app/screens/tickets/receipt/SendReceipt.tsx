import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { EMailOutline24Icon } from '../../../design-system/icons';
import { SendReceiptBottomModal } from '../../../travel/trips/receipt/SendReceiptBottomModal';
import { ticketTexts } from '../../../travel/trips/ticketTexts';

const events = createAnalyticsEvents('MY_TRIPS_SHOW_SEND_RECEIPT_FROM_TRIP');

/** Opens the panel that emails the receipt of an order. */
export function SendReceipt({ orderId }: { orderId: string }) {
  const drawer = useDisclosure();
  const open = () => {
    drawer.onOpen();
    events.MY_TRIPS_SHOW_SEND_RECEIPT_FROM_TRIP();
  };
  return (
    <>
      <MenuNavigationButton
        icon={<EMailOutline24Icon />}
        text={ticketTexts('send_receipt_title')}
        textVariant="sm"
        fontWeight="normal"
        onPress={open}
      />
      <SendReceiptBottomModal orderId={orderId} isVisible={drawer.isOpen} onClose={drawer.onClose} />
    </>
  );
}
