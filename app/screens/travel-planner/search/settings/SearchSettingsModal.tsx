import { ScrollView } from 'react-native';
import { BottomDrawer } from '../../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../../components/dialogs/DrawerHeader';
import { Box } from '../../../../design-system/Box';
import { Button } from '../../../../design-system/Button';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { searchFormTexts } from '../searchFormTexts';
import { DepartureSelectionInput } from './DepartureSelectionInput';
import { FlexTicketRadioButtons } from './FlexTicketRadioButtons';
import { JourneyStateSelection } from './JourneyStateSelection';
import { ModalityFilterContainer } from './ModalityFilterContainer';
import { OperatorChoice } from './OperatorChoice';
import { PassengerChoice } from './PassengerChoice';
import { PromotionCodeInput } from './PromotionCodeInput';
import { SettingsHeading } from './SettingsHeading';
import { useCloseModalWhenUnfocused } from './useCloseModalWhenUnfocused';
import { useSearchSettings } from './useSearchSettings';

interface SearchSettingsModalProps {
  isOpen: boolean;
  onOpen: () => void;
  onClose: () => void;
  /** Whether the app, not the traveller, opens the settings the first time. */
  isAutoOpened: boolean;
}

/** Takes effect only when the traveller confirms. */
export function SearchSettingsModal({ isAutoOpened, ...drawer }: SearchSettingsModalProps) {
  const { spacing } = useTheme();
  const settings = useSearchSettings(isAutoOpened, drawer.isOpen, drawer.onClose);
  useCloseModalWhenUnfocused(drawer);
  return (
    <BottomDrawer hasOwnList isVisible={drawer.isOpen} onClose={settings.dismiss} avoidKeyboard>
      <DrawerHeader>{searchFormTexts('adjust_search')}</DrawerHeader>
      <ScrollView
        style={{ flexGrow: 0, flexShrink: 1 }}
        contentContainerStyle={{ gap: spacing[3], paddingVertical: spacing[1] }}
        keyboardShouldPersistTaps="handled"
      >
        <Box gap={1.5}>
          <SettingsHeading>{searchFormTexts('when_do_you_want_to_travel')}</SettingsHeading>
          <JourneyStateSelection journeyState={settings.journeyState} onJourneyStateChange={settings.setJourneyState} />
          <DepartureSelectionInput
            journeyState={settings.journeyState}
            onJourneyStateChange={settings.setJourneyState}
          />
        </Box>
        <PassengerChoice />
        <ModalityFilterContainer modes={settings.modes} onChange={settings.setModes} />
        <OperatorChoice operatorQuery={settings.operatorQuery} onChange={settings.setOperatorQuery} />
        <FlexTicketRadioButtons />
        <PromotionCodeInput
          internalPromoCodeState={settings.promoCode}
          onInternalPromoCodeStateChange={settings.setPromoCode}
        />
      </ScrollView>
      <DrawerFooter>
        <Button
          variant="primary"
          size="lg"
          accessibilityLabel={searchFormTexts('button_text_accessibility')}
          onPress={settings.handleConfirmSettings}
        >
          {searchFormTexts('button_text')}
        </Button>
      </DrawerFooter>
    </BottomDrawer>
  );
}
