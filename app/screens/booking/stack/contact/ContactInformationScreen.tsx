import { useAtom } from 'jotai';
import { useState } from 'react';
import { useFields } from '../../../../components/fields/useFields';
import { LogSource } from '../../../../core/logging/LogSource';
import { remoteLogger } from '../../../../core/logging/remoteLogger';
import { BookingStackRoute } from '../../../../core/navigation/routes/BookingStackRoute';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { useRouteParams } from '../../../../core/navigation/useRouteParams';
import { useLoginState } from '../../../../core/session/loginState';
import { useIsAppRegionSweden } from '../../../../core/texts/appRegionState';
import { removeBlanks } from '../../../../core/texts/removeBlanks';
import { validateEmail } from '../../../../core/texts/validators';
import { Box } from '../../../../design-system/Box';
import { setTravellerInformation } from '../../../../travel/orders/orderApi';
import type { BookingDetails, WheelchairTraveller } from '../../../../travel/orders/orderRecords';
import { EmailContactInformation } from '../../../contact-data/EmailContactInformation';
import { getUsableNumber } from '../../../contact-data/getUsableNumber';
import { PhoneContactInformation } from '../../../contact-data/PhoneContactInformation';
import { getDefaultCallingCode } from '../../../user-account/profile/getDefaultCallingCode';
import {
  type ContactEntries,
  getKnownContact,
  getMainTraveller,
  mustHaveName,
  stringHasAtLeastTwoWords,
  toContactToSave,
} from '../../contact/contactOfOrder';
import { bookingStackTexts } from '../bookingStackTexts';
import { PurchaseFlowWrapper } from '../PurchaseFlowWrapper';
import { useOffersState } from '../state/offersState';
import { useOrderState, useUpdateOrder } from '../state/orderState';
import { usePriceFromSelectedGroupsOrOrder } from '../state/shownPrice';
import { useOrderFailure } from '../state/useOrderFailure';
import { useExitBooking } from '../useExitBooking';
import { TravellerInformation } from './TravellerInformation';
import { typedContactAtom } from './typedContactAtom';

interface ContactInformationParams {
  wheelchairTraveller?: WheelchairTraveller;
}

/** Who travels, and how to reach them when the journey changes. */
export function ContactInformationScreen() {
  const navigation = useNavigation();
  const { wheelchairTraveller } = useRouteParams<ContactInformationParams>();
  const { exitBooking } = useExitBooking();
  const { offers } = useOffersState();
  const { orderIfLoadingOrSuccess: order, isOrderLoading } = useOrderState();
  const price = usePriceFromSelectedGroupsOrOrder();
  const { entries, change, invalidFields, check } = useContactForm(order);
  const { getRef, focus } = useFields<Field>();
  const saveContact = useSaveContact();
  const [isSaving, setIsSaving] = useState(false);

  const goForward = async () => {
    if (!order) return;
    const [wrongField] = check();
    if (wrongField) return focus(wrongField);
    setIsSaving(true);
    const isSaved = await saveContact(order, entries, wheelchairTraveller);
    setIsSaving(false);
    if (isSaved && navigation.isFocused()) navigation.navigate(BookingStackRoute.SUMMARY);
  };

  return (
    <PurchaseFlowWrapper
      headingText={bookingStackTexts('contact_information_title')}
      onGoBack={navigation.goBack}
      onClose={exitBooking}
      onGoForward={goForward}
      isGoForwardDisabled={!order}
      isLoading={isOrderLoading}
      isSaving={isSaving}
      price={price}
      showFromPriceText={false}
      isRoundTrip={offers?.length === 2}
    >
      <Box padding={3}>
        <TravellerInformation
          ref={getRef('name')}
          mainTraveller={entries.name}
          setMainTraveller={(name) => change({ name })}
          nameIsValid={!invalidFields.includes('name')}
        />
        <PhoneContactInformation
          ref={getRef('phoneNumber')}
          phoneNumber={{ nationalNumber: entries.phoneNumber, countryCode: entries.countryCode }}
          setPhoneNumber={({ nationalNumber = '', countryCode }) =>
            change({ phoneNumber: removeBlanks(nationalNumber), countryCode })
          }
          hasWheelchairTraveller={wheelchairTraveller !== undefined}
          phoneNumberIsValid={!invalidFields.includes('phoneNumber')}
        />
        <EmailContactInformation
          ref={getRef('email')}
          email={entries.email}
          setEmail={(email) => change({ email })}
          emailIsValid={!invalidFields.includes('email')}
        />
      </Box>
    </PurchaseFlowWrapper>
  );
}

type Field = keyof ContactEntries;

/** Errors only show once the traveller tries to continue, and disappear when the field is edited. */
function useContactForm(order: BookingDetails | undefined) {
  const [{ userProfile }] = useLoginState();
  const [typed, setTyped] = useAtom(typedContactAtom);
  const isSweden = useIsAppRegionSweden();
  const [known] = useState<ContactEntries>(() => getKnownContact(order, userProfile, getDefaultCallingCode(isSweden)));
  const [invalidFields, setInvalidFields] = useState<Field[]>([]);
  const orderId = order?.id ?? '';
  const entries = typed && typed.orderId === orderId ? typed.entries : known;

  const change = (changed: Partial<ContactEntries>) => {
    setTyped((current) => ({
      orderId,
      entries: { ...(current && current.orderId === orderId ? current.entries : known), ...changed },
    }));
    setInvalidFields((fields) => fields.filter((field) => !(field in changed)));
  };
  /** Returns the invalid fields from top to bottom. */
  const check = () => {
    const { email, phoneNumber, countryCode, name } = entries;
    const invalid: Field[] = [];
    if (order && mustHaveName(order) && !stringHasAtLeastTwoWords(name)) invalid.push('name');
    if (!getUsableNumber({ nationalNumber: phoneNumber, countryCode })) invalid.push('phoneNumber');
    if (!validateEmail(email.trim())) invalid.push('email');
    setInvalidFields(invalid);
    return invalid;
  };
  return { entries, change, invalidFields, check };
}

/** Saves the entries in the order. Resolves with whether that worked. */
function useSaveContact() {
  const { updateOrder } = useUpdateOrder();
  const showOrderFailure = useOrderFailure();
  return async (order: BookingDetails, entries: ContactEntries, wheelchairTraveller?: WheelchairTraveller) => {
    const fullName = entries.name.trim();
    const id = getMainTraveller(order)?.id;
    if (id === undefined) {
      remoteLogger.error(LogSource.MULTIMODAL_TICKET, 'The order has nobody to keep contact information for', {
        orderId: order.id,
      });
      return true;
    }
    const traveller = {
      id,
      mainTraveller: true,
      ...(fullName && { fullName }),
      ...toContactToSave(entries),
      ...wheelchairTraveller,
    };
    try {
      await updateOrder(order, () => setTravellerInformation(order.id, [traveller]));
      return true;
    } catch (error) {
      showOrderFailure(order.id, error);
      return false;
    }
  };
}
