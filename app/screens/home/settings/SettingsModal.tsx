import { useState } from 'react';
import { ScrollView } from 'react-native';
import { BottomDrawer } from '../../../components/dialogs/BottomDrawer';
import { DrawerFooter } from '../../../components/dialogs/DrawerFooter';
import { DrawerHeader } from '../../../components/dialogs/DrawerHeader';
import { GreyLine } from '../../../components/layout/GreyLine';
import { homeScreenSettingsEvents } from '../../../core/home-settings/homeScreenSettingsEvents';
import type { SettingsState } from '../../../core/home-settings/SettingsState';
import { useHomeScreenSettingsContext } from '../../../core/home-settings/useHomeScreenSettingsContext';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Box } from '../../../design-system/Box';
import { Button } from '../../../design-system/Button';
import { FavouriteOutline24Icon, PositionOutline24Icon, TaxiOutline24Icon } from '../../../design-system/icons';
import { useLoyaltyConsent } from '../../../travel/canopy/loyaltyConsent';
import { setHasLoyaltyContent } from '../../canopy/home/loyaltyContentChoice';
import { homeFavoritesTexts } from '../favourites/homeFavoritesTexts';
import { myPlacesHomeTexts } from '../my-places/myPlacesHomeTexts';
import { ChristmasCalendarOption } from './ChristmasCalendarOption';
import { DiscountOptions } from './DiscountOptions';
import { homeScreenSettingsTexts } from './homeScreenSettingsTexts';
import { LoyaltyOptions } from './LoyaltyOptions';
import { SettingsSwitch } from './SettingsSwitch';

interface SettingsModalProps {
  isVisible: boolean;
  /** `isChanged` tells whether the saved settings differ from the previous ones. */
  onClose: (isChanged: boolean) => void;
}

/** Settings for the home screen's sections. Closing the drawer without saving discards the changes. */
export const SettingsModal = ({ isVisible, onClose }: SettingsModalProps) => (
  <BottomDrawer hasOwnList isVisible={isVisible} onClose={() => onClose(false)}>
    <Settings onClose={onClose} />
  </BottomDrawer>
);

function Settings({ onClose }: Pick<SettingsModalProps, 'onClose'>) {
  const { settingsState, changeSettings } = useHomeScreenSettingsContext();
  const [choice, setChoice] = useState(settingsState);
  const isMember = useLoyaltyConsent();
  const isInSweden = useIsAppRegionSweden();
  const props = { choice, onChange: setChoice };
  const handleSettingsChanged = () => {
    const settings = isMember ? toSavedSettings(choice) : choice;
    // Undoes an earlier refusal on the home screen.
    const { isLoyaltyProgramContentVisible: hasContent } = settings;
    if (hasContent && !settingsState.isLoyaltyProgramContentVisible) setHasLoyaltyContent(true);
    homeScreenSettingsEvents.HBO_SETTINGS_SAVED(toEventParameters(settings));
    const isChanged = JSON.stringify(settings) !== JSON.stringify(settingsState);
    changeSettings(settings);
    onClose(isChanged);
  };
  return (
    <>
      <DrawerHeader>{homeScreenSettingsTexts('adjust_accessibility')}</DrawerHeader>
      <ScrollView>
        <Box paddingTop={3} gap={3}>
          <DiscountOptions {...props} />
          <SettingsSwitch
            {...props}
            field="isFavoritesVisible"
            header={homeFavoritesTexts('favorites')}
            icon={<FavouriteOutline24Icon />}
          />
          <SettingsSwitch
            {...props}
            field="isMyPlacesVisible"
            header={myPlacesHomeTexts('my_places')}
            icon={<PositionOutline24Icon />}
          />
          <GreyLine style={{ opacity: 0.4 }} />
          <LoyaltyOptions {...props} />
          {isInSweden ? null : (
            <SettingsSwitch
              {...props}
              field="isTaxiEntranceVisible"
              header={homeScreenSettingsTexts('taxi_entrance')}
              icon={<TaxiOutline24Icon />}
            />
          )}
          <ChristmasCalendarOption {...props} />
        </Box>
      </ScrollView>
      <DrawerFooter>
        <Button variant="primary" size="lg" onPress={handleSettingsChanged}>
          {homeScreenSettingsTexts('save')}
        </Button>
      </DrawerFooter>
    </>
  );
}

/** For members, loyalty content on the home screen replaces the shortcut to the programme. */
const toSavedSettings = (choice: SettingsState): SettingsState => ({
  ...choice,
  isLoyaltyProgramEntranceVisible: choice.isLoyaltyProgramEntranceVisible && !choice.isLoyaltyProgramContentVisible,
});

const toEventParameters = (settings: SettingsState) => ({
  ladderfare: settings.isLadderfareVisible,
  reis: settings.isReisVisible,
  favorites: settings.isFavoritesVisible,
  taxiShortcut: settings.isTaxiEntranceVisible,
  canopy: settings.isLoyaltyProgramEntranceVisible,
  loyaltyProgramContent: settings.isLoyaltyProgramContentVisible,
  myPlaces: settings.isMyPlacesVisible,
});
