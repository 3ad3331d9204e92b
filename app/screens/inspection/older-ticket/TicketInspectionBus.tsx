import { useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../../components/colors';
import { ModalCloseButton } from '../../../components/dialogs/ModalTextHeader';
import { SwipeArea } from '../../../components/dialogs/SwipeArea';
import { FallbackBoundary } from '../../../components/FallbackBoundary';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { hasValue, isLoading } from '../../../core/remoteData/LocalLoadable';
import { useFocusWhenShown } from '../../../design-system/base/useFocusWhenShown';
import { ContentLoader } from '../../../design-system/ContentLoader';
import { Text } from '../../../design-system/Text';
import { isExpired, isPeriodTicket } from '../../../travel/trips/olderTicketRules';
import { QrCode } from '../code/QrCode';
import { DataUnavailable } from './DataUnavailable';
import { OPENING_TIME } from './OlderTicketInspection';
import { olderInspectionTexts as text } from './olderInspectionTexts';
import { SwipeableLegs } from './SwipeableLegs';
import type { ValidationBodyProps } from './ValidationBody';

interface TicketInspectionBusProps extends Pick<ValidationBodyProps, 'ticket' | 'loadable' | 'retry'> {
  onClose: () => void;
}

const SMALLEST = 120;

/** A bus ticket, as shown to the driver. In landscape the code stands beside the rest. */
export function TicketInspectionBus({ ticket, loadable, retry, onClose }: TicketInspectionBusProps) {
  useRerenderEvery(10_000); // the ticket may end while it is shown
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isLandscape = useIsLandscape();
  const [height, setHeight] = useState(1);
  const [upperHeight, setUpperHeight] = useState(0);
  const free = isLandscape ? height : height - upperHeight;
  const size = Math.max(free > width ? width - 150 : free - 130 - bottom, SMALLEST);
  const code = ticket.validationData?.qrCode || (hasValue(loadable) ? loadable.content.qrCode : undefined);
  const ground = isExpired(ticket) ? colors.blueGrey80 : colors.actionGreen;
  const passenger = (
    <View style={{ backgroundColor: ground, padding: 12, paddingBottom: 24 + bottom }}>
      <Text variant="xl-display" fontWeight="bold" color="white" textAlign="center" allowFontScaling={false}>
        {ticket.passengerCategoryDescription}
      </Text>
    </View>
  );
  return (
    <View accessibilityIgnoresInvertColors collapsable={false} style={{ flex: 1 }}>
      <ScrollView
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        contentContainerStyle={{
          flexGrow: 1,
          flexDirection: isLandscape ? 'row' : 'column',
          justifyContent: 'space-between',
          gap: 12,
        }}
      >
        <View style={isLandscape && { flex: 1, justifyContent: 'space-between' }}>
          <View
            onLayout={({ nativeEvent }) => setUpperHeight(nativeEvent.layout.height)}
            style={{ marginHorizontal: 24, paddingTop: 20 }}
          >
            <Journey ticket={ticket} />
          </View>
          {isLandscape ? passenger : null}
        </View>
        <View
          style={[{ alignItems: 'center', justifyContent: 'center', gap: 12, padding: 12 }, isLandscape && { flex: 1 }]}
        >
          {code ? (
            <>
              <FallbackBoundary value={code} fallback={null}>
                <View accessible accessibilityRole="image" accessibilityLabel={text('qr_code')}>
                  <QrCode value={code} size={size} />
                </View>
              </FallbackBoundary>
              <Text variant="md" selectable textAlign="center">
                {isPeriodTicket(ticket) ? ticket.bookingNumber : code}
              </Text>
            </>
          ) : isLoading(loadable) ? (
            <ContentLoader />
          ) : (
            <DataUnavailable onRetry={retry} />
          )}
        </View>
        {isLandscape ? null : passenger}
      </ScrollView>
      <ModalCloseButton onClose={onClose} style={{ position: 'absolute', top: 24, right: 24 }} />
    </View>
  );
}

const Journey = ({ ticket }: Pick<TicketInspectionBusProps, 'ticket'>) => (
  <>
    <SwipeArea>
      <Text variant="md" marginRight={6}>
        {ticket.operatorDisplayName}
      </Text>
      <Text
        ref={useFocusWhenShown(OPENING_TIME)}
        accessibilityRole="header"
        variant="xl-display"
        fontWeight="bold"
        allowFontScaling={false}
        marginRight={6}
      >
        {`${ticket.stationFromCity || ticket.stationFrom} — ${ticket.stationToCity || ticket.stationTo}`}
      </Text>
      <Text variant="md" color="dimGrey" allowFontScaling={false}>
        {`${ticket.stationFrom} → ${ticket.stationTo}`}
      </Text>
    </SwipeArea>
    <View style={{ minHeight: 80, marginVertical: 10, marginHorizontal: -10 }}>
      <SwipeableLegs legs={ticket.legs ?? []} bus />
    </View>
  </>
);
