import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { useCanBuy } from '../../../core/session/loginState';
import { TicketAddOutline30Icon } from '../../../design-system/icons';
import { useNavigateToExtraZonesScreen } from '../../../travel/trips/useNavigateToExtraZonesScreen';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';
import { EntranceIcon } from '../entrances/EntranceIcon';
import { EntranceWidePressableCard } from '../entrances/EntranceWidePressableCard';
import { searchAndBuyTexts as text } from '../searchAndBuyTexts';

const events = createAnalyticsEvents('SB_EXTRA_ZONES_TICKET_BUTTON');

export const TicketPlusColorIcon = () => (
  <EntranceIcon color="blonde">
    <TicketAddOutline30Icon />
  </EntranceIcon>
);

export function ExtraZonesEntranceButton() {
  const canBuy = useCanBuy();
  const login = useDisclosure();
  const openExtraZones = useNavigateToExtraZonesScreen();
  const press = () => {
    if (canBuy) openExtraZones();
    else login.onOpen();
    events.SB_EXTRA_ZONES_TICKET_BUTTON();
  };
  return (
    <>
      <EntranceWidePressableCard
        icon={<TicketPlusColorIcon />}
        subtitle={text('extra_zones_button_description')}
        marginBottom={2}
        onPress={press}
      >
        {text('extra_zones_button_title')}
      </EntranceWidePressableCard>
      <BottomLoginModal
        isVisible={login.isOpen}
        onClose={login.onClose}
        onValueConfirmed={() => {
          login.onClose();
          openExtraZones();
        }}
      />
    </>
  );
}
