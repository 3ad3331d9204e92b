import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { purchaseWords } from '../../travel/orders/purchaseWords';

export const extraZonesTexts = createTextWithBundle({
  page_title: { no: 'Ekstra soner', sv: 'Fler zoner', en: 'Extra zones' },
  ticket_should_be_an_addition_to: {
    no: 'Billetten skal være tillegg for',
    sv: 'Biljetten ska vara ett tillägg till',
    en: 'The ticket should be a supplement to',
  },
  not_for_this_journey: {
    no: 'Billetten kan ikke utvides for denne reisen',
    sv: 'Biljetten kan inte utökas för den här resan',
    en: 'The ticket can’t be extended for this journey',
  },
  specify_stations: {
    no: 'Oppgi hele reisestrekningen din',
    sv: 'Ange hela din resa',
    en: 'Specify your entire journey',
  },
  valid_to: { no: 'Gyldig til', sv: 'Giltig till', en: 'Valid to' },
  price_details: purchaseWords.price_details,
  total: purchaseWords.total_amount,
  traveller: { no: 'reisende', sv: 'resenär', en: 'traveller' },
  go_to_payment: purchaseWords.go_to_payment,
  no_tickets_found: {
    no: 'Noe gikk galt ved søk etter billett for ekstra soner. For å kunne kjøpe billett for ekstra soner må du ha en gyldig periodebillett innenfor den oppgitte strekningen i Tavo-appen.',
    sv: 'Hittar inga giltiga periodbiljetter Köp av extra zoner kräver en giltig periodbiljett i Tavo-appen.',
    en: 'Something went wrong when searching for an extra zone ticket. To be able to buy a ticket for an extra zone, you must have a valid season ticket within this route in the Tavo app.',
  },
  signed_out: {
    no: 'Du er logget ut. Logg inn for å kjøpe ekstra soner til periodebilletten din.',
    sv: 'Du är utloggad. Logga in för att köpa fler zoner till din periodbiljett.',
    en: 'You’re logged out. Log in to buy extra zones for your season ticket.',
  },
  vovav_info: {
    no: 'Billetten er gyldig på Vovavs transportmidler og på Tavos tog innenfor angitte soner.',
    sv: 'Biljetten gäller på Vovavs transportmedel och på Tavos tåg inom angivna zoner.',
    en: 'This ticket is valid on Vovav’s means of transport and on Tavo’s trains within specified zones.',
  },
});

export const extraZonesProductsTexts = createTextWithBundle({
  no_tickets_found: {
    no: 'For å kunne kjøpe billett for ekstra soner må reisen være delvis i området som er dekket av periodebilletten din.',
    sv: 'För att kunna köpa tilläggsbiljett för flera zoner måste resan delvis vara i det område som omfattas av din periodbiljett.',
    en: 'To be able to buy a ticket for extra zones, the journey must be partly in the area covered by your season ticket.',
  },
});
