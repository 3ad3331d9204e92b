/*
 * Shows the contact step for the booking in the context, or a replacement when the booking has no
 * details to show. The form holds what is typed and reports the place of an error through a
 * callback, which scrolls the page and focuses the input. When the form accepts everything,
 * useSaveAndPay gets the entries, and its progress drives both the page and the footer. The
 * payment drawer and the phone explanation lie beside the page, each with its own open state.
 */
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { useFields } from '../../../../components/fields/useFields';
import { Page } from '../../../../components/layout/Page';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { isLoading } from '../../../../core/remoteData/LocalLoadable';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { type BookingStateWithDetails, hasMultiModalBookingDetails } from '../../../../travel/orders/bookingState';
import { PriceChangedNotice } from '../../../../travel/orders/PriceChangedNotice';
import { getPayButtonText } from '../../../payment/pay-action/getPayButtonText';
import { getTotalOrderPriceString } from '../../summary/bookingPrices';
import { OrderedJourneyNotices } from '../../summary/JourneyNotice';
import { bookingTexts } from '../bookingTexts';
import { MissingBooking } from '../MissingBooking';
import { MultiModalPayment } from '../order-summary/MultiModalPayment';
import { OrderSummaryHeader } from '../order-summary/OrderSummaryHeader';
import { PriceConfigurationFooter } from '../price-configuration/PriceConfigurationFooter';
import { ContactFields } from './ContactFields';
import { getBuyerOf, isTurnitOffer } from './contactEntries';
import { PhoneNumberInfoBox } from './PhoneNumberInfoBox';
import { type ContactSection, useContactForm } from './useContactForm';
import { useSaveAndPay } from './useSaveAndPay';
import { useScrollToSection } from './useScrollToSection';

/** Who travels, and how to reach them when the journey changes. */
export function ContactInformationScreen() {
  const { bookingState } = useBookingContext();
  // The check also narrows the type, so ContactInformation can count on bookingDetails. Its hooks
  // need them from the first render, which is why it is a component of its own.
  return hasMultiModalBookingDetails(bookingState) ? (
    <ContactInformation bookingState={bookingState} />
  ) : (
    <MissingBooking />
  );
}

export function ContactInformation({ bookingState }: { bookingState: BookingStateWithDetails }) {
  const navigation = useNavigation();
  const drawer = useDisclosure();
  const { bookingDetails } = bookingState;
  const sections = useScrollToSection<ContactSection>();
  const fields = useFields<string>();
  // Called by the form when a check fails. The field is left out for errors without a text input:
  // the wheelchair choice has no ref in ContactFields, so it can only be scrolled to.
  const form = useContactForm(bookingDetails, (section, field) => {
    sections.show(section);
    if (field) fields.focus(field);
  });
  // Gets the entries of the current render, so the payment uses what the inputs show.
  const payment = useSaveAndPay(bookingDetails, form.entries, drawer.onOpen);

  const handlePayButtonPress = () => {
    // This is more than a question: the check also turns on the error messages, scrolls to an
    // error and may open the phone explanation. Call it once for each press, and never while
    // rendering.
    if (form.allFieldsAreValid()) void payment.saveAndPay();
  };

  // The notice about a new price takes its amount from the current bookingDetails, the same order
  // that the pay button text is made from.
  return (
    <>
      <Page
        isBusy={isLoading(payment.progress)}
        innerRef={sections.scroller}
        padding={3}
        header={<OrderSummaryHeader title={bookingTexts('contact_information_title')} onGoBack={navigation.goBack} />}
        bar={
          <>
            <OrderedJourneyNotices order={bookingDetails} />
            {payment.hasPriceChanged ? <PriceChangedNotice price={getTotalOrderPriceString(bookingDetails)} /> : null}
            <PriceConfigurationFooter
              bookingState={bookingState}
              buttonText={getPayButtonText(bookingDetails)}
              onPress={handlePayButtonPress}
              loadableState={payment.progress}
            />
          </>
        }
      >
        <ContactFields
          form={form}
          wheelchairRule={bookingDetails.travellerInformationRules?.requiredWheelchairTraveller}
          sections={sections}
          fields={fields}
        />
      </Page>
      <PhoneNumberInfoBox
        isVisible={form.isPhoneInfoOpen}
        onClose={form.closePhoneInfoModal}
        isOptional={isTurnitOffer(bookingDetails)}
      />
      <MultiModalPayment
        bookingDetails={bookingDetails}
        buyer={getBuyerOf(bookingDetails, form.entries)}
        isVisible={drawer.isOpen}
        onClose={drawer.onClose}
      />
    </>
  );
}
