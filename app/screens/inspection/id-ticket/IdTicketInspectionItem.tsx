import moment from 'moment-timezone';
import { useReducer } from 'react';
import { ScrollView, View } from 'react-native';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { useIsLandscape } from '../../../components/layout/useOrientation';
import { useRerenderEvery } from '../../../core/lifecycle/useRerenderEvery';
import { Text } from '../../../design-system/Text';
import { TimeRemaining } from '../../../travel/trips/card-parts/TimeRemaining';
import { getZonesOfPackage } from '../../../travel/trips/id-tickets/contractTexts';
import type { IdTicketCustomerPurchasePackage } from '../../../travel/trips/id-tickets/idTicketContract';
import { isNowBetween } from '../../../travel/trips/tripTimes';
import { DottedLineDivider } from '../headers/DottedLineDivider';
import { CLOSE_BUTTON_SPACE } from '../headers/headerParts';
import { IdTicketInspectionContainer } from './IdTicketInspectionContainer';
import type { useTokenInspection } from './useTokenInspection';

interface IdTicketInspectionItemProps {
  purchasePackage: IdTicketCustomerPurchasePackage;
  referenceNumber: string;
  width: number;
  /** Undefined for cancelled tickets. */
  inspection: ReturnType<typeof useTokenInspection> | undefined;
  accessibilityLabel: string;
  /** Set only on the visible page, whose title a screen reader announces first. */
  title: string | undefined;
}

export const isActiveNow = (from: string, to: string) => isNowBetween(moment(from), moment(to), '()');

/** One product of an ID ticket: area, remaining time and passenger. */
export function IdTicketInspectionItem({
  purchasePackage,
  referenceNumber,
  width,
  inspection,
  accessibilityLabel,
  title,
}: IdTicketInspectionItemProps) {
  const { startDateTime, endDateTime, operator, fareProduct } = purchasePackage;
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useRerenderEvery(60_000);
  const isLandscape = useIsLandscape();
  return (
    <ScrollView
      accessibilityLabel={accessibilityLabel}
      tabIndex={0}
      contentContainerStyle={[
        { flexGrow: 1, padding: 18 },
        // In landscape, the codes are beside the details, so that nobody has to scroll.
        isLandscape && { flexDirection: 'row-reverse', gap: 24 },
      ]}
      style={{ width }}
    >
      <View style={[{ gap: 6, paddingRight: CLOSE_BUTTON_SPACE }, isLandscape && { flex: 1 }]}>
        {title ? <SpokenTitle>{title}</SpokenTitle> : null}
        <Text variant="lg" fontWeight="bold" color="white" accessibilityRole="header">
          {getZonesOfPackage(purchasePackage)}
        </Text>
        <Text variant="sm" color="white">{`${operator.description} - ${fareProduct.description}`}</Text>
        {inspection ? (
          <TimeRemaining
            validFrom={startDateTime}
            validTo={endDateTime}
            onTicketStateChange={redraw}
            size="large"
            color="#FFFFFF"
          />
        ) : null}
      </View>
      {isLandscape ? null : <DottedLineDivider style={{ marginHorizontal: -18, marginVertical: 18 }} />}
      <IdTicketInspectionContainer
        purchasePackage={purchasePackage}
        referenceNumber={referenceNumber}
        isActive={inspection !== undefined && isActiveNow(startDateTime, endDateTime)}
        inspection={inspection}
      />
    </ScrollView>
  );
}
