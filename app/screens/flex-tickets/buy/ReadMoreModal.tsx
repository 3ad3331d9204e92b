import { colors } from '../../../components/colors';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { flexTicketTermsPage } from '../../../platform/buildSettings';
import { FlexTicketColorIcon } from '../card/FlexTicketColorIcon';
import { flexTicketTexts as text } from './flexTicketTexts';

const analyticsEvents = createAnalyticsEvents('FLEX_TICKET_GO_TO_CONDITIONS');

/** The coloured band behind the upper half of the icon. It covers the full width of the drawer, without margins. */
const band = { left: 0, right: 0, backgroundColor: colors.orange50 };

interface ReadMoreModalProps {
  isOpenReadMoreModal: boolean;
  onCloseReadMoreModal: () => void;
}

/** What a flex ticket is. */
export const ReadMoreModal = ({ isOpenReadMoreModal, onCloseReadMoreModal }: ReadMoreModalProps) => (
  <BottomDrawer isVisible={isOpenReadMoreModal} onClose={onCloseReadMoreModal} contentStyle={{ paddingHorizontal: 0 }}>
    <Box alignItems="center" marginBottom={1}>
      <Box position="absolute" top={0} height={42} style={band} />
      <FlexTicketColorIcon size={85} variant="lg" />
    </Box>
    <Box paddingHorizontal={3}>
      <DrawerHeader>{text('flex_ticket')}</DrawerHeader>
      <Text variant="md" textAlign="center" marginBottom={2}>
        {text('flex_ticket_explanation')}
      </Text>
      <Link
        size="md"
        alignSelf="center"
        href={flexTicketTermsPage}
        isExternal
        onPress={() => analyticsEvents.FLEX_TICKET_GO_TO_CONDITIONS()}
      >
        {text('flex_ticket_link_text')}
      </Link>
      <DrawerFooter>
        <Button variant="primary" size="lg" onPress={onCloseReadMoreModal}>
          {text('close')}
        </Button>
      </DrawerFooter>
    </Box>
  </BottomDrawer>
);
