import { useAtom, useStore } from 'jotai';
import { useState } from 'react';
import { getPriceString } from '../../../../core/formatting/money';
import { Badge } from '../../../../design-system/Badge';
import { Box } from '../../../../design-system/Box';
import { ExpandableBox } from '../../../../design-system/ExpandableBox';
import { LadderfareFill18Icon } from '../../../../design-system/icons';
import { OldValue } from '../../../../design-system/OldValue';
import { useTheme } from '../../../../design-system/OrbelProvider';
import { RadioCard } from '../../../../design-system/RadioCard';
import { Text } from '../../../../design-system/Text';
import { hasDiscountValueTag } from '../../../../travel/itineraries/value-tags/populateItinerariesWithTags';
import { ValueTagComponent } from '../../../../travel/itineraries/value-tags/ValueTagComponent';
import {
  AccommodationSellingPointType,
  GroupType,
  type PriceConfigurationGroup,
} from '../../../../travel/offers/SegmentOffers';
import type { ValueTag } from '../../../../travel/offers/ValueTag';
import { getIsLadderfareWarningModalPermanentlyHidden } from '../../ladderfare/closedLadderfareWarning';
import { LadderfareWarningModal } from '../../ladderfare/LadderfareWarningModal';
import type { LadderfareEligibility } from '../../ladderfare/ladderfareEligibility';
import { bookingStackTexts as text } from '../bookingStackTexts';
import { useAccommodationState } from '../state/accommodationState';
import { isGroupSelected } from '../state/groupProgress';
import { groupsAtom, pressedGroupAtom, useGroupState } from '../state/groupState';
import { useMayChangeOrder } from '../state/useMayChangeOrder';
import { PlacesOfTicketType } from './PlacesOfTicketType';
import { SellingPoint } from './SellingPoint';
import { getSellingPointGroupIcon } from './sellingPointIcons';

interface GroupProps {
  group: PriceConfigurationGroup;
  segmentId: string;
  ladderfareEligibility: LadderfareEligibility;
}

/** One ticket type with its price and what it allows. */
export function Group({ group, segmentId, ladderfareEligibility }: GroupProps) {
  const { isLadderfare, canShowLadderfareWarningModal } = ladderfareEligibility;
  const { groupStates, updateGroupState } = useGroupState();
  const { accommodationStates, resetAccommodationState } = useAccommodationState();
  const mayChangeOrder = useMayChangeOrder();
  const [isWarningOpen, setIsWarningOpen] = useState(false);
  const { name, soldOut, sellingPoint, accommodationSellingPoints, saleSource } = group;
  const store = useStore();
  const pressedAtom = pressedGroupAtom(segmentId);
  const [pressedName, setPressedName] = useAtom(pressedAtom);
  const isSelected = pressedName ? pressedName === name : isGroupSelected(groupStates, segmentId, name);
  const isCouchetteOnly = accommodationSellingPoints.some(
    ({ accommodationSellingPointType }) =>
      accommodationSellingPointType === AccommodationSellingPointType.COUCHETTE_ONLY,
  );

  const choose = async () => {
    if (isSelected) return;
    setPressedName(name);
    const mayChange = await mayChangeOrder();
    if (store.get(pressedAtom) !== name) return; // another group was pressed since
    setPressedName(undefined);
    if (!mayChange || isGroupSelected(store.get(groupsAtom), segmentId, name)) return;
    updateGroupState(segmentId, group);
    if (accommodationStates.length > 0) resetAccommodationState();
  };
  const handleOnGroupChange = async () => {
    const mayWarn = canShowLadderfareWarningModal && !(await getIsLadderfareWarningModalPermanentlyHidden());
    if (mayWarn) setIsWarningOpen(true);
    else await choose();
  };

  const discountTag = getDiscountTag(group);
  const hasTags = isLadderfare || discountTag !== undefined;

  return (
    <Box marginTop={hasTags ? 1 : 0}>
      <RadioCard
        variant="floating"
        isSelected={isSelected}
        isDisabled={soldOut}
        onChange={handleOnGroupChange}
        padding={0}
        accessibilityLabel={getAccessibilityLabel(group, isLadderfare)}
      >
        <GroupHead group={group} hasTags={hasTags} />
        <Box paddingHorizontal={3} paddingVertical={2}>
          <Box gap={1}>
            {sellingPoint.map(({ description, type }) => (
              <SellingPoint
                key={description}
                icon={getSellingPointGroupIcon(type, soldOut)}
                description={description}
                isGroupDisabled={soldOut}
              />
            ))}
          </Box>
          <ExpandableBox isExpanded={isSelected || isCouchetteOnly}>
            {accommodationSellingPoints.length > 0 && (
              <PlacesOfTicketType
                accommodationSellingPoints={accommodationSellingPoints}
                saleSource={saleSource}
                expandedAndNotSelected={isCouchetteOnly && !isSelected}
              />
            )}
          </ExpandableBox>
        </Box>
      </RadioCard>
      {hasTags && <GroupTags discountTag={discountTag} isLadderfare={isLadderfare} />}
      <LadderfareWarningModal
        isVisible={isWarningOpen && canShowLadderfareWarningModal}
        onClose={() => setIsWarningOpen(false)}
        onContinue={() => {
          setIsWarningOpen(false);
          void choose();
        }}
      />
    </Box>
  );
}

export function getFlexibilityColorTheme(type: string, isSoldOut: boolean) {
  if (isSoldOut) return { background: 'grey.100', text: 'dimGrey' } as const;
  switch (type) {
    case GroupType.FULL_FLEX:
      return { background: 'darkTeal', text: 'white' } as const;
    case GroupType.SEMI_FLEX:
      return { background: 'primaryGreen', text: 'white' } as const;
    case GroupType.NON_FLEX:
      return { background: 'seaMist', text: 'darkTeal' } as const;
    default:
      return undefined;
  }
}

/** Only shows an original price that reads differently. */
function getPriceTexts({ fromPrice, originalPrice }: PriceConfigurationGroup) {
  const price = getPriceString(fromPrice, true);
  const original = originalPrice && getPriceString(originalPrice, true);
  return { price, original: original === price ? undefined : original };
}

function GroupHead({ group, hasTags }: { group: PriceConfigurationGroup; hasTags: boolean }) {
  const { borderRadii } = useTheme();
  const { name, type, soldOut } = group;
  const look = getFlexibilityColorTheme(type, soldOut);
  const { price, original } = getPriceTexts(group);
  const cornerRadius = borderRadii.md - 1; // fits inside the card's border
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={2}
      paddingHorizontal={3}
      paddingTop={hasTags ? 2 : 1.5}
      paddingBottom={1.5}
      backgroundColor={look?.background}
      borderBottomWidth={soldOut ? 1 : 0}
      borderBottomColor="blackAlpha.200"
      style={{ borderTopLeftRadius: cornerRadius, borderTopRightRadius: cornerRadius }}
    >
      <Text variant="md" fontWeight="bold" color={look?.text} flexShrink={1}>
        {name}
      </Text>
      {soldOut ? (
        <Text variant="md" color={look?.text}>
          {text('sold_out')}
        </Text>
      ) : (
        <Box flexDirection="row" alignItems="baseline" gap={1}>
          {original && (
            <OldValue variant="sm" color={look?.text}>
              {original}
            </OldValue>
          )}
          <Text variant="md" fontWeight="bold" color={look?.text}>
            {price}
          </Text>
        </Box>
      )}
    </Box>
  );
}

function getDiscountTag({ valueTagForGroup }: PriceConfigurationGroup): ValueTag | undefined {
  const tag = valueTagForGroup?.valueTagType;
  return tag && hasDiscountValueTag(tag) ? tag : undefined;
}

/** The tags overlap the card's upper edge. */
function GroupTags({ discountTag, isLadderfare }: { discountTag?: ValueTag | undefined; isLadderfare: boolean }) {
  return (
    <Box position="absolute" top={-15} right={12} flexDirection="row" gap={1} pointerEvents="none">
      {isLadderfare && (
        <Badge colorScheme="light-blue" backgroundColor="lightBlue" icon={<LadderfareFill18Icon color="darkBlue" />}>
          {text('ladderfare')}
        </Badge>
      )}
      {discountTag && <ValueTagComponent tag={discountTag} />}
    </Box>
  );
}

function getAccessibilityLabel(group: PriceConfigurationGroup, isLadderfare: boolean): string {
  const price = group.soldOut ? text('sold_out') : getPriceTexts(group).price;
  const points = group.sellingPoint.map(({ description }) => description);
  return [group.name, price, isLadderfare ? text('ladderfare') : '', ...points].filter(Boolean).join('. ');
}
