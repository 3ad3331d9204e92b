import { useEffect, useState } from 'react';
import { LayoutAnimation, ScrollView, StyleSheet } from 'react-native';
import { SpokenTitle } from '../../../components/layout/SpokenTitle';
import { TickerMessageForDestination } from '../../../components/messages/TickerMessageForDestination';
import { navigationToPreviousStack } from '../../../core/navigation/stackHelpers';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { getBoxShadow } from '../../../design-system/base/getBoxShadow';
import { useTheme } from '../../../design-system/OrbelProvider';
import { TaxiFrontSearchField } from '../addresses/TaxiFrontSearchField';
import { useTaxiContext } from '../order/TaxiContextProvider';
import { BackButtonTaxi, CloseButtonTaxi } from '../parts/floatingButtons';
import { useTopOfButtons } from '../parts/useTopOfButtons';
import { taxiTexts } from '../taxiTexts';
import { TaxiDatePickerBottomModal } from './pickupTimeSheet';

/** Asks for the pickup time first, then for the addresses. */
export function TaxiSelectionScreenOverlay() {
  const navigation = useNavigation();
  const { resetState, pickupTimeSetExternaly } = useTaxiContext();
  const [isTimeChoiceShown, setIsTimeChoiceShown] = useState(!pickupTimeSetExternaly);
  const [isPickerShown, setIsPickerShown] = useState(false);
  const [isBackAllowed, setIsBackAllowed] = useState(false);
  const top = useTopOfButtons();
  const { spacing } = useTheme();

  useEffect(() => {
    if (pickupTimeSetExternaly) setIsTimeChoiceShown(false);
  }, [pickupTimeSetExternaly]);

  const animated =
    (change: (isShown: boolean) => void): typeof change =>
    (isShown) => {
      LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
      change(isShown);
    };
  const goBackToTime = () => {
    animated(setIsPickerShown)(false);
    setIsTimeChoiceShown(true);
  };
  const close = () => {
    resetState();
    navigationToPreviousStack(navigation);
  };

  const hasBackButton = isPickerShown || (!isTimeChoiceShown && isBackAllowed);
  return (
    <Box pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <Box
        pointerEvents="box-none"
        flexDirection="row"
        justifyContent="space-between"
        paddingHorizontal={3}
        paddingBottom={2}
        backgroundColor={isTimeChoiceShown ? undefined : 'white'}
        style={{ paddingTop: top }}
      >
        {hasBackButton ? <BackButtonTaxi onPress={goBackToTime} /> : <Box />}
        <CloseButtonTaxi onPress={close} />
      </Box>
      {isTimeChoiceShown ? (
        <Box flex={1} pointerEvents="box-none" justifyContent="space-between">
          {/* Shrinks first, so that a long notice leaves room for the question below, even with large text. */}
          <ScrollView style={{ flexGrow: 0, flexShrink: 3 }} contentContainerStyle={{ paddingBottom: spacing[2] }}>
            <TickerMessageForDestination destination="taxi" containerStyle={getBoxShadow('sm')} />
          </ScrollView>
          <TaxiDatePickerBottomModal
            showDatePicker={isPickerShown}
            setShowTimeDatePicker={animated(setIsTimeChoiceShown)}
            setShowDatePicker={animated(setIsPickerShown)}
          />
        </Box>
      ) : (
        <>
          <SpokenTitle>{taxiTexts('order_taxi')}</SpokenTitle>
          <TaxiFrontSearchField setShowBackButton={setIsBackAllowed} />
        </>
      )}
    </Box>
  );
}
