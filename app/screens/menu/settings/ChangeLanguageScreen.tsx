import { useState } from 'react';
import { useSWRConfig } from 'swr';
import { useLoadTickerMessages } from '../../../components/messages/tickerMessages';
import { values } from '../../../core/decoding/objects';
import { saveUserSelectedLanguage } from '../../../core/device/hostBridge';
import { TabNavigatorRoute } from '../../../core/navigation/routes/TabNavigatorRoute';
import { resetRootNavigatorTo } from '../../../core/navigation/stackHelpers';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { getLanguage, setLanguage } from '../../../core/texts/currentLanguage';
import { Language } from '../../../core/texts/Language';
import { capitalizeFirstLetter } from '../../../core/texts/textCase';
import { loadFlexTickets } from '../../../travel/flex-tickets/activeFlexTickets';
import { forceReloadActiveTrips } from '../../../travel/trips/trips-state/activeTrips';
import { useReloadCancelledTrips } from '../../../travel/trips/trips-state/cancelledTrips';
import { useReloadCompletedTrips } from '../../../travel/trips/trips-state/completedTrips';
import { useReloadRenewableTrips } from '../../../travel/trips/trips-state/renewableTrips';
import { useReloadGeoLocation } from '../../local-operators/localOperatorSources';
import { ChoiceList } from './ChoiceList';
import { changeLanguageTexts as text } from './changeLanguageTexts';
import { getLanguageName } from './languageNames';

export function ChangeLanguageScreen() {
  const [choice, setChoice] = useState<Language>();
  const current = getLanguage();
  const loadTextsAgain = useLoadTextsAgain();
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
      onSave={() => onChangeLanguage(choice, loadTextsAgain).catch(doNothingAndReturnUndefined)}
    />
  );
}

/** If the phone doesn't accept the language, nothing changes and the screen stays open. */
async function onChangeLanguage(language: Language | undefined, loadTextsAgain: () => void): Promise<void> {
  if (!language) return;
  await saveUserSelectedLanguage(language);
  setLanguage(language);
  loadTextsAgain();
  resetRootNavigatorTo(TabNavigatorRoute.HOME_SCREEN_STACK);
}

/** Ticket names, notices and other texts come from the backend in the traveller's language. */
function useLoadTextsAgain(): () => void {
  const { unload } = useSWRConfig();
  const reloads = [
    useLoadTickerMessages(true),
    forceReloadActiveTrips,
    useReloadRenewableTrips(),
    useReloadCompletedTrips(),
    useReloadCancelledTrips(),
    () => loadFlexTickets(true),
    useReloadGeoLocation(), // also reloads the local operators
  ];
  return () => {
    for (const reload of reloads) reload();
    unload();
  };
}
