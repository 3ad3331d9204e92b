import { useState } from 'react';
import { colors } from '../../../components/colors';
import { Column } from '../../../components/layout/Column';
import { SIZES } from '../../../components/SIZES';
import { useDataOwner } from '../../../core/session/userIdAtom';
import { Box } from '../../../design-system/Box';
import { ChoiceButton } from '../../../design-system/ChoiceButton';
import { DividerLine } from '../../../design-system/DividerLine';
import { useTripRemovals } from '../../../travel/trips/trips-state/activeTrips';
import { myTripsScreenTexts } from '../myTripsScreenTexts';
import { ActiveList } from './ActiveList';
import { CancelledList } from './CancelledList';
import { CompletedList } from './CompletedList';
import type { TripStatus } from './TripStatus';

const LISTS = { ACTIVE: ActiveList, COMPLETED: CompletedList, CANCELLED: CancelledList };

const itemStyle = {
  marginHorizontal: SIZES.MD,
  marginBottom: SIZES.SM,
  borderRadius: 18,
  borderWidth: 1,
  borderColor: colors.blueGrey20,
};

/** Everything the traveller has bought: active, completed and cancelled. */
export function MyTripsScreen() {
  const holder = useDataOwner(); // keeps typed text while the traveller's login has expired
  const removals = useTripRemovals();
  const [status, setStatus] = useState<TripStatus>('ACTIVE');
  const List = LISTS[status];
  return (
    <Box flex={1} backgroundColor="white">
      <Column paddingHorizontal={3} paddingVertical={2} accessibilityRole="tablist">
        <ChoiceButton
          colorScheme="green"
          size="sm"
          accessibilityRole="tab"
          selectedValue={status}
          onChange={setStatus}
          values={[
            { value: 'ACTIVE', label: myTripsScreenTexts('active_title') },
            { value: 'COMPLETED', label: myTripsScreenTexts('completed_title') },
            { value: 'CANCELLED', label: myTripsScreenTexts('cancelled_title') },
          ]}
        />
      </Column>
      <DividerLine />
      <Box flex={1} backgroundColor="lightGrey">
        <List key={`${status} ${holder} ${removals}`} itemStyle={itemStyle} />
      </Box>
    </Box>
  );
}
