/*
 * Shows the contact step of a booking and starts the payment from it. What is typed lives in form,
 * and each input gets its value and its error state from there. A press on the pay button runs
 * form.check first: an error scrolls to its section, otherwise payment.saveAndPay takes over with
 * the same entries. The payment drawer belongs to this screen too, but it is useSaveAndPay that
 * gets the means to open it.
 */
import { useDisclosure } from '../../../../components/dialogs/useDisclosure';
import { contentWidth } from '../../../../components/layout/contentWidth';
import { KeyboardSafeScrollView } from '../../../../components/layout/KeyboardSafeScrollView';
import { ScreenView } from '../../../../components/layout/ScreenView';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { Box } from '../../../../design-system/Box';
import { SafeAreaBox } from '../../../../design-system/SafeAreaBox';
import type { BookingStateWithDetails } from '../../../../travel/orders/bookingState';
import { getPayButtonText } from '../../../payment/pay-action/getPayButtonText';
import { EmailContactInformation } from '../../contact-fields/EmailContactInformation';
import { PhoneContactInformation } from '../../contact-fields/PhoneContactInformation';
import { bookingTexts } from '../bookingTexts';
import { Header } from '../order-summary/Header';
import { MultiModalPayment } from '../order-summary/MultiModalPayment';
import { Footer } from '../price-configuration/Footer';
import { getBuyerOf, isTurnitOffer } from './contactEntries';
import { PhoneNumberInfoBox } from './PhoneNumberInfoBox';
import { TravellerInfoInputs } from './TravellerInfoInputs';
import { useContactForm } from './useContactForm';
import { useSaveAndPay } from './useSaveAndPay';
import { useSections } from './useSections';
import { WheelchairTravellerInputs } from './WheelchairTravellerInputs';

export function ContactInformation({ bookingState }: { bookingState: BookingStateWithDetails }) {
  const navigation = useNavigation();
  const drawer = useDisclosure();
  const { bookingDetails } = bookingState;
  const form = useContactForm(bookingDetails);
  // Comes after useContactForm because it needs the entries of this render. The drawer's onOpen is
  // handed over instead of being called on the press, so the drawer isn't opened before the hook
  // asks for it.
  const payment = useSaveAndPay(bookingDetails, form.entries, drawer.onOpen);
  const { mainTravellerEmail, mainTravellerPhone, names, wheelchair } = form.entries;
  const { travellers, travellerInformationRules } = bookingDetails;
  // The rules may be missing, which counts as no wheelchair. This one value decides three things
  // below: whether the wheelchair inputs are shown, what the phone input is told about a
  // wheelchair traveller, and whether that input offers its explanation.
  const wheelchairRule = travellerInformationRules?.requiredWheelchairTraveller;

  // A box is registered with follow and scrolled to with show, so both must use the same key.
  const sections = useSections<'names' | 'wheelchair' | 'phone' | 'email'>();

  const handlePayButtonPress = () => {
    // The result is kept because it answers two questions: whether anything is wrong, and where. A
    // falsy result means that the payment can start.
    const invalid = form.check();
    // An error in a name comes as an object that tells whose name it is, and leads to the section
    // for all names. Other errors are already the key of their section, so 'phone' is passed on as
    // it is. The payment isn't waited for here, as the footer follows it through payment.progress.
    if (invalid) sections.show(typeof invalid === 'object' ? 'names' : invalid);
    else void payment.saveAndPay();
  };

  // The number and the country code are edited separately but stored as one value, so each handler
  // copies the other half along. Without that, a new country code would wipe the number. The
  // second argument of form.change names the field that was edited.
  return (
    <ScreenView>
      <Header title={bookingTexts('contact_information_title')} onGoBack={navigation.goBack} />
      <Box flex={1}>
        <KeyboardSafeScrollView innerRef={sections.scroller} style={{ flexGrow: 1 }}>
          <SafeAreaBox safeEdges={['left', 'right']} style={contentWidth}>
            <Box padding={3}>
              {travellers?.length ? (
                <TravellerInfoInputs
                  travellers={travellers}
                  names={names}
                  onChangeName={form.changeName}
                  onLeaveName={form.leaveName}
                  isInvalid={(id) => form.isInvalid({ nameOf: id })}
                />
              ) : null}
              {wheelchairRule ? (
                <Box onLayout={sections.follow('wheelchair')}>
                  <WheelchairTravellerInputs
                    wheelchairTravellerRule={wheelchairRule}
                    wheelchair={wheelchair}
                    setWheelchairTraveller={(chosen) => form.change({ wheelchair: chosen }, 'wheelchair')}
                    isInvalid={form.isInvalid('wheelchair')}
                  />
                </Box>
              ) : null}
              <Box onLayout={sections.follow('phone')}>
                <PhoneContactInformation
                  phoneNumber={mainTravellerPhone.nationalNumber ?? ''}
                  setPhoneNumber={(nationalNumber) =>
                    form.change({ mainTravellerPhone: { ...mainTravellerPhone, nationalNumber } }, 'phone')
                  }
                  countryCode={mainTravellerPhone.countryCode}
                  setCountryCode={(countryCode) =>
                    form.change({ mainTravellerPhone: { ...mainTravellerPhone, countryCode } }, 'phone')
                  }
                  hasWheelchairTraveller={wheelchairRule !== undefined}
                  phoneNumberIsValid={!form.isInvalid('phone')}
                  onShowInfo={wheelchairRule ? undefined : form.openPhoneInfo}
                />
              </Box>
              <Box onLayout={sections.follow('email')}>
                <EmailContactInformation
                  email={mainTravellerEmail}
                  setEmail={(email) => form.change({ mainTravellerEmail: email }, 'email')}
                  emailIsValid={!form.isInvalid('email')}
                />
              </Box>
            </Box>
          </SafeAreaBox>
        </KeyboardSafeScrollView>
      </Box>
      <Footer
        bookingState={bookingState}
        buttonText={getPayButtonText(bookingDetails)}
        onPress={handlePayButtonPress}
        loadableState={payment.progress}
      />
      <PhoneNumberInfoBox
        isVisible={form.isPhoneInfoOpen}
        onClose={form.closePhoneInfo}
        isOptional={isTurnitOffer(bookingDetails)}
      />
      <MultiModalPayment
        bookingDetails={bookingDetails}
        buyer={getBuyerOf(bookingDetails, form.entries)}
        isVisible={drawer.isOpen}
        onClose={drawer.onClose}
      />
    </ScreenView>
  );
}
