import { colors } from '../../../../components/colors';
import { Box } from '../../../../design-system/Box';
import { Link } from '../../../../design-system/Link';
import { Text } from '../../../../design-system/Text';
import { olderDetailsTexts as text } from '../olderDetailsTexts';

/** Offers compensation to travellers who arrived late enough. */
export const DiscountAndCompensationPopupBox = ({
  discountAndCompensationUrl,
}: {
  discountAndCompensationUrl: string;
}) => (
  <Box backgroundColor="white" padding={3}>
    <Box gap={1} borderRadius="sm" padding={2} style={{ backgroundColor: colors.lightBlue20 }}>
      <Text variant="sm">{text('compensation_and_discount_ticket_delay_box_title')}</Text>
      <Link variant="secondary" size="md" href={discountAndCompensationUrl}>
        {text('compensation_and_discount_ticket_delay_box_text')}
      </Link>
    </Box>
  </Box>
);
