/*
 * Offers the customer service phone number, the help pages and two sets of terms, each opened
 * through the platform's links. The display texts come from the text bundle, while the page
 * addresses are looked up by a language code worked out on each render. Anything but English gives
 * 'no', so a user with Swedish texts is sent to the Norwegian pages.
 */
import { Page } from '../../components/layout/Page';
import { customerServicePhone, customerServicePhoneLink } from '../../core/formatting/customerServicePhone';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';
import { isUsingEnglishLanguage } from '../../core/texts/currentLanguage';
import { Heading } from '../../design-system/Heading';
import { PhoneOutline24Icon, QuestionOutline24Icon } from '../../design-system/icons';
import { conditionsPages, helpPages } from '../../platform/buildSettings';
import { links } from '../../platform/links';
import { CircularBackgroundColorIcon30 } from './CircularBackgroundColorIcon30';
import { HelpAndContactBoxWithLink } from './HelpAndContactBoxWithLink';
import { helpTexts as text } from './helpTexts';
import { TermLink } from './TermLink';

/**
 * Returns a press handler, so calling it during render opens nothing yet. A rejected open is
 * swallowed: the user sees no message from here, and no unhandled rejection arises.
 */
const open = (address: string) => () => void links.open(address).catch(doNothingAndReturnUndefined);

/** Works without a login or network, so that the phone number is always available. */
export function HelpAndContactScreen() {
  // There are no Swedish help pages.
  const language = isUsingEnglishLanguage() ? 'en' : 'no';
  // The text for 'call_us_text' is a function that takes the phone number, unlike the plain
  // strings beside it.
  return (
    <Page backgroundColor="lightGrey" paddingVertical={3} paddingHorizontal={2} gap={1}>
      <HelpAndContactBoxWithLink
        title={text('call_us')}
        text={text('call_us_text')(customerServicePhone)}
        icon={<CircularBackgroundColorIcon30 color="seaMist" icon={<PhoneOutline24Icon width={18} height={18} />} />}
        onPress={open(customerServicePhoneLink)}
      />
      <HelpAndContactBoxWithLink
        title={text('help_pages')}
        text={text('help_pages_text')}
        icon={<CircularBackgroundColorIcon30 color="seaMist" icon={<QuestionOutline24Icon width={18} height={18} />} />}
        onPress={open(helpPages.helpAndContact[language])}
      />
      <Heading variant="sm" fontWeight="bold" marginTop={3} marginHorizontal={1}>
        {text('terms')}
      </Heading>
      <TermLink title={text('travel_terms')} onPress={open(helpPages.travelTerms[language])} />
      <TermLink title={text('purchase_terms')} onPress={open(conditionsPages.general[language])} />
    </Page>
  );
}
