import { colors } from '../../../../components/colors';
import { getPriceString } from '../../../../core/formatting/money';
import { Box } from '../../../../design-system/Box';
import { IconButton } from '../../../../design-system/IconButton';
import { AddFill30Icon, SubtractFill30Icon } from '../../../../design-system/icons';
import { Text } from '../../../../design-system/Text';
import {
  type AvailableLegAddon,
  canHaveAddon,
  LegAddonStatus,
  type SelectedLegAddon,
} from '../../../../travel/orders/journeyRecords';
import { bookingTexts as text } from '../bookingTexts';
import { AddonsIcon } from './AddonsIcon';

interface AvailableLegAddonsItemProps {
  item: AvailableLegAddon;
  loading: boolean;
  selectedLegAddons: SelectedLegAddon[];
  increase: (id: string) => void;
  decrease: (id: string) => void;
}

export function AvailableLegAddonsItem({
  item,
  loading,
  selectedLegAddons,
  increase,
  decrease,
}: AvailableLegAddonsItemProps) {
  const { id, name, limit, price } = item;
  const quantity = selectedLegAddons.find((entry) => entry.id === id)?.quantity ?? 0;
  const isForSale = canHaveAddon(item);
  const isFull = loading || !isForSale || ((limit ?? null) !== null && quantity >= Number(limit));
  const whyNot = item.status === LegAddonStatus.SOLD_OUT ? text('sold_out') : item.description;
  const priceText = isForSale ? price && `+ ${getPriceString(price, true)}` : whyNot;
  const textColor = isForSale ? 'darkGrey' : 'dimGrey';
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={2}
      borderBottomWidth={1}
      style={{ paddingVertical: 20, borderBottomColor: colors.lightBlue20 }}
    >
      <Box
        flex={1}
        flexDirection="row"
        alignItems="center"
        accessible
        accessibilityLabel={[name, priceText].filter(Boolean).join(', ')}
      >
        <AddonsIcon id={id} style={{ marginRight: 12 }} />
        <Box flexShrink={1}>
          <Text variant="sm" color={textColor}>
            {name}
          </Text>
          {priceText ? (
            <Text variant="sm" color={isForSale ? 'darkBlue' : 'dimGrey'}>
              {priceText}
            </Text>
          ) : null}
        </Box>
      </Box>
      {quantity > 0 ? (
        <>
          <IconButton
            variant="ghost"
            size="xs"
            icon={<SubtractFill30Icon color={loading ? 'silver' : 'darkGrey'} />}
            isDisabled={loading}
            accessibilityLabel={`${text('accessibility_label_remove_addon')}, ${name}`}
            onPress={() => decrease(id)}
          />
          <Text
            variant="sm"
            textAlign="center"
            minWidth={34}
            accessibilityLabel={`${quantity}, ${name}`}
            accessibilityLiveRegion="polite"
          >
            {quantity}
          </Text>
        </>
      ) : null}
      <IconButton
        variant="ghost"
        size="xs"
        icon={<AddFill30Icon color={isFull ? 'silver' : 'primaryGreen'} />}
        isDisabled={isFull}
        accessibilityLabel={`${text('accessibility_label_add_addon')}, ${name}`}
        onPress={() => increase(id)}
      />
    </Box>
  );
}
