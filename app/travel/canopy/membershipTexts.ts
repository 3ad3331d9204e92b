import { createTextWithBundle } from '../../core/texts/createTextWithBundle';

export const membershipTexts = createTextWithBundle({
  title: { no: 'Bli kjent med Canopy', sv: 'Lär känna Canopy', en: 'Get to know Canopy' },
  introduction: {
    no: 'Canopy er kundeprogrammet vårt. Det er gratis, og du kan melde deg ut når du vil.',
    sv: 'Canopy är vårt kundprogram. Det är gratis, och du kan gå ur när du vill.',
    en: 'Canopy is our rewards programme. It is free, and you can leave whenever you like.',
  },
  benefit_papers: {
    no: 'Aviser og magasiner å lese på reisen',
    sv: 'Tidningar och magasin att läsa på resan',
    en: 'Newspapers and magazines to read on the way',
  },
  benefit_sound: {
    no: 'Lydbøker og podkaster, også uten nett',
    sv: 'Ljudböcker och poddar, även utan nät',
    en: 'Audiobooks and podcasts, without a network, too',
  },
  benefit_climate: {
    no: 'Oversikt over hva reisene dine sparer klimaet for',
    sv: 'Översikt över vad dina resor sparar klimatet',
    en: 'An overview of what your trips save the climate',
  },
});
