import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { AppRegion } from '../../../core/texts/AppRegion';
import { selectableAppRegions, useAppRegionContext } from '../../../core/texts/appRegionState';
import { ChoiceList } from './ChoiceList';
import { changeRegionTexts as text } from './changeRegionTexts';
import { getRegionTextFromRegion } from './languageNames';

export function ChangeRegionScreen() {
  const navigation = useNavigation();
  const { appRegion, setAppRegion } = useAppRegionContext();
  const [choice, setChoice] = useState<AppRegion>();
  const handleRegionChangeConfirmed = () => {
    if (!choice) return;
    setAppRegion(choice);
    navigation.goBack();
  };
  return (
    <ChoiceList
      items={selectableAppRegions.map((region) => {
        const label = getRegionTextFromRegion(region);
        return {
          id: region,
          label,
          selected: region === (choice ?? appRegion),
          accessibilityLabel: `${text('select')} ${label}. ${text('confirm_choice')}`,
          onPress: () => setChoice(region),
        };
      })}
      save={text('save')}
      saveAccessibilityLabel={choice && `${text('save_and_change_region_to')} ${getRegionTextFromRegion(choice)}`}
      canSave={choice !== undefined && choice !== appRegion}
      onSave={handleRegionChangeConfirmed}
    />
  );
}
