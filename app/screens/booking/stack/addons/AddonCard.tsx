import { useState } from 'react';
import { Chevron } from '../../../../components/buttons/Chevron';
import { getPriceString } from '../../../../core/formatting/money';
import { BaseCard } from '../../../../design-system/BaseCard';
import { Box } from '../../../../design-system/Box';
import { getCardStyles } from '../../../../design-system/base/cardStyles';
import { PressArea } from '../../../../design-system/base/PressArea';
import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import { NumericStepper } from '../../../../design-system/NumericStepper';
import { Text } from '../../../../design-system/Text';
import { canHaveAddon, LegAddonStatus } from '../../../../travel/orders/journeyRecords';
import { bookingStackTexts as text } from '../bookingStackTexts';
import type { AddonState } from '../state/addonState';
import { useOrderState } from '../state/orderState';
import { useAddonState } from '../state/useAddonState';
import { AddonIcon } from './AddonIcon';

function getNote({ status, description, price }: AddonState): string | undefined {
  if (status === LegAddonStatus.UNAVAILABLE) return undefined;
  if (status === LegAddonStatus.SOLD_OUT) return description || text('sold_out');
  return price && `+\u00a0${getPriceString(price, true)}`;
}

/** One add-on of a leg. Pressing the card outside its buttons opens the description. */
export function AddonCard({ addon }: { addon: AddonState }) {
  const { name, description, type, status, quantity, limit } = addon;
  const [isExpanded, setIsExpanded] = useState(false);
  const { updateAddonState, pendingLegId } = useAddonState();
  const { isOrderLoading } = useOrderState();
  const isGreyed = !canHaveAddon(addon);
  const hasMore = !isGreyed && Boolean(description);
  const toggle = () => setIsExpanded(!isExpanded);
  const isWaiting = isOrderLoading || (pendingLegId !== undefined && pendingLegId !== addon.legId);
  const color = isGreyed ? 'dimGrey' : 'darkGrey';
  return (
    <PressArea accessible={false} radius="md" onPress={hasMore ? toggle : undefined}>
      {(isPressed) => (
        <BaseCard
          {...getCardStyles({ variant: 'floating', isPressed, isDisabled: isGreyed, isSelected: quantity > 0 })
            .container}
        >
          <Box flexDirection="row" flexWrap="wrap" alignItems="center" justifyContent="flex-end" gap={2} minHeight={36}>
            <Box style={{ marginRight: 'auto' }}>
              <AddonIcon addonType={type} color={color} />
            </Box>
            <Text variant="sm" textAlign="right" flexGrow={1} flexShrink={1} color={isGreyed ? 'dimGrey' : 'pine'}>
              {getNote(addon)}
            </Text>
            {!isGreyed && (
              <NumericStepper
                name={name}
                value={quantity}
                maxValue={limit ?? undefined}
                isDisabled={isWaiting}
                onChange={(wanted) => updateAddonState({ ...addon, quantity: wanted })}
              />
            )}
          </Box>
          <Box
            flexDirection="row"
            flexWrap="wrap"
            justifyContent="space-between"
            alignItems="center"
            gap={1}
            marginTop={1}
          >
            <Text variant="md" fontWeight="bold" color={color} flexShrink={1}>
              {name}
            </Text>
            {hasMore && <ReadMore name={name} isExpanded={isExpanded} onPress={toggle} />}
          </Box>
          <ExpandableBox isExpanded={isExpanded}>
            <Text variant="sm" marginTop={1}>
              {description}
            </Text>
          </ExpandableBox>
          {status === LegAddonStatus.UNAVAILABLE && description ? (
            <Text variant="sm" color="dimGrey" marginTop={1}>
              {description}
            </Text>
          ) : null}
        </BaseCard>
      )}
    </PressArea>
  );
}

function ReadMore({ name, isExpanded, onPress }: { name: string; isExpanded: boolean; onPress: () => void }) {
  const label = text(isExpanded ? 'read_less' : 'read_more');
  return (
    <PressArea
      accessibilityRole="button"
      accessibilityLabel={`${label}, ${name}`}
      accessibilityState={{ expanded: isExpanded }}
      hitSlop={10}
      radius="xs"
      onPress={onPress}
    >
      <Box flexDirection="row" alignItems="center" gap={0.5}>
        <Text variant="sm" flexShrink={1}>
          {label}
        </Text>
        <Chevron size={18} isFlipped={isExpanded} />
      </Box>
    </PressArea>
  );
}
