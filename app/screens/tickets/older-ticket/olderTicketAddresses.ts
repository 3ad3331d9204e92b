import { getStringFromTranslation } from '../../../core/texts/createTextWithBundle';
import { buildSettings } from '../../../platform/buildSettings';

/** Paths on the operator's website. Paths about an order end with its id. */
const paths = {
  ticket_details_link_change_url: { no: '/endre/', sv: '/sv/endre/', en: '/en/change/' },
  refund_and_change_url: { no: '/refusjon-og-endring', sv: '/sv/refusjon-og-endring', en: '/en/refund-and-change' },
  compensation_and_discount_scheme_url: { no: '/prisavslag/', sv: '/sv/prisavslag/', en: '/en/compensation/' },
  ticket_refund_conditions_url: { no: '/refusjon', sv: '/sv/refusjon', en: '/en/refund' },
};

const path = (name: keyof typeof paths) => getStringFromTranslation(paths[name]);
const website = buildSettings.TAVO_NO_URL;

export const getChangeAddress = (orderId: string) =>
  `${website}${path('ticket_details_link_change_url')}${encodeURIComponent(orderId)}`;
export const getRulesAddress = () => `${website}${path('refund_and_change_url')}`;
export const getCompensationAddress = (orderId: string) =>
  `${website}${path('compensation_and_discount_scheme_url')}${encodeURIComponent(orderId)}`;
export const getRefundConditionsAddress = () => `${website}${path('ticket_refund_conditions_url')}`;
