import moment from 'moment-timezone';
import { type ComponentProps, useReducer } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { FallbackBoundary } from '../../components/FallbackBoundary';
import { SpokenTitle } from '../../components/layout/SpokenTitle';
import { useIsLandscape } from '../../components/layout/useOrientation';
import { useRerenderEvery } from '../../core/lifecycle/useRerenderEvery';
import { PressArea } from '../../design-system/base/PressArea';
import { CloseFill24Icon } from '../../design-system/icons';
import type { TicketValidation } from '../../travel/trips/trip';
import { isNowBetween } from '../../travel/trips/tripTimes';
import { useValidationData } from './code/useValidationData';
import { DottedLineDivider } from './headers/DottedLineDivider';
import { CLOSE_BUTTON_SPACE, OperatorAndProduct } from './headers/headerParts';
import { MultimodalTicketHeader } from './headers/MultimodalTicketHeader';
import { SeasonTicketHeader } from './headers/SeasonTicketHeader';
import { ZoneTicketHeader } from './headers/ZoneTicketHeader';
import { inspectionTexts } from './inspectionTexts';
import { ValidationContainer } from './ValidationContainer';
import { isSeasonTicketValidation, isZoneTicketValidation } from './validationKinds';

interface TicketInspectionItemProps {
  onClose: () => void;
  ticketValidation: TicketValidation;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel: string;
  /** Set only on the visible page, whose title a screen reader announces first. */
  title?: string | undefined;
}

const isActiveNow = ({ validFrom, validTo }: TicketValidation) => isNowBetween(moment(validFrom), moment(validTo));

function getHeader(validation: TicketValidation) {
  if (isZoneTicketValidation(validation)) return ZoneTicketHeader;
  return isSeasonTicketValidation(validation) ? SeasonTicketHeader : MultimodalTicketHeader;
}

/** One passenger's ticket, as shown to an inspector. */
export function TicketInspectionItem({
  onClose,
  ticketValidation,
  style,
  accessibilityLabel,
  title,
}: TicketInspectionItemProps) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useRerenderEvery(60_000);
  const Header = getHeader(ticketValidation);
  const isLandscape = useIsLandscape();
  return (
    <ScrollView
      accessibilityLabel={accessibilityLabel}
      contentContainerStyle={[
        { flexGrow: 1, paddingHorizontal: 18, paddingTop: 12, paddingBottom: 18 },
        // In landscape, the code is beside the details, so that nobody has to scroll.
        isLandscape && { flexDirection: 'row-reverse', gap: 24 },
      ]}
      style={[{ flex: 1 }, style]}
    >
      <View style={isLandscape && { flex: 1 }}>
        {title ? <SpokenTitle>{title}</SpokenTitle> : null}
        <PressArea
          onPress={onClose}
          hitSlop={10}
          accessibilityRole="button"
          accessibilityLabel={inspectionTexts('close')}
          style={{ alignSelf: 'flex-end', marginRight: 6, zIndex: 1 }}
        >
          <CloseFill24Icon color="white" />
        </PressArea>
        <View style={{ marginTop: -24, paddingRight: CLOSE_BUTTON_SPACE }}>
          <FallbackBoundary fallback={<OperatorAndProduct {...ticketValidation} />}>
            <Header ticketValidation={ticketValidation} onTicketStateChange={redraw} />
          </FallbackBoundary>
        </View>
      </View>
      {isLandscape ? null : <DottedLineDivider style={{ marginHorizontal: -18, marginTop: 18 }} />}
      <TodaysValidation ticketValidation={ticketValidation} isActive={isActiveNow(ticketValidation)} />
    </ScrollView>
  );
}

/** When the picture comes, only this is drawn anew. */
function TodaysValidation(props: Pick<ComponentProps<typeof ValidationContainer>, 'ticketValidation' | 'isActive'>) {
  const { loadable, retry } = useValidationData(props.ticketValidation);
  return <ValidationContainer {...props} validationDataLoadable={loadable} onRetry={retry} />;
}
