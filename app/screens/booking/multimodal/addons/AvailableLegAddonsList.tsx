import { useState } from 'react';
import { Page } from '../../../../components/layout/Page';
import { Text } from '../../../../design-system/Text';
import type { AvailableLegAddon, SelectedLegAddon } from '../../../../travel/orders/journeyRecords';
import { bookingTexts } from '../bookingTexts';
import type { PendingChange } from '../usePendingChange';
import { AvailableLegAddonsItem } from './AvailableLegAddonsItem';
import { changeQuantity, isSameSelection } from './legAddonSelection';

interface AvailableLegAddonsListProps {
  availableLegAddons: AvailableLegAddon[];
  /** The add-ons in the order. */
  selectedLegAddons: SelectedLegAddon[];
  isUpdating: boolean;
  /** Set when the title of the sheet only says which stretch it is. */
  hasHeading?: boolean;
  onUpdateLegAddons: (legIndex: number, addons: SelectedLegAddon[]) => Promise<unknown>;
  currentLegIndex: number;
  pendingChange: PendingChange;
}

/** The add-ons for one ride. Only sent when the selection differs from the order. */
export function AvailableLegAddonsList({
  availableLegAddons,
  selectedLegAddons,
  isUpdating,
  hasHeading = false,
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
      {hasHeading ? (
        <Text variant="md" fontWeight="bold" accessibilityRole="header">
          {bookingTexts('do_you_need_any')}
        </Text>
      ) : null}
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
