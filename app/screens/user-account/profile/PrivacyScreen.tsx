import { Page } from '../../../components/layout/Page';
import { MainAppRoute } from '../../../core/navigation/routes/MainAppRoute';
import { MenuStackRoute } from '../../../core/navigation/routes/MenuStackRoute';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { doNothingAndReturnUndefined } from '../../../core/storage/doNothingAndReturnUndefined';
import { useIsAppRegionSweden } from '../../../core/texts/appRegionState';
import { Button } from '../../../design-system/Button';
import { ArrowRightOutline18Icon } from '../../../design-system/icons';
import { Stack } from '../../../design-system/Stack';
import { Text } from '../../../design-system/Text';
import { links } from '../../../platform/links';
import { privacyTexts } from '../login/privacyTexts';
import { PrivacyLinkButton } from './PrivacyLinkButton';

export function PrivacyScreen() {
  const navigation = useNavigation();
  const isSweden = useIsAppRegionSweden();
  return (
    <Page>
      <Stack spacing={5} marginHorizontal={4} marginVertical={4}>
        <LinkSection
          header={privacyTexts('my_data_header')}
          text={privacyTexts('my_data_text')}
          linkText={privacyTexts('my_data_egress_text')}
          address={privacyTexts(isSweden ? 'privacy_egress_url_sverige' : 'privacy_egress_url')}
        />
        <LinkSection
          header={privacyTexts('privacy_header')}
          text={privacyTexts('privacy_text')}
          linkText={privacyTexts('privacy_egress_text')}
          address={privacyTexts('privacy_egress_url')}
        />
        <LinkSection
          header={privacyTexts('user_profiling_custom_content_header')}
          text={privacyTexts('user_profiling_custom_content_text')}
          linkText={privacyTexts('user_profiling_custom_content_egress_text')}
          address={privacyTexts('user_profiling_custom_content_egress_url')}
        />
        <Stack spacing={2}>
          <SectionHeader text={privacyTexts('delete_profile_header')} />
          <Button
            variant="tertiary"
            size="sm"
            rightIcon={<ArrowRightOutline18Icon />}
            style={{ alignSelf: 'flex-start' }}
            // This screen exists only in the menu's stack, not in the home tab's.
            onPress={() => navigation.navigate(MainAppRoute.MENU_STACK, { screen: MenuStackRoute.DELETE_PROFILE })}
          >
            {privacyTexts('delete_profile_link_text')}
          </Button>
        </Stack>
      </Stack>
    </Page>
  );
}

interface LinkSectionProps {
  header: string;
  text: string;
  linkText: string;
  address: string;
}

const LinkSection = ({ header, text, linkText, address }: LinkSectionProps) => (
  <Stack spacing={2}>
    <SectionHeader text={header} />
    <Text variant="sm">{text}</Text>
    <PrivacyLinkButton text={linkText} onPress={() => links.open(address).catch(doNothingAndReturnUndefined)} />
  </Stack>
);

const SectionHeader = ({ text }: { text: string }) => (
  <Text variant="md" fontWeight="bold" accessibilityRole="header">
    {text}
  </Text>
);
