import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { createAnalyticsEvents } from '../../../core/analytics/createAnalyticsEvents';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { useTheme } from '../../../design-system/OrbelProvider';
import type { StepfarePeriod } from '../../../travel/period-discounts/stepfarePeriod';
import type { RebuySingleTicket } from '../../../travel/recent-purchases/rebuySingleTickets';
import { PartQuestionBox } from './PartQuestionBox';
import { getStartStation, getStepfareToAndFromBasedOnSelectedTrip } from './rebuyDirections';
import { StepfareChooseDirectionButtons } from './StepfareChooseDirectionButtons';
import { stepfareCardActionTexts as text } from './stepfareCardActionTexts';
import { useNearbyStations } from './useNearbyStations';
import { useRebuyOrder } from './useRebuyOrder';
import { useStepfareTripBasedOnPosition } from './useStepfareTripBasedOnPosition';

const events = createAnalyticsEvents('REBUY_LADDERFARE_HOME_BUTTON_PRESSED');

export interface StepfareRebuyTripDrawerProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called when the drawer has disappeared. */
  onGone?: () => void;
  period: StepfarePeriod;
  /** An earlier purchase between the period's stations. */
  rebuyItem: RebuySingleTicket;
}

/** Buys the next ticket of a period: the direction is all there is to choose. */
export function StepfareRebuyTripDrawer({
  isVisible,
  onClose,
  onGone,
  period,
  rebuyItem,
}: StepfareRebuyTripDrawerProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [selected, setSelected] = useState('');
  const { isLoading, question, order, leave } = useRebuyOrder(onClose);
  const select = (station: string) => {
    if (!isLoading) setSelected(station); // the marked direction must stay the one being ordered
  };
  useStepfareTripBasedOnPosition(useNearbyStations(), rebuyItem, period, selected, select);

  const goOn = () => {
    events.REBUY_LADDERFARE_HOME_BUTTON_PRESSED();
    void order(getStepfareToAndFromBasedOnSelectedTrip(selected, rebuyItem, period));
  };
  const close = () => {
    leave();
    onClose();
  };
  return (
    <BottomDrawer isVisible={isVisible} onClose={close} onModalHide={onGone}>
      <DrawerHeader size="small">{text('buy_next_ticket')}</DrawerHeader>
      <Box gap={3} style={{ marginTop: spacing[1], marginBottom: bottom > 0 ? bottom : spacing[4] }}>
        <StepfareChooseDirectionButtons
          selected={selected || getStartStation(rebuyItem, period)}
          setSelected={select}
          period={period}
        />
        <Button variant="primary" size="lg" isLoading={isLoading} onPress={goOn}>
          {text('continue')}
        </Button>
      </Box>
      <PartQuestionBox question={question} />
    </BottomDrawer>
  );
}
