import { values } from '../../core/decoding/objects';
import { saveUserSelectedLanguage } from '../../core/device/hostBridge';
import { TabNavigatorRoute } from '../../core/navigation/routes/TabNavigatorRoute';
import { resetRootNavigatorTo } from '../../core/navigation/stackHelpers';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { getLanguage, setLanguage } from '../../core/texts/currentLanguage';
import { Language } from '../../core/texts/Language';
import { capitalizeFirstLetter } from '../../core/texts/textCase';
import { Button, Stack } from '../../design-system';
import { getLanguageName } from './languageNames';

export function ChangeLanguageScreen() {
  return (
    <Stack spacing={2} padding={3} flex={1} backgroundColor="white">
      {values(Language).map((language) => (
        <Button
          key={language}
          variant="secondary"
          isDisabled={language === getLanguage()}
          onPress={() => onChangeLanguage(language).catch(doNothingAndReturnUndefined)}
        >
          {capitalizeFirstLetter(getLanguageName(language))}
        </Button>
      ))}
    </Stack>
  );
}

/** When the host doesn't take the choice, nothing changes and the screen stays. */
async function onChangeLanguage(language: Language): Promise<void> {
  await saveUserSelectedLanguage(language);
  setLanguage(language);
  resetRootNavigatorTo(TabNavigatorRoute.HOME_SCREEN_STACK);
}
