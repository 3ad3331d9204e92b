import type { ReactElement } from 'react';
import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { colors } from '../../../components/colors';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { GreyLine } from '../../../components/layout/GreyLine';
import { Page } from '../../../components/layout/Page';
import { useConsentSettings } from '../../../core/consents/consentSettings';
import { getAppVersionText } from '../../../core/device/appVersion';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useScreenData } from '../../../core/remoteData/useScreenData';
import { useAppRegionContext } from '../../../core/texts/appRegionState';
import { getLanguage } from '../../../core/texts/currentLanguage';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { Box } from '../../../design-system/Box';
import {
  CookiesOutline24Icon,
  DestinationOutline24Icon,
  LanguageOutline24Icon,
  NotificationOutline24Icon,
  PositionOnMapOutline24Icon,
} from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { Text } from '../../../design-system/Text';
import { CustomiseCookiesDrawer } from '../../cookies';
import { menuTexts } from '../menuTexts';
import { ChristmasSpiritToggle } from './ChristmasSpiritToggle';
import { getLanguageName, getRegionTextFromRegion } from './languageNames';
import { MenuDialog } from './MenuDialog';
import { menuSettingsTexts } from './menuSettingsTexts';
import { usePermissionRows } from './permissionRows';
import { getCookiesStateText, getLocationStatusText, getNotificationStatusText } from './settingsStatus';

interface SettingsRowProps {
  text: string;
  subText: string;
  icon: ReactElement;
  onPress: () => void;
}

function SettingsRow(props: SettingsRowProps) {
  const { spacing } = useTheme();
  return (
    <MenuNavigationButton
      {...props}
      showArrow
      pressColor={colors.lightGreen10}
      style={{ paddingHorizontal: spacing[3] }}
    />
  );
}

/** The current settings, each with a link to change it. */
export function MenuSettingsScreen() {
  const navigation = useNavigation();
  const { appRegion } = useAppRegionContext();
  const { currentConsentSettings } = useConsentSettings();
  const cookies = useDisclosure();
  const { locationStatus, notificationStatus, pressLocation, pressNotifications, dialogProps } = usePermissionRows();
  return (
    <>
      <Page>
        <SettingsRow
          text={menuTexts('change_language_header')}
          subText={capitalizeFirstLetter(getLanguageName(getLanguage()))}
          icon={<LanguageOutline24Icon />}
          onPress={() => navigation.navigate(MenuStackRoute.CHANGE_LANGUAGE)}
        />
        <SettingsRow
          text={menuTexts('change_region_header')}
          subText={capitalizeFirstLetter(getRegionTextFromRegion(appRegion))}
          icon={<PositionOnMapOutline24Icon />}
          onPress={() => navigation.navigate(MenuStackRoute.CHANGE_REGION)}
        />
        <SettingsRow
          text={menuSettingsTexts('location')}
          subText={getLocationStatusText(locationStatus)}
          icon={<DestinationOutline24Icon />}
          onPress={pressLocation}
        />
        <SettingsRow
          text={menuTexts('notifications')}
          subText={getNotificationStatusText(notificationStatus)}
          icon={<NotificationOutline24Icon />}
          onPress={pressNotifications}
        />
        <SettingsRow
          text={menuSettingsTexts('cookies')}
          subText={getCookiesStateText(currentConsentSettings)}
          icon={<CookiesOutline24Icon />}
          onPress={cookies.onOpen}
        />
        <MenuDialog {...dialogProps} />
        <ChristmasSpiritToggle />
        <GreyLine />
        <AppVersion />
      </Page>
      <CustomiseCookiesDrawer isVisible={cookies.isOpen} onClose={cookies.onClose} onAccept={cookies.onClose} />
    </>
  );
}

function AppVersion() {
  const [version] = useScreenData(getAppVersionText);
  return (
    <Box minHeight={60} justifyContent="center">
      {version.type === 'success' ? (
        <Text variant="sm" textAlign="center">
          {`${menuSettingsTexts('app_version')} ${version.body}`}
        </Text>
      ) : null}
    </Box>
  );
}
