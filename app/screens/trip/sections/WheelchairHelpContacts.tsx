import { colors } from '../../../components/colors';
import { SIZES } from '../../../components/SIZES';
import { customerServicePhone, customerServicePhoneLink } from '../../../core/formatting/customerServicePhone';
import { Box } from '../../../design-system/Box';
import { WheelchairOutline30Icon } from '../../../design-system/icons';
import { Link } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { TextLink } from '../../../design-system/TextLink';
import { buildSettings } from '../../../platform/buildSettings';
import { tripScreenTexts as text } from '../tripScreenTexts';

const { BANE_NOR_URL } = buildSettings;

/** Contacts for wheelchair assistance at the station and on board. */
export const WheelchairHelpContacts = () => (
  <Box
    style={{
      backgroundColor: colors.blueGrey05,
      marginVertical: SIZES.MD,
      marginHorizontal: -SIZES.MD,
      padding: SIZES.MD,
    }}
  >
    <Box flexDirection="row">
      <WheelchairOutline30Icon marginRight={2} />
      <Box flex={1}>
        <Text variant="sm" fontWeight="bold">
          {text('need_assistance_wheelchair_info_header')}
        </Text>
        <Text variant="sm" marginTop={0.5}>
          {`${text('contact_banenor_wheelchair_info_text')} `}
          <TextLink variant="primary" size="sm" href={BANE_NOR_URL} isExternal={false}>
            {text('banenor_customer_service')}
          </TextLink>
        </Text>
      </Box>
    </Box>
    <Text variant="sm" style={{ marginVertical: SIZES.MD }}>
      {`${text('call_customer_service_text_wheelchair')} \n`}
      <TextLink variant="primary" size="sm" href={customerServicePhoneLink} isExternal={false}>
        {customerServicePhone}
      </TextLink>
    </Text>
    <Link variant="primary" size="sm" href={text('wheelchair_info_link')} marginTop={1}>
      {text('read_more_about_travelling_with_wheelchair')}
    </Link>
  </Box>
);
