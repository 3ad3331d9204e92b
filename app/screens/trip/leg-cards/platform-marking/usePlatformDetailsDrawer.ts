import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { createAnalyticsEvents } from '../../../../core/analytics/createAnalyticsEvents';

const analyticsEvents = createAnalyticsEvents('WHERE_ON_PLATFORM_OPEN');

export function usePlatformDetailsDrawer() {
  const { isOpen, onOpen, onClose } = useDisclosure();
  const open = () => {
    onOpen();
    analyticsEvents.WHERE_ON_PLATFORM_OPEN();
  };
  return { isPlatformDrawerOpen: isOpen, onPlatformDrawerOpen: open, onPlatformDrawerClose: onClose };
}
