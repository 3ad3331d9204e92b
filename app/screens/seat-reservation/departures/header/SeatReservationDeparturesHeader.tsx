import type { Moment } from 'moment-timezone';
import { colors } from '../../../../components/colors';
import type { CalendarDay } from '../../../../core/formatting/days';
import { ChangeDirectionOutline30Icon } from '../../../../design-system/icons';
import { SafeAreaBox } from '../../../../design-system/SafeAreaBox';
import { Text } from '../../../../design-system/Text';
import { seatReservationTexts as text } from '../../seatReservationTexts';
import { departureItemTexts } from '../departureItemTexts';
import { getDayFormat } from '../getDayFormat';
import { CalendarHeaderView } from './CalendarHeaderView';
import { ModalHeaderContent } from './ModalHeaderContent';

interface SeatReservationDeparturesHeaderProps {
  /** The last station in the shown direction. */
  arrivalStation: string;
  onClose: () => void;
  switchDirection?: () => void;
  activeDate: Moment;
  bookableDays: CalendarDay[];
  switchDepartureDate: (date: Moment) => void;
  canReserveTo: Moment;
}

/** The destination, the date, and the strip of days to choose from. */
export const SeatReservationDeparturesHeader = ({
  arrivalStation,
  onClose,
  switchDirection,
  activeDate,
  bookableDays,
  switchDepartureDate,
  canReserveTo,
}: SeatReservationDeparturesHeaderProps) => (
  <SafeAreaBox
    safeEdges={['top', 'left', 'right']}
    backgroundColor="white"
    paddingBottom={1}
    style={{ borderBottomWidth: 1, borderBottomColor: colors.blueGrey20 }}
  >
    <ModalHeaderContent
      arrivalStation={arrivalStation}
      leftButton={{
        onPress: switchDirection,
        accessibilityHint: text('switch_direction'),
        component: <ChangeDirectionOutline30Icon />,
      }}
      onPressCloseButton={onClose}
      date={activeDate}
    />
    <CalendarHeaderView bookableDays={bookableDays} changeDate={switchDepartureDate} />
    <Text variant="sm" textAlign="center" marginTop={1} marginHorizontal={2}>
      {`${departureItemTexts('can_reserve_to')} ${canReserveTo.format(`dddd ${getDayFormat()}`)}`}
    </Text>
  </SafeAreaBox>
);
