import type { ReactElement } from 'react';
import { ScrollView } from 'react-native';
import { MenuNavigationButton } from '../../../components/buttons/MenuNavigationButton';
import { ScreenView } from '../../../components/layout/ScreenView';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useAppRegionContext } from '../../../core/texts/appRegionState';
import { getLanguage } from '../../../core/texts/currentLanguage';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { LanguageOutline24Icon, PositionOnMapOutline24Icon } from '../../../design-system/icons';
import { useTheme } from '../../../design-system/OrbelProvider';
import { menuTexts } from '../menuTexts';
import { getLanguageName, getRegionTextFromRegion } from './languageNames';

interface SettingsRowProps {
  text: string;
  subText: string;
  icon: ReactElement;
  onPress: () => void;
}

function SettingsRow(props: SettingsRowProps) {
  const { colors, spacing } = useTheme();
  return (
    <MenuNavigationButton {...props} showArrow pressColor={colors.mint} style={{ paddingHorizontal: spacing[3] }} />
  );
}

/** What is set now, each with the way to change it. */
export function MenuSettingsScreen() {
  const navigation = useNavigation();
  const { appRegion } = useAppRegionContext();
  return (
    <ScreenView>
      <ScrollView>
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
      </ScrollView>
    </ScreenView>
  );
}
