import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { Box } from '../../../design-system/Box';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { GoAheadLogo, SJLogo, SkyssLogo } from '../../../travel/operators/smallLogos';
import { VovavLogo } from '../../../travel/operators/VovavLogo';
import type { Trip } from '../../../travel/trips/trip';
import { mapTripToOtherOperator } from './mapTripToOtherOperator';
import { nonTavoRefundDrawerTexts as text } from './nonTavoRefundDrawerTexts';

interface NonTavoRefundDrawerProps {
  trip: Trip;
  isVisible: boolean;
  onClose: () => void;
}

const logos = {
  goa: <GoAheadLogo />,
  rut: <VovavLogo />,
  sjn: <SJLogo />,
  sky: <SkyssLogo />,
};

/** Names the company responsible for a journey that this operator only sold. */
export function NonTavoRefundDrawer({ trip, isVisible, onClose }: NonTavoRefundDrawerProps) {
  const operator = mapTripToOtherOperator(trip);
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomDrawer isVisible={isVisible} onClose={onClose} contentStyle={{ paddingBottom: bottom }}>
      <Box alignItems="center" paddingTop={2} paddingBottom={6}>
        {logos[operator]}
        <DrawerHeader>{text('title')}</DrawerHeader>
        <Text variant="md" textAlign="center" marginBottom={3}>
          {text(`explanation_${operator}`)}
        </Text>
        <Link variant="primary" size="md" alignSelf="center" href={text(`link_url_${operator}`)}>
          {text(`link_text_${operator}`)}
        </Link>
      </Box>
    </BottomDrawer>
  );
}
