import { Badge } from '../../../design-system/Badge';
import { Box } from '../../../design-system/Box';
import { CampaignFill18Icon, DiscountOutline18Icon, NightFill18Icon } from '../../../design-system/icons';
import { Text } from '../../../design-system/Text';
import { ValueTag } from '../../offers/ValueTag';
import { valueTagTexts } from './valueTagTexts';

const discountCode = { text: 'discount_code', colorScheme: 'white', variant: 'outline' } as const;

const looks = {
  [ValueTag.TAVO_BUS_SPECIAL_OFFER]: discountCode,
  [ValueTag.TAVO_TRAIN_SPECIAL_OFFER]: discountCode,
  [ValueTag.IMS_NDS_PROMOTION_CODE]: discountCode,
  [ValueTag.IMS_NDS_CORPORATE_CODE]: discountCode,
  [ValueTag.TAVO_TRAIN_FAMILY_DISCOUNT]: { ...discountCode, text: 'family_discount' },
  [ValueTag.SPECIAL_OFFER]: { text: 'campaign', colorScheme: 'orange', variant: 'solid' },
  [ValueTag.CHEAPEST]: { text: 'cheapest', colorScheme: 'light-green', variant: 'solid' },
  [ValueTag.FASTEST]: { text: 'fastest', colorScheme: 'light-green', variant: 'solid' },
  [ValueTag.DIRECT]: { text: 'direct', colorScheme: 'light-green', variant: 'solid' },
} as const;

const PLAIN: ValueTag[] = [ValueTag.CHEAPEST, ValueTag.FASTEST, ValueTag.DIRECT];

function iconOf(tag: ValueTag) {
  if (PLAIN.includes(tag)) return undefined;
  return tag === ValueTag.SPECIAL_OFFER ? <CampaignFill18Icon /> : <DiscountOutline18Icon />;
}

export function ValueTagComponent({ tag }: { tag: ValueTag }) {
  if (tag === ValueTag.NIGHT_TRAIN) return <NightTrainTag />;
  const { text, ...look } = looks[tag];
  return (
    <Badge {...look} icon={iconOf(tag)}>
      {valueTagTexts(text)}
    </Badge>
  );
}

const NightTrainTag = () => (
  <Box
    minHeight={24}
    borderRadius="xl"
    backgroundColor="darkBlue"
    flexDirection="row"
    alignItems="center"
    alignSelf="center"
    paddingHorizontal={2}
  >
    <NightFill18Icon color="blonde" />
    <Text variant="xs" fontWeight="bold" color="white">
      {valueTagTexts('night_train')}
    </Text>
  </Box>
);
