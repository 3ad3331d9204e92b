import { customerServicePhone, customerServicePhoneLink } from '../../../core/formatting/customerServicePhone';
import { Box } from '../../../design-system/Box';
import { WheelchairOutline30Icon } from '../../../design-system/icons';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { wheelchairTexts } from './wheelchairTexts';

/** Whom to call if no choice fits, and other advice. */
export const WheelchairInformationContainer = () => (
  <Box gap={3}>
    <Box flexDirection="row" alignItems="center" gap={2} padding={3} marginHorizontal="-3" backgroundColor="lightGrey">
      <WheelchairOutline30Icon />
      <Text variant="sm" flex={1}>
        {`${wheelchairTexts('call_customer_service_text_wheelchair')} `}
        <TextLink variant="primary" size="sm" href={customerServicePhoneLink} isExternal={false}>
          {customerServicePhone}
        </TextLink>
      </Text>
    </Box>
    <Text variant="sm">{wheelchairTexts('min_age_info_text_wheelchair')}</Text>
    <Link variant="primary" size="sm" isExternal href={wheelchairTexts('wheelchair_info_link')}>
      {wheelchairTexts('read_more_about_travelling_with_wheelchair')}
    </Link>
  </Box>
);
