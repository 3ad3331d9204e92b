import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';
import { compensationPages } from '../../../platform/buildSettings';
import { ticketWords } from '../../../travel/trips/ticketWords';

const explain = (name: string) => ({
  no: `${name} svarer for denne reisen. Ble du forsinket, søker du om erstatning hos dem.`,
  sv: `${name} ansvarar för den här resan. Blev du försenad ansöker du om ersättning hos dem.`,
  en: `${name} is responsible for this journey. If you were delayed, apply to them for compensation.`,
});
const lead = (name: string) => ({ no: `Søk hos ${name}`, sv: `Ansök hos ${name}`, en: `Apply to ${name}` });
const inAllLanguages = ({ address }: { address: string }) => ({ no: address, sv: address, en: address });

export const nonTavoRefundDrawerTexts = createTextWithBundle({
  title: ticketWords.compensation,
  explanation_goa: explain('Go-Ahead Nordic'),
  explanation_rut: explain('Vovav'),
  explanation_sjn: explain('SJ Nord'),
  explanation_sky: explain('Skyss'),
  link_text_goa: lead('Go-Ahead Nordic'),
  link_text_rut: lead('Vovav'),
  link_text_sjn: lead('SJ Nord'),
  link_text_sky: lead('Skyss'),
  link_url_goa: inAllLanguages(compensationPages.GOAHEAD),
  link_url_rut: inAllLanguages(compensationPages.VOVAV),
  link_url_sjn: inAllLanguages(compensationPages.SJ_NORD),
  link_url_sky: inAllLanguages(compensationPages.SKYSS),
});
