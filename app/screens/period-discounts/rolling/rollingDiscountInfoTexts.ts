import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const rollingDiscountInfoBoxTexts = {
  REIS: createTextWithBundle({
    program_discount: { no: 'Reis-rabatt:', sv: 'Reis-rabatt:', en: 'Reis-discount:' },
    see_program_status: { no: 'Se status for Reis', sv: 'Se status för Reis', en: 'See Reis status' },
    hide_program_status: { no: 'Skjul status for Reis', sv: 'Dölj status för Reis', en: 'Hide Reis status' },
    you_will_get_program_discount: {
      no: 'Denne reisen starter din Reis-rabatt.',
      sv: 'Denna resa startar din Reis-rabatt. ',
      en: 'This journey starts your Reis discount.',
    },
  }),
  SKYSS: createTextWithBundle({
    program_discount: { no: 'Skyss reiserabatt', sv: 'Skyss reserabatt', en: 'Skyss travel discount' },
    see_program_status: {
      no: 'Se status for Skyss reiserabatt',
      sv: 'Se status för Skyss reserabatt',
      en: 'See Skyss Travel Discount status',
    },
    hide_program_status: {
      no: 'Skjul status for Skyss reiserabatt',
      sv: 'Dölj status för Skyss reserabatt',
      en: 'Hide Skyss Travel Discount status',
    },
    you_will_get_program_discount: {
      no: 'Dette billettkjøpet starter din Skyss reiserabatt.',
      sv: 'Detta biljettköp startar din Skyss-resarabatt.',
      en: 'This purchase starts your Skyss travel discount.',
    },
  }),
};
