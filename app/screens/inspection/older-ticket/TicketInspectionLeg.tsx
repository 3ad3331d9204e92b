import moment from 'moment-timezone';
import { View } from 'react-native';
import { colors } from '../../../components/colors';
import { DateFormat, getFormattedDate } from '../../../core/formatting/DateFormat';
import { Text } from '../../../design-system/Text';
import { TrainLine } from '../../../travel/legs/TrainLine';
import type { OlderLeg } from '../../../travel/trips/olderLeg';
import { olderInspectionTexts as text } from './olderInspectionTexts';

interface TicketInspectionLegProps {
  leg: OlderLeg;
  width: number;
  /** Whether it is a bus ticket, which also shows the seat. */
  bus: boolean;
}

const replacement = colors.yellow80.slice(1);

/** The line and departure of a ride. Replacement transport is labelled with its destination. */
export function TicketInspectionLeg({ leg, width, bus }: TicketInspectionLegProps) {
  const { alternativeTransport: instead, trainLineDetails: line, trainNumber } = leg;
  const departure = moment(instead?.departureTime ?? leg.departureTime);
  return (
    <View style={{ width, flexDirection: 'row', alignItems: 'center', gap: 18, ...(bus && { paddingHorizontal: 10 }) }}>
      <View style={{ flexShrink: 1 }}>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 9 }}>
          {instead && !bus ? (
            <TrainLine
              name={instead.stationTo}
              colors={{ background: replacement, border: replacement, text: '000000' }}
              maxLength={24}
              style={{ flex: 0, flexBasis: 'auto' }}
            />
          ) : (
            <TrainLine
              name={line?.name}
              colors={{ background: line?.backgroundColor, border: line?.borderColor, text: line?.textColor }}
              style={{ flex: 0, flexBasis: 'auto' }}
            />
          )}
          {bus ? null : (
            <Text variant="sm" fontWeight="bold">
              {trainNumber}
            </Text>
          )}
        </View>
        <Text variant="xl-display" fontWeight="bold">
          {getFormattedDate(departure, DateFormat.Time)}
        </Text>
      </View>
      {bus ? (
        <View style={{ flex: 1, borderWidth: 2, borderColor: colors.actionGreen, padding: 12 }}>
          <Text variant="md">
            {`${text('seat')}: `}
            <Text variant="md" fontWeight="bold">
              {leg.accommodationDescription || text(leg.transportType === 'BUS' ? 'assigned_seat_bus' : 'free_seating')}
            </Text>
          </Text>
        </View>
      ) : null}
    </View>
  );
}
