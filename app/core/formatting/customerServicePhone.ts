import { buildSettings } from '../../platform/buildSettings';
import { splitStringByN } from '../texts/splitStringByN';

const { CUSTOMER_SERVICE_PHONE } = buildSettings;

/** In pairs of digits, as one reads it out; it stays in one line. */
export const customerServicePhone = splitStringByN(CUSTOMER_SERVICE_PHONE, 2).replaceAll(' ', '\u00A0');
export const customerServicePhoneLink = `tel:${CUSTOMER_SERVICE_PHONE}`;
/** For travellers with a phone of another country, too. */
export const customerServicePhoneLinkFromAbroad = `tel:0047${CUSTOMER_SERVICE_PHONE}`;
