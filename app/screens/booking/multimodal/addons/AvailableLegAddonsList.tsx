import { useState } from 'react';
import { Page } from '../../../../components/layout/Page';
import { Box } from '../../../../design-system/Box';
import { IconButton } from '../../../../design-system/IconButton';
import { InformationOutline30Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import type { AvailableLegAddon, SelectedLegAddon } from '../../../../travel/orders/journeyRecords';
import { bookingTexts as text } from '../bookingTexts';
import type { PendingChange } from '../usePendingChange';
import { AvailableLegAddonsItem } from './AvailableLegAddonsItem';
import { changeQuantity, isSameSelection } from './legAddonSelection';

interface AvailableLegAddonsListProps {
  availableLegAddons: AvailableLegAddon[];
  /** As the order holds them. */
  selectedLegAddons: SelectedLegAddon[];
  isUpdating: boolean;
  onPressShowInfoScreen: () => void;
  onUpdateLegAddons: (legIndex: number, addons: SelectedLegAddon[]) => Promise<unknown>;
  currentLegIndex: number;
  pendingChange: PendingChange;
}

/** What can be added to the ticket of one ride. Only a selection that differs from the order is sent. */
export function AvailableLegAddonsList({
  availableLegAddons,
  selectedLegAddons,
  isUpdating,
  onPressShowInfoScreen,
  onUpdateLegAddons,
  currentLegIndex,
  pendingChange,
}: AvailableLegAddonsListProps) {
  const [wanted, setWanted] = useState<SelectedLegAddon[]>();
  const shown = wanted ?? selectedLegAddons;

  const change = (id: string, by: 1 | -1) => {
    const next = changeQuantity(shown, availableLegAddons, id, by);
    if (isSameSelection(next, selectedLegAddons)) {
      setWanted(undefined);
      pendingChange.drop();
      return;
    }
    setWanted(next);
    pendingChange.change(async () => {
      const result = await onUpdateLegAddons(currentLegIndex, next);
      setWanted(undefined);
      return result;
    });
  };

  return (
    <Page>
      <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap={2}>
        <Text variant="lg" fontWeight="bold" flexShrink={1} accessibilityRole="header">
          {text('do_you_need_any')}
        </Text>
        <IconButton
          variant="ghost"
          size="xs"
          icon={<InformationOutline30Icon />}
          accessibilityLabel={text('accessibility_label_info_button')}
          onPress={onPressShowInfoScreen}
        />
      </Box>
      {availableLegAddons.map((item) => (
        <AvailableLegAddonsItem
          key={item.id}
          item={item}
          loading={isUpdating}
          selectedLegAddons={shown}
          increase={(id) => change(id, 1)}
          decrease={(id) => change(id, -1)}
        />
      ))}
    </Page>
  );
}
