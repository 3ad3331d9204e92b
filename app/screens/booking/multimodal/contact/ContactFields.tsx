/*
 * Lays out the inputs of the contact step: names, wheelchair, phone and email, in that order. It
 * keeps no state of its own, as values and error flags come from form and each edit goes back to a
 * setter there. The boxes for wheelchair, phone and email report their layout to sections, and the
 * text inputs take their refs from fields, so the screen can bring an input with an error into
 * view.
 */
import type { useFields } from '../../../../components/fields/useFields';
import { removeBlanks } from '../../../../core/texts/removeBlanks';
import { Box } from '../../../../design-system/Box';
import type { WheelchairTravellerRule } from '../../../../travel/orders/orderRecords';
import { EmailContactInformation } from '../../../contact-data/EmailContactInformation';
import { PhoneContactInformation } from '../../../contact-data/PhoneContactInformation';
import { TravellerInfoInputs } from './TravellerInfoInputs';
import type { ContactForm, ContactSection } from './useContactForm';
import type { useScrollToSection } from './useScrollToSection';
import { WheelchairTravellerInputs } from './WheelchairTravellerInputs';

interface ContactFieldsProps {
  form: ContactForm;
  /**
   * When undefined, the wheelchair inputs are left out and the phone input gets a handler that
   * opens the explanation of why the number is asked for.
   */
  wheelchairRule: WheelchairTravellerRule | undefined;
  sections: ReturnType<typeof useScrollToSection<ContactSection>>;
  /**
   * Refs are kept under the traveller's ID for a name, and under 'phone' and 'email' for the
   * others. A field to be focused must be named by one of these keys.
   */
  fields: ReturnType<typeof useFields<string>>;
}

export function ContactFields({ form, wheelchairRule, sections, fields }: ContactFieldsProps) {
  // The phone number goes through removeBlanks on each edit, with a missing number taken as an
  // empty string first.
  const { mainTravellerEmail, mainTravellerPhone, travellers, wheelchairTraveller } = form.entries;
  return (
    <>
      {travellers.length > 0 ? (
        <TravellerInfoInputs
          travellers={travellers}
          getRef={fields.getRef}
          onUpdateTraveller={form.onUpdateTraveller}
          setNameIsInvalidForTraveller={form.setNameIsInvalidForTraveller}
        />
      ) : null}
      {wheelchairRule ? (
        <Box onLayout={sections.follow('wheelchair')}>
          <WheelchairTravellerInputs
            wheelchairTravellerRule={wheelchairRule}
            wheelchairTraveller={wheelchairTraveller}
            setWheelchairTraveller={form.setWheelchairTraveller}
            isInvalid={form.showWheelchairIsMissingError}
          />
        </Box>
      ) : null}
      <Box onLayout={sections.follow('phone')}>
        <PhoneContactInformation
          ref={fields.getRef('phone')}
          phoneNumber={mainTravellerPhone}
          setPhoneNumber={({ nationalNumber = '', ...phone }) =>
            form.setMainTravellerPhone({ ...phone, nationalNumber: removeBlanks(nationalNumber) })
          }
          hasWheelchairTraveller={wheelchairRule !== undefined}
          phoneNumberIsValid={!form.showPhoneIsInvalidError}
          onShowInfo={wheelchairRule ? undefined : form.openPhoneInfoModal}
        />
      </Box>
      <Box onLayout={sections.follow('email')}>
        <EmailContactInformation
          ref={fields.getRef('email')}
          email={mainTravellerEmail}
          setEmail={form.setMainTravellerEmail}
          emailIsValid={!form.showEmailIsInvalidError}
        />
      </Box>
    </>
  );
}
