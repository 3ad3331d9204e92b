import { ToggleColorTheme, ToggleTwoTabs } from '../../../components/fields/ToggleTwoTabs';
import { isUsingEnglishLanguage } from '../../../core/texts/currentLanguage';
import { useFeatureFlag } from '../../../core/toggles/featureToggles';
import { Box } from '../../../design-system/Box';
import { Text } from '../../../design-system/Text';
import { useChristmasSpiritContext } from '../../places/place-search/christmasSpirit';
import { menuSettingsTexts as text } from './menuSettingsTexts';

/** Lets travellers switch off the Christmas decorations. */
export function ChristmasSpiritToggle() {
  const isSeason = useFeatureFlag('christmas-spirit');
  const { christmasSpirit, setChristmasSpirit } = useChristmasSpiritContext();
  if (!isSeason) return null;
  return (
    <Box flexDirection="row" alignItems="center" gap={2} padding={3}>
      <Text variant="md" fontWeight="bold" flex={1}>
        {text('christmas_spirit')}
      </Text>
      <ToggleTwoTabs
        colorTheme={ToggleColorTheme.Dark}
        side={christmasSpirit ? 'right' : 'left'}
        leftText={text('off')}
        rightText={text('on')}
        switchSizes={{ leftWidth: isUsingEnglishLanguage() ? 43 : 40, rightWidth: 40 }}
        onValueChange={() => setChristmasSpirit(!christmasSpirit)}
      />
    </Box>
  );
}
