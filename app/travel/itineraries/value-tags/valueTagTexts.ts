import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const valueTagTexts = createTextWithBundle({
  cheapest: { no: 'Billigst', sv: 'Billigast', en: 'Cheapest' },
  fastest: { no: 'Raskest', sv: 'Snabbast', en: 'Fastest' },
  direct: { no: 'Direkte', sv: 'Direkt', en: 'Direct' },
  night_train: { no: 'Nattog', sv: 'Nattåg', en: 'Night train' },
  discount_code: { no: 'Rabattkode', sv: 'Rabattkod', en: 'Discount code' },
  family_discount: { no: 'Familierabatt', sv: 'Familjerabatt', en: 'Family discount' },
  campaign: { no: 'Kampanje', sv: 'Kampanj', en: 'Campaign' },
});
