import type { ComponentProps } from 'react';
import type { SettingsState } from '../../../core/home-settings/SettingsState';
import { HomeScreenOption } from './HomeScreenOption';

export interface SettingsOptionsProps {
  choice: SettingsState;
  onChange: (choice: SettingsState) => void;
}

interface SettingsSwitchProps
  extends SettingsOptionsProps,
    Pick<ComponentProps<typeof HomeScreenOption>, 'header' | 'icon'> {
  field: keyof SettingsState;
}

/** Shows or hides a section once the settings are saved. */
export const SettingsSwitch = ({ choice, onChange, field, ...option }: SettingsSwitchProps) => (
  <HomeScreenOption
    {...option}
    checked={choice[field]}
    onPress={() => onChange({ ...choice, [field]: !choice[field] })}
  />
);
