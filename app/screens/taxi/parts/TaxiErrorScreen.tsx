/*
 * Fills the screen with a heading, an explanation and a link, and offers a close button at the top
 * right. There is no way on to an order from here: the traveller can only go back or follow the
 * link. The texts, the address included, come from the taxi texts.
 */
import { Page } from '../../../components/layout/Page';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Box } from '../../../design-system/Box';
import { PressArea } from '../../../design-system/base/PressArea';
import { Heading } from '../../../design-system/Heading';
import { followLink } from '../../../design-system/Link';
import { Text } from '../../../design-system/Text';
import { taxiTexts } from '../taxiTexts';
import { CloseButtonTaxi } from './floatingButtons';
import { useTopOfButtons } from './useTopOfButtons';

/** Says that this version of the app can't order taxis. */
export function TaxiErrorScreen() {
  const navigation = useNavigation();
  // Used as padding above the close button, which lies in the page's header and not on top of the
  // content.
  const top = useTopOfButtons(54, 42);
  // Both the visible text and the target of the link. Whoever edits this text must keep it an
  // address that can be opened, without extra words. The words before the link are a text of their
  // own, and the row wraps when both don't fit on one line.
  const address = taxiTexts('error_button_short_link');
  return (
    <Page
      header={
        <Box alignItems="flex-end" marginRight={3} style={{ paddingTop: top }}>
          <CloseButtonTaxi onPress={() => navigation.goBack()} />
        </Box>
      }
      justifyContent="center"
      padding={4}
      style={{ marginBottom: 90 }}
    >
      <Heading isScreenTitle variant="xl-display" fontWeight="bold" textAlign="center">
        {taxiTexts('error_header')}
      </Heading>
      <Text variant="md" textAlign="center" marginTop={2}>
        {taxiTexts('error_body')}
      </Text>
      <Box flexDirection="row" flexWrap="wrap" justifyContent="center" marginTop={3}>
        <Text variant="md">{taxiTexts('error_button')}</Text>
        <PressArea
          accessibilityRole="link"
          href={address}
          onPress={() => followLink({ href: address })}
          style={{ flexShrink: 1 }}
        >
          <Text variant="md" textDecorationLine="underline">
            {address}
          </Text>
        </PressArea>
      </Box>
    </Page>
  );
}
