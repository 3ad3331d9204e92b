import { homeScreenSettingsEvents } from '../../../core/home-settings/homeScreenSettingsEvents';
import { CanopyOutline24Icon, DownloadOutline24Icon } from '../../../design-system/icons';
import { useLoyaltyConsent } from '../../../travel/canopy/loyaltyConsent';
import { HomeScreenOption } from './HomeScreenOption';
import { homeScreenSettingsTexts as text } from './homeScreenSettingsTexts';
import type { SettingsOptionsProps } from './SettingsSwitch';

/** Members can choose downloads instead of the shortcut to the programme. */
export function LoyaltyOptions({ choice, onChange }: SettingsOptionsProps) {
  const isMember = useLoyaltyConsent() === true;
  const { isLoyaltyProgramContentVisible: hasContent, isLoyaltyProgramEntranceVisible: hasEntrance } = choice;
  const isReplaced = isMember && hasContent;
  const flipContent = () => {
    if (hasContent) homeScreenSettingsEvents.HBO_SETTINGS_HIDE_LOYALTY_CONTENT();
    else homeScreenSettingsEvents.HBO_SETTINGS_SHOW_LOYALTY_CONTENT();
    onChange({ ...choice, isLoyaltyProgramContentVisible: !hasContent });
  };
  const flipEntrance = () => {
    if (hasEntrance) homeScreenSettingsEvents.HBO_SETTINGS_HIDE_LOYALTY_ENTRANCE();
    else homeScreenSettingsEvents.HBO_SETTINGS_SHOW_LOYALTY_ENTRANCE();
    onChange({ ...choice, isLoyaltyProgramEntranceVisible: !hasEntrance });
  };
  return (
    <>
      {isMember ? (
        <HomeScreenOption
          header={text('loyalty_content')}
          icon={<DownloadOutline24Icon />}
          checked={hasContent}
          onPress={flipContent}
        />
      ) : null}
      <HomeScreenOption
        header={text('loyalty_entrance')}
        icon={<CanopyOutline24Icon />}
        checked={hasEntrance && !isReplaced}
        isDisabled={isReplaced}
        onPress={flipEntrance}
      />
    </>
  );
}
