import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { capitalize } from '../../../core/texts/textCase';
import { buildSettings } from '../../../platform/buildSettings';
import { WheelchairSize, WheelchairType } from '../../../travel/orders/orderRecords';
import { AGE_TO_TRAVEL_ALONE } from '../../../travel/passengers/passengerRules';

const site = buildSettings.TAVO_NO_URL;

export const wheelchairTexts = createTextWithBundle({
  wheelchair_information_title: { no: 'Om rullestolen', sv: 'Om rullstolen', en: 'About the wheelchair' },
  choose_size_wheelchair: {
    no: 'Hvor stor er rullestolen?',
    sv: 'Hur stor är rullstolen?',
    en: 'How big is the wheelchair?',
  },
  choose_type_wheelchair: {
    no: 'Hva slags rullestol er det?',
    sv: 'Vilken sorts rullstol är det?',
    en: 'What kind of wheelchair is it?',
  },
  call_customer_service_text_wheelchair: {
    no: 'Er rullestolen større enn dette? Ring kundeservice på',
    sv: 'Är rullstolen större än så? Ring kundservice på',
    en: 'Is the wheelchair bigger than this? Call customer service on',
  },
  min_age_info_text_wheelchair: {
    no: `Barn under ${AGE_TO_TRAVEL_ALONE} år i rullestol må reise sammen med noen.`,
    sv: `Barn under ${AGE_TO_TRAVEL_ALONE} år i rullstol måste resa tillsammans med någon.`,
    en: `Children under ${AGE_TO_TRAVEL_ALONE} in a wheelchair must travel with somebody.`,
  },
  read_more_about_travelling_with_wheelchair: {
    no: 'Les mer om å reise med rullestol',
    sv: 'Läs mer om att resa med rullstol',
    en: 'Read more about travelling with a wheelchair',
  },
  wheelchair_info_link: {
    no: `${site}/reise-med-rullestol`,
    sv: `${site}/sv/resa-med-rullstol`,
    en: `${site}/en/travelling-with-wheelchair`,
  },

  small_wheelchair: { no: 'Liten rullestol', sv: 'Liten rullstol', en: 'Small wheelchair' },
  large_wheelchair: { no: 'Stor rullestol', sv: 'Stor rullstol', en: 'Large wheelchair' },
  manual_wheelchair: { no: 'Manuell rullestol', sv: 'Manuell rullstol', en: 'Manual wheelchair' },
  electric_wheelchair: { no: 'Elektrisk rullestol', sv: 'Elektrisk rullstol', en: 'Electric wheelchair' },
});

/** Unknown sizes are shown by their own name. */
export function getWheelchairSizeText(size: string): string {
  if (size === WheelchairSize.LARGE) return wheelchairTexts('large_wheelchair');
  return size === WheelchairSize.SMALL ? wheelchairTexts('small_wheelchair') : capitalize(size);
}

export function getWheelchairTypeText(type: string): string {
  if (type === WheelchairType.ELECTRIC_WHEELCHAIR) return wheelchairTexts('electric_wheelchair');
  return type === WheelchairType.MANUAL_WHEELCHAIR ? wheelchairTexts('manual_wheelchair') : capitalize(type);
}
