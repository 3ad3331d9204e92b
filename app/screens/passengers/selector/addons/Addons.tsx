/*
 * Lists the kinds of luggage with a counter for each, and opens a dialog with the detailed rules.
 * The selection belongs to the parent: a row's press goes up as an addon type, and the new list
 * comes back as selectedAddons. The region affects both the paragraphs in the rows and the texts
 * in the dialog.
 */
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { Box } from '../../../../design-system/Box';
import { IconButton } from '../../../../design-system/IconButton';
import { InformationOutline30Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import { AddonType, addonTypes, countAddonOccurrence } from '../../../../travel/passengers/AddonType';
import { AddonItem } from './AddonItem';
import { AddonsInfoModal } from './AddonsInfoModal';
import { addonInfoTexts as text } from './addonInfoTexts';

interface AddonsProps {
  onAddAddon: (type: AddonType) => void;
  onRemoveAddon: (type: AddonType) => void;
  /**
   * Holds one entry per item, so duplicates carry meaning: two bicycles and a stroller are three
   * entries, counted as 2 for the bicycle row and 1 for the stroller row.
   */
  selectedAddons: AddonType[];
}

export function Addons({ onAddAddon, onRemoveAddon, selectedAddons }: AddonsProps) {
  const isSwedishRegion = useIsAppRegionSweden();
  // Keeps the dialog's open state here, apart from the selection, so opening or closing it changes
  // no luggage.
  const information = useDisclosure();
  return (
    <Box gap={1} marginTop={4}>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between">
        <Text variant="md" fontWeight="bold" flexShrink={1} accessibilityRole="header">
          {text('addons')}
        </Text>
        <IconButton
          variant="ghost"
          size="xs"
          icon={<InformationOutline30Icon color="ocean" />}
          accessibilityLabel={text('addons_more_info')}
          onPress={information.onOpen}
        />
      </Box>
      {addonTypes.map((type) => (
        <AddonItem
          key={type}
          addonType={type}
          count={countAddonOccurrence(selectedAddons, type)}
          increase={() => onAddAddon(type)}
          decrease={() => onRemoveAddon(type)}
          additionalInfoText={getAdditionalInfoTextForAddonType(type, isSwedishRegion)}
        />
      ))}
      <AddonsInfoModal isVisible={information.isOpen} onClose={information.onClose} isSwedishRegion={isSwedishRegion} />
    </Box>
  );
}

/**
 * Picks the paragraphs for a row, in the order they are shown. They also serve as React keys in
 * AddonItem, so the texts within one list must differ.
 */
function getAdditionalInfoTextForAddonType(type: AddonType, isSwedishRegion: boolean): string[] {
  switch (type) {
    case AddonType.STROLLER:
      return [text('additional_info_stroller_paragraph_1'), text('additional_info_stroller_paragraph_2')];
    case AddonType.BICYCLE:
      // In the Swedish region the bicycle row gets an empty list, and AddonItem then draws neither
      // the dividing line nor any text.
      return isSwedishRegion ? [] : [text('additional_info_bicycle')];
    case AddonType.WHEELCHAIR:
      return [text('additional_info_wheelchair_paragraph_1'), text('additional_info_wheelchair_paragraph_2')];
    default:
      return [];
  }
}
