/*
 * Shows the luggage rules in a full-screen dialog, with one section each for bicycles, strollers,
 * wheelchairs, animals and guide dogs. The first three come from a loop that builds text keys from
 * the addon type, while the last two name their keys directly. The region chooses between two sets
 * of texts and, in Sweden, adds a closing paragraph.
 */
import { FullScreenModal } from '../../../../components/dialogs/FullScreenModal';
import { Box } from '../../../../design-system/Box';
import { GuideDogOutline24Icon, PetAllowedOutline24Icon } from '../../../../design-system/icons';
import { MarkdownText } from '../../../../design-system/MarkdownText';
import { AddonType } from '../../../../travel/passengers/AddonType';
import { getAddonIconFromType } from '../../../../travel/passengers/getAddonIconFromType';
import { getAddonDescriptionFromType } from '../../../../travel/passengers/passengerTexts';
import { AddonInfoSection, TEXT_INDENT } from './AddonInfoSection';
import { addonInfoTexts as text } from './addonInfoTexts';

interface AddonsInfoModalProps {
  isVisible: boolean;
  /**
   * Used for both the dialog's own close action and its button, so the two ways out behave alike.
   */
  onClose: () => void;
  /**
   * Selects the text keys, not the language. For a bicycle, true gives bicycle_train_sweden and
   * bicycle_bus_sweden, and false gives the same keys without the ending. The values of AddonType
   * are part of these keys, so changing one means renaming its texts as well.
   */
  isSwedishRegion: boolean;
}

/** Explains what can be taken on trains and buses. */
export const AddonsInfoModal = ({ isVisible, onClose, isSwedishRegion }: AddonsInfoModalProps) => (
  <FullScreenModal
    isVisible={isVisible}
    onClose={onClose}
    buttonText={text('ok')}
    onButtonPressed={onClose}
    contentContainerStyle={{ paddingHorizontal: 16 }}
  >
    {([AddonType.BICYCLE, AddonType.STROLLER, AddonType.WHEELCHAIR] as const).map((type) => (
      <AddonInfoSection
        key={type}
        icon={getAddonIconFromType(type)}
        headline={getAddonDescriptionFromType(type)}
        trainText={text(isSwedishRegion ? `${type}_train_sweden` : `${type}_train`)}
        busText={text(isSwedishRegion ? `${type}_bus_sweden` : `${type}_bus`)}
      />
    ))}
    <AddonInfoSection
      icon={<PetAllowedOutline24Icon />}
      headline={text(isSwedishRegion ? 'animal_sweden' : 'animal')}
      trainText={text(isSwedishRegion ? 'animal_train_sweden' : 'animal_train')}
      busText={text(isSwedishRegion ? 'animal_bus_sweden' : 'animal_bus')}
    />
    <AddonInfoSection
      icon={<GuideDogOutline24Icon />}
      headline={text('guide_dog')}
      commonText={text(isSwedishRegion ? 'guide_dog_sweden' : 'guide_dog_train_and_bus')}
    />
    {isSwedishRegion ? (
      <Box style={{ marginLeft: TEXT_INDENT }}>
        <MarkdownText textVariant="md">{text('read_more_guidelines_info_sweden')}</MarkdownText>
      </Box>
    ) : null}
  </FullScreenModal>
);
