import { useState } from 'react';
import { values } from '../../../core/decoding/objects';
import { saveUserSelectedLanguage } from '../../../core/device/hostBridge';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { resetRootNavigatorTo } from '../../../core/navigation/stackHelpers';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getLanguage, setLanguage } from '../../../core/texts/currentLanguage';
import { Language } from '../../../core/texts/Language';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { ChoiceList } from './ChoiceList';
import { changeLanguageTexts as text } from './changeLanguageTexts';
import { getLanguageName } from './languageNames';

export function ChangeLanguageScreen() {
  const [choice, setChoice] = useState<Language>();
  const current = getLanguage();
  return (
    <ChoiceList
      items={values(Language).map((language) => {
        const label = capitalizeFirstLetter(getLanguageName(language));
        return {
          id: language,
          label,
          selected: language.toLowerCase() === (choice ?? current).toLowerCase(),
          accessibilityLabel: `${text('select')} ${label}. ${text('confirm_choice')}`,
          onPress: () => setChoice(language),
        };
      })}
      save={text('save')}
      saveAccessibilityLabel={choice && `${text('save_and_change_language_to')} ${getLanguageName(choice)}`}
      canSave={choice !== undefined && choice !== current}
      onSave={() => onChangeLanguage(choice).catch(doNothingAndReturnUndefined)}
    />
  );
}

/** When the host doesn't take the choice, nothing changes and the screen stays. */
async function onChangeLanguage(language: Language | undefined): Promise<void> {
  if (!language) return;
  await saveUserSelectedLanguage(language);
  setLanguage(language);
  resetRootNavigatorTo(TabNavigatorRoute.HOME_SCREEN_STACK);
}
