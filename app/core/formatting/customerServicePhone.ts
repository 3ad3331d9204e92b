import { buildSettings } from '../../platform/buildSettings';
import { splitStringByN } from '../texts/splitStringByN';

const { CUSTOMER_SERVICE_PHONE } = buildSettings;

/** In pairs of digits, joined by non-breaking spaces. */
export const customerServicePhone = splitStringByN(CUSTOMER_SERVICE_PHONE, 2).replaceAll(' ', '\u00A0');
export const customerServicePhoneLink = `tel:${CUSTOMER_SERVICE_PHONE}`;
/** Also works from foreign phones. */
export const customerServicePhoneLinkFromAbroad = `tel:0047${CUSTOMER_SERVICE_PHONE}`;
