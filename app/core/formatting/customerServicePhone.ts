import { buildSettings } from '../../platform/buildSettings';

const { CUSTOMER_SERVICE_PHONE } = buildSettings;

/** In pairs of digits, as one reads it out. */
export const customerServicePhone = CUSTOMER_SERVICE_PHONE.replace(/\d{2}(?=\d)/g, '$& ');
export const customerServicePhoneLink = `tel:${CUSTOMER_SERVICE_PHONE}`;
