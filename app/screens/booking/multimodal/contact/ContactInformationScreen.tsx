import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { useFields } from '../../../../components/fields/useFields';
import { Page } from '../../../../components/layout/Page';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { isLoading } from '../../../../core/remoteData/LocalLoadable';
import { removeBlanks } from '../../../../core/texts/removeBlanks';
import { Box } from '../../../../design-system/Box';
import { useBookingContext } from '../../../../travel/orders/BookingContextProvider';
import { type BookingStateWithDetails, hasMultiModalBookingDetails } from '../../../../travel/orders/bookingState';
import { PriceChangedNotice } from '../../../../travel/orders/PriceChangedNotice';
import { EmailContactInformation } from '../../../contact-data/EmailContactInformation';
import { PhoneContactInformation } from '../../../contact-data/PhoneContactInformation';
import { getPayButtonText } from '../../../payment/pay-action/getPayButtonText';
import { getTotalOrderPriceString } from '../../summary/bookingPrices';
import { DepartedNotice } from '../../summary/DepartedNotice';
import { bookingTexts } from '../bookingTexts';
import { MissingBooking } from '../MissingBooking';
import { MultiModalPayment } from '../order-summary/MultiModalPayment';
import { OrderSummaryHeader } from '../order-summary/OrderSummaryHeader';
import { PriceConfigurationFooter } from '../price-configuration/PriceConfigurationFooter';
import { getBuyerOf, isTurnitOffer } from './contactEntries';
import { PhoneNumberInfoBox } from './PhoneNumberInfoBox';
import { TravellerInfoInputs } from './TravellerInfoInputs';
import { type ContactSection, useContactForm } from './useContactForm';
import { useSaveAndPay } from './useSaveAndPay';
import { useSections } from './useSections';
import { WheelchairTravellerInputs } from './WheelchairTravellerInputs';

/** Who travels, and how to reach them when the journey changes. */
export function ContactInformationScreen() {
  const { bookingState } = useBookingContext();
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
  const sections = useSections<ContactSection>();
  const fields = useFields<string>();
  const form = useContactForm(bookingDetails, (section, field) => {
    sections.show(section);
    if (field) fields.focus(field);
  });
  const payment = useSaveAndPay(bookingDetails, form.entries, drawer.onOpen);
  const { mainTravellerEmail, mainTravellerPhone, travellers, wheelchairTraveller } = form.entries;
  const wheelchairRule = bookingDetails.travellerInformationRules?.requiredWheelchairTraveller;

  const handlePayButtonPress = () => {
    if (form.allFieldsAreValid()) void payment.saveAndPay();
  };

  return (
    <>
      <Page
        isBusy={isLoading(payment.progress)}
        innerRef={sections.scroller}
        padding={3}
        header={<OrderSummaryHeader title={bookingTexts('contact_information_title')} onGoBack={navigation.goBack} />}
        bar={
          <>
            <DepartedNotice journey={bookingDetails.journeys[0]?.originalItinerary} />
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
