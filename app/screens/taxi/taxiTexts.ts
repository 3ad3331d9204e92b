import { Currency } from '../../core/formatting/Currency';
import { getPriceString } from '../../core/formatting/money';
import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { buildSettings } from '../../platform/buildSettings';

/** Kroner as a plain decimal text, such as "329.9". */
const getPrice = (kroner: string | number) =>
  getPriceString({ value: Math.round(Number(kroner) * 100), currency: Currency.NOK }, true);

const page = (path: string) => `${buildSettings.TAVO_NO_URL}${path}`;
const pageInAll = (path: string) => ({ no: page(path), sv: page(path), en: page(`/en${path}`) });

export const taxiTexts = createTextWithBundle({
  // Frames, fields and lists
  accessibilityLabelCloseModalButton: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
  accessibilityLabelforBackButton: { no: 'Tilbake', sv: 'Tillbaka', en: 'Back' },
  accessibilityLabelLocationButton: { no: 'Vis min posisjon', sv: 'Visa min position', en: 'Show my position' },
  accessibility_label_location_button: {
    no: 'Gå til min posisjon',
    sv: 'Gå till min position',
    en: 'Go to my position',
  },
  close: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
  and: { no: ' og ', sv: ' och ', en: ' and ' },
  from: { no: 'Fra', sv: 'Från', en: 'From' },
  to: { no: 'Til', sv: 'Till', en: 'To' },
  min: { no: 'min', sv: 'min', en: 'min' },
  minutes: { no: 'min', sv: 'min', en: 'min' },
  other: { no: 'Annet', sv: 'Annat', en: 'Other' },
  confirm: { no: 'Bekreft', sv: 'Bekräfta', en: 'Confirm' },
  change: { no: 'Endre', sv: 'Ändra', en: 'Change' },
  vipps: { no: 'ring oss', sv: 'ring oss', en: 'call us' },

  // When and where
  active_trip_header: { no: 'Du har allerede en taxi', sv: 'Du har redan en taxi', en: 'You already have a taxi' },
  active_trip_subtext: {
    no: 'Den er bestilt og ikke ferdig kjørt. Vil du bestille en til?',
    sv: 'Den är beställd och resan är inte slut. Vill du beställa en till?',
    en: 'It is ordered and the ride isn’t over. Do you want to order another one?',
  },
  new_order: { no: 'Bestill en ny taxi', sv: 'Beställ en ny taxi', en: 'Order a new taxi' },
  when_do_you_want_to_travel: { no: 'Når vil du reise?', sv: 'När vill du resa?', en: 'When do you want to travel?' },
  travelNow: { no: 'Nå', sv: 'Nu', en: 'Now' },
  travelLater: { no: 'Senere', sv: 'Senare', en: 'Later' },
  pickup_time_footer_header: {
    no: 'Når skal taxien hente deg?',
    sv: 'När ska taxin hämta dig?',
    en: 'When should the taxi pick you up?',
  },
  preorder_explanation_text: {
    no: 'En taxi til senere må bestilles minst én time før.',
    sv: 'En taxi till senare måste beställas minst en timme före.',
    en: 'A taxi for later must be ordered at least one hour ahead.',
  },
  confirmPickupTime: { no: 'Bekreft tid', sv: 'Bekräfta tid', en: 'Confirm time' },
  choose_address_from_map: { no: 'Velg i kartet', sv: 'Välj på kartan', en: 'Choose on the map' },
  previously_searched: { no: 'TIDLIGERE SØK', sv: 'TIDIGARE SÖKNINGAR', en: 'EARLIER SEARCHES' },
  my_position: { no: 'Min posisjon', sv: 'Min position', en: 'My position' },
  travel_from: { no: 'Hent meg her', sv: 'Hämta mig här', en: 'Pick me up here' },
  travel_to: { no: 'Kjør meg hit', sv: 'Kör mig hit', en: 'Take me here' },
  confirm_address: { no: 'Bekreft adresse', sv: 'Bekräfta adress', en: 'Confirm address' },
  trip_time: { no: 'Reisetid', sv: 'Restid', en: 'Travel time' },
  trip_time_colon: { no: 'Reisetid:', sv: 'Restid:', en: 'Travel time:' },
  estimated_arrival: { no: 'Forventet ankomst', sv: 'Beräknad ankomst', en: 'Estimated arrival' },
  estimated_travelTime: { no: 'Forventet reisetid', sv: 'Beräknad restid', en: 'Estimated travel time' },
  best_offer: { no: 'Finn den beste taxien', sv: 'Hitta den bästa taxin', en: 'Find the best taxi' },
  onboarding_body: {
    no: 'Sammenlign priser fra flere selskaper, betal med Vipps og følg bilen i kartet.',
    sv: 'Jämför priser från flera bolag, betala med Vipps och följ bilen på kartan.',
    en: 'Compare prices of several companies, pay with Vipps and follow the car on the map.',
  },
  order_taxi: { no: 'Bestill taxi', sv: 'Beställ taxi', en: 'Order taxi' },
  error_header: {
    no: 'Taxi virker ikke i denne versjonen',
    sv: 'Taxi fungerar inte i den här versionen',
    en: 'Taxis don’t work in this version',
  },
  error_body: {
    no: 'Oppdater appen for å bestille taxi.',
    sv: 'Uppdatera appen för att beställa taxi.',
    en: 'Update the app to order a taxi.',
  },
  error_button: { no: 'Les mer på ', sv: 'Läs mer på ', en: 'Read more at ' },

  // Offers
  updating_offers_text: { no: 'Henter priser', sv: 'Hämtar priser', en: 'Fetching prices' },
  offer_label_accessible: { no: 'Velg tilbud fra', sv: 'Välj erbjudande från', en: 'Choose the offer from' },
  selected_offer_label_accessible: { no: 'Valgt tilbud fra', sv: 'Valt erbjudande från', en: 'Chosen offer from' },
  maxprice: { no: 'Makspris', sv: 'Maxpris', en: 'Maximum price' },
  max_price: { no: 'Makspris', sv: 'Maxpris', en: 'Maximum price' },
  max_price_details_screen: { no: 'Makspris', sv: 'Maxpris', en: 'Maximum price' },
  percentage_below_max_price: {
    no: 'under makspris i snitt',
    sv: 'under maxpris i snitt',
    en: 'below the maximum price on average',
  },
  zero_percentage_below_max_price: {
    no: 'Prisen blir som regel makspris',
    sv: 'Priset blir oftast maxpris',
    en: 'The price is usually the maximum price',
  },
  under_maxprice: { no: 'under makspris', sv: 'under maxpris', en: 'below the maximum price' },
  of_five_stars: { no: 'av 5', sv: 'av 5', en: 'of 5' },
  number_of_ratings_text: { no: 'vurderinger', sv: 'omdömen', en: 'ratings' },
  read_more_max_price_button: { no: 'Hva er makspris?', sv: 'Vad är maxpris?', en: 'What is a maximum price?' },
  max_price_header: {
    no: 'Du betaler aldri mer enn makspris',
    sv: 'Du betalar aldrig mer än maxpris',
    en: 'You never pay more than the maximum price',
  },
  max_price_explanation_body_one: {
    no: 'Prisen følger taksameteret. Blir turen billigere, betaler du mindre.',
    sv: 'Priset följer taxametern. Blir resan billigare betalar du mindre.',
    en: 'The price follows the taximeter. If the ride costs less, you pay less.',
  },
  max_price_explanation_body_two: {
    no: 'Endrer du reisemål eller ber om stopp på veien, kan prisen bli en annen.',
    sv: 'Om du ändrar resmål eller ber om stopp på vägen kan priset bli ett annat.',
    en: 'If you change the destination or ask for stops on the way, the price may change.',
  },
  changeSearch: { no: 'Endre søk', sv: 'Ändra sökning', en: 'Change search' },
  fetching_price_offers_error_header: { no: 'Vi fant ingen taxi', sv: 'Vi hittade ingen taxi', en: 'We found no taxi' },
  fetching_price_offers_error_one: {
    no: 'Det kan være at ingen biler er ledige akkurat nå.',
    sv: 'Det kan bero på att inga bilar är lediga just nu.',
    en: 'Perhaps no cars are free right now.',
  },
  fetching_price_offers_error_two: {
    no: 'Endre søket, eller prøv igjen om litt.',
    sv: 'Ändra sökningen eller försök igen om en stund.',
    en: 'Change your search, or try again in a moment.',
  },
  fetching_price_offers_error_three: {
    no: 'Se også hvor du kan bestille taxi: ',
    sv: 'Se också var du kan beställa taxi: ',
    en: 'See also where you can order a taxi: ',
  },
  fetching_price_offers_error_readable_link: { no: 'taxi der du er', sv: 'taxi där du är', en: 'taxis near you' },
  expired_offer_header: { no: 'Prisene er for gamle', sv: 'Priserna är för gamla', en: 'The prices are too old' },
  expired_offer_text: {
    no: 'Vi henter nye priser til deg.',
    sv: 'Vi hämtar nya priser åt dig.',
    en: 'We’ll fetch new prices for you.',
  },
  login_modal_header: {
    no: 'Logg inn for å bestille taxi',
    sv: 'Logga in för att beställa taxi',
    en: 'Log in to order a taxi',
  },
  login_modal_text: {
    no: 'Da finner du igjen turen og kvitteringen.',
    sv: 'Då hittar du resan och kvittot igen.',
    en: 'Then you’ll find your ride and its receipt again.',
  },

  // Confirmation
  cancelOrderHeader: {
    no: 'Vil du avbryte bestillingen?',
    sv: 'Vill du avbryta beställningen?',
    en: 'Do you want to stop ordering?',
  },
  cancelOrder: { no: 'Da må du begynne på nytt.', sv: 'Då måste du börja om.', en: 'You would have to start again.' },
  cancelOrderButtonPrimary: { no: 'Avbryt', sv: 'Avbryt', en: 'Stop' },
  cancelOrderButtonSecondary: { no: 'Fortsett', sv: 'Fortsätt', en: 'Go on' },
  init_payment_error_header: {
    no: 'Betalingen kom ikke i gang',
    sv: 'Betalningen kom inte igång',
    en: 'The payment didn’t start',
  },
  init_payment_error_body: {
    no: 'Prøv igjen. Du betaler bare én gang.',
    sv: 'Försök igen. Du betalar bara en gång.',
    en: 'Try again. You only pay once.',
  },
  addPhoneNumber: { no: 'Legg til mobilnummer', sv: 'Lägg till mobilnummer', en: 'Add your mobile number' },
  missing_number: {
    no: 'Sjåføren trenger et norsk mobilnummer for å nå deg.',
    sv: 'Föraren behöver ett norskt mobilnummer för att nå dig.',
    en: 'The driver needs a Norwegian mobile number to reach you.',
  },
  not_valid_input: {
    no: 'Skriv åtte sifre som begynner med 4 eller 9.',
    sv: 'Skriv åtta siffror som börjar med 4 eller 9.',
    en: 'Write eight digits that begin with 4 or 9.',
  },
  message_to_car_long: {
    no: 'Skriv en melding til bilen',
    sv: 'Skriv ett meddelande till bilen',
    en: 'Write a message to the car',
  },
  message_to_car_button_accessibility: {
    no: 'Skriv en melding til bilen',
    sv: 'Skriv ett meddelande till bilen',
    en: 'Write a message to the car',
  },
  message_to_car_about_pickup: {
    no: 'Melding om hentingen',
    sv: 'Meddelande om hämtningen',
    en: 'Message about the pickup',
  },
  message_to_car_short: { no: 'Melding til bilen', sv: 'Meddelande till bilen', en: 'Message to the car' },
  message_to_car_NB: {
    no: 'Meldingen gjelder bare der du blir hentet. Andre behov avtaler du med selskapet.',
    sv: 'Meddelandet gäller bara där du hämtas. Andra behov avtalar du med bolaget.',
    en: 'The message is only about where you are picked up. Arrange other needs with the company.',
  },
  write_message: { no: 'Skriv melding', sv: 'Skriv meddelande', en: 'Write a message' },
  confirm_message_to_driver: {
    no: 'Bekreft melding til sjåføren',
    sv: 'Bekräfta meddelande till föraren',
    en: 'Confirm the message to the driver',
  },
  additional_needs: { no: 'Andre behov', sv: 'Andra behov', en: 'Other needs' },
  additional_needs_info: {
    no: 'Trenger du barnesete, stor bil eller hjelp? Kontakt selskapet før du bestiller.',
    sv: 'Behöver du barnstol, stor bil eller hjälp? Kontakta bolaget innan du beställer.',
    en: 'Do you need a child seat, a large car or help? Contact the company before you order.',
  },
  taxi_company: { no: 'Taxiselskap: ', sv: 'Taxibolag: ', en: 'Taxi company: ' },
  phone_number: { no: 'Telefonnummer: ', sv: 'Telefonnummer: ', en: 'Phone number: ' },
  mail: { no: 'E-post: ', sv: 'E-post: ', en: 'E-mail: ' },
  time_of_travel_accessibility: { no: 'Hentetid: ', sv: 'Hämtningstid: ', en: 'Pickup time: ' },
  booking_number: { no: 'Bestillingsnummer', sv: 'Bokningsnummer', en: 'Booking number' },
  amount_is_reserved: {
    no: 'Beløpet reserveres til turen er ferdig.',
    sv: 'Beloppet reserveras tills resan är slut.',
    en: 'The amount is reserved until the ride is over.',
  },
  purchaseDeclaration: {
    no: 'Når du bestiller, godtar du ',
    sv: 'När du beställer godkänner du ',
    en: 'By ordering you accept the ',
  },
  privacyPolicy: { no: 'personvernerklæringen', sv: 'integritetspolicyn', en: 'privacy policy' },
  conditionsOfCarriage: { no: 'vilkårene for taxi', sv: 'villkoren för taxi', en: 'conditions for taxis' },
  conditions_of_no_show: {
    no: '. Møter du ikke opp, kan du måtte betale et gebyr.',
    sv: '. Om du inte kommer kan du få betala en avgift.',
    en: '. If you don’t turn up, you may have to pay a fee.',
  },

  // Payment
  performing_vipps_payment: {
    no: 'Fullfør betalingen i Vipps',
    sv: 'Slutför betalningen i Vipps',
    en: 'Complete the payment in Vipps',
  },
  go_to_vipps_app: { no: 'Gå til Vipps', sv: 'Gå till Vipps', en: 'Go to Vipps' },
  paymentErrorHeader: { no: 'Betalingen feilet', sv: 'Betalningen misslyckades', en: 'The payment failed' },
  paymentCancelledHeader: { no: 'Betalingen ble avbrutt', sv: 'Betalningen avbröts', en: 'The payment was cancelled' },
  paymentErrorBody: {
    no: 'Ingen taxi er bestilt. Lurer du på noe om betalingen, kan du ',
    sv: 'Ingen taxi är beställd. Undrar du något om betalningen kan du ',
    en: 'No taxi is ordered. If you wonder about the payment, you can ',
  },
  vipps_payment_error_cancel_button_text: { no: 'Nytt søk', sv: 'Ny sökning', en: 'New search' },
  could_not_accept_trip_header: {
    no: 'Selskapet kunne ikke ta turen',
    sv: 'Bolaget kunde inte ta resan',
    en: 'The company couldn’t take the ride',
  },
  could_not_accept_trip_body_one: {
    no: 'Du har ikke betalt noe.',
    sv: 'Du har inte betalat något.',
    en: 'You haven’t paid anything.',
  },
  could_not_accept_trip_body_two: { no: 'Du kan ringe ', sv: 'Du kan ringa ', en: 'You can call ' },
  could_not_accept_trip_body_three: {
    no: 'Eller prøv et annet selskap.',
    sv: 'Eller prova ett annat bolag.',
    en: 'Or try another company.',
  },
  could_not_accept_trip_button_text: {
    no: 'Gå til hjemskjermen',
    sv: 'Gå till hemskärmen',
    en: 'Go to the home screen',
  },
  at_with_space: { no: ' på ', sv: ' på ', en: ' at ' },
  offer_timed_out_text: {
    no: 'Prisen var for gammel. Søk på nytt for å få en ny.',
    sv: 'Priset var för gammalt. Sök på nytt för att få ett nytt.',
    en: 'The price was too old. Search again to get a new one.',
  },
  track_booking_in_map: { no: 'Følg bilen i kartet', sv: 'Följ bilen på kartan', en: 'Follow the car on the map' },
  see_summary_of_order: { no: 'Se bestillingen', sv: 'Se beställningen', en: 'See your order' },
  add_to_calendar_button: { no: 'Legg til i kalenderen', sv: 'Lägg till i kalendern', en: 'Add to calendar' },
  go_to_home_screen: { no: 'Gå til hjemskjermen', sv: 'Gå till hemskärmen', en: 'Go to the home screen' },
  success_vipps_payment_body_terms_and_conditions: {
    no: 'Vilkår for taxi',
    sv: 'Villkor för taxi',
    en: 'Conditions for taxis',
  },
  taxi_with: { no: 'Taxi med', sv: 'Taxi med', en: 'Taxi with' },
  taxi_from: { no: 'Taxi fra', sv: 'Taxi från', en: 'Taxi from' },
  travel_details: { no: 'Reisedetaljer', sv: 'Resedetaljer', en: 'Journey details' },

  // On the way
  title_bar: { no: 'Bil', sv: 'Bil', en: 'Car' },
  statusUnassigned: { no: 'finner en bil til deg', sv: 'letar efter en bil till dig', en: 'is finding you a car' },
  statusAssigned: { no: 'har funnet en bil til deg', sv: 'har hittat en bil till dig', en: 'has found you a car' },
  statusOnItsWay: { no: 'er på vei til', sv: 'är på väg till', en: 'is on its way to' },
  statusArrived: { no: 'venter på deg ved', sv: 'väntar på dig vid', en: 'is waiting for you at' },
  status_on_its_way_no_car_id: {
    no: 'Taxien er på vei til',
    sv: 'Taxin är på väg till',
    en: 'The taxi is on its way to',
  },
  status_arrived_no_car_id: {
    no: 'Taxien venter på deg ved',
    sv: 'Taxin väntar på dig vid',
    en: 'The taxi is waiting for you at',
  },
  status_passenger_on_board: { no: 'Du er på vei til', sv: 'Du är på väg till', en: 'You are on your way to' },
  statusFinished: { no: 'Du er fremme', sv: 'Du är framme', en: 'You have arrived' },
  fetchingStatus: { no: 'Ser etter taxien din', sv: 'Letar efter din taxi', en: 'Looking for your taxi' },
  see_travel_details: { no: 'Se reisedetaljer', sv: 'Se resedetaljer', en: 'See journey details' },
  animated_unassigned_taxi_one: {
    no: 'ser etter en ledig bil',
    sv: 'letar efter en ledig bil',
    en: 'is looking for a free car',
  },
  animated_unassigned_taxi_two: {
    no: 'Det kan ta noen minutter',
    sv: 'Det kan ta några minuter',
    en: 'It may take a few minutes',
  },
  animated_unassigned_taxi_three: {
    no: 'Du kan lukke appen så lenge',
    sv: 'Du kan stänga appen så länge',
    en: 'You can close the app meanwhile',
  },
  animated_unassigned_taxi_four: {
    no: 'Vær klar ved hentestedet',
    sv: 'Var redo vid hämtningsplatsen',
    en: 'Be ready at the pickup place',
  },
  animated_unassigned_taxi_five: { no: 'Snart på vei', sv: 'Snart på väg', en: 'Soon on the way' },

  // Afterwards
  you_payed: { no: 'Du betalte', sv: 'Du betalade', en: 'You paid' },
  payment_has_been_transfered: {
    no: 'Betalingen er overført til selskapet.',
    sv: 'Betalningen är överförd till bolaget.',
    en: 'The payment has been transferred to the company.',
  },
  cancelled: { no: 'Avbestilt', sv: 'Avbokad', en: 'Cancelled' },
  reservation_is_cancelled: {
    no: 'Reservasjonen av beløpet er opphevet.',
    sv: 'Reservationen av beloppet är hävd.',
    en: 'The amount is no longer reserved.',
  },
  no_show_tax_: { no: 'Gebyr for ikke å møte opp', sv: 'Avgift för utebliven resenär', en: 'Fee for not turning up' },
  no_show_header_text: { no: 'Du møtte ikke opp', sv: 'Du kom inte', en: 'You didn’t turn up' },
  noshow_box_text: {
    no: 'Taxien ventet på deg og kjørte igjen. Selskapet kan ta et gebyr for det.',
    sv: 'Taxin väntade på dig och körde igen. Bolaget kan ta ut en avgift för det.',
    en: 'The taxi waited for you and left. The company may charge a fee for that.',
  },
  trip_has_been_cancelled: { no: 'Turen er avbestilt.', sv: 'Resan är avbokad.', en: 'The ride has been cancelled.' },
  resend_receipt: { no: 'Send kvittering på nytt', sv: 'Skicka kvitto igen', en: 'Send the receipt again' },
  resend_receipt_description: {
    no: 'Vil du få kvitteringen på e-post en gang til?',
    sv: 'Vill du få kvittot via e-post en gång till?',
    en: 'Do you want to get the receipt by e-mail once more?',
  },
  agree_button: { no: 'Ja', sv: 'Ja', en: 'Yes' },
  disagree_button: { no: 'Nei', sv: 'Nej', en: 'No' },
  cancel_or_edit_departure: { no: 'Avbestill eller endre', sv: 'Avboka eller ändra', en: 'Cancel or change' },
  cancel_trip_modal_header: { no: 'Avbestille', sv: 'Avboka', en: 'Cancelling' },
  cancel_trip_modal_info: {
    no: 'Du kan avbestille gratis til en bil er på vei.',
    sv: 'Du kan avboka gratis tills en bil är på väg.',
    en: 'You can cancel free of charge until a car is on its way.',
  },
  change_pickuptime_header: { no: 'Endre hentetid', sv: 'Ändra hämtningstid', en: 'Changing the pickup time' },
  change_pickuptime_info: {
    no: 'Avbestill turen, og bestill en ny til riktig tid.',
    sv: 'Avboka resan och beställ en ny till rätt tid.',
    en: 'Cancel the ride, and order a new one for the right time.',
  },
  cancellationTripButton: { no: 'Avbestill turen', sv: 'Avboka resan', en: 'Cancel the ride' },
  cancellation_trip_button_accessibility: {
    no: 'Avbestill turen med taxi',
    sv: 'Avboka resan med taxi',
    en: 'Cancel the ride by taxi',
  },
  cancel_trip_dialogbox_header: {
    no: 'Er du sikker på at du vil avbestille?',
    sv: 'Är du säker på att du vill avboka?',
    en: 'Are you sure that you want to cancel?',
  },
  cancellationErrorHeader: {
    no: 'Turen ble ikke avbestilt',
    sv: 'Resan avbokades inte',
    en: 'The ride wasn’t cancelled',
  },
  cancellationErrorBody: {
    no: 'Prøv igjen, eller ring taxiselskapet.',
    sv: 'Försök igen eller ring taxibolaget.',
    en: 'Try again, or call the taxi company.',
  },
  cancellation_unclear_header: {
    no: 'Vi vet ikke om turen ble avbestilt',
    sv: 'Vi vet inte om resan avbokades',
    en: 'We don’t know whether the ride was cancelled',
  },
  cancellation_unclear_body: {
    no: 'Sjekk at du er på nett, og prøv igjen.',
    sv: 'Kontrollera att du är uppkopplad och försök igen.',
    en: 'Check that you are online, and try again.',
  },

  // Rating
  give_feedback_cta: { no: 'Vurder turen', sv: 'Betygsätt resan', en: 'Rate the ride' },
  for_the_trip: { no: 'for turen', sv: 'för resan', en: 'for the ride' },
  rating_headline_one: { no: 'Hvor fornøyd er du med', sv: 'Hur nöjd är du med', en: 'How happy are you with' },
  rating_headline_two: { no: '?', sv: '?', en: '?' },
  rating_tags_header_text: {
    no: 'Hva kunne vært bedre?',
    sv: 'Vad kunde ha varit bättre?',
    en: 'What could have been better?',
  },
  accessibility_star: { no: 'stjerne', sv: 'stjärna', en: 'star' },
  accessibility_stars: { no: 'stjerner', sv: 'stjärnor', en: 'stars' },
  accessibility_chosen: { no: 'valgt', sv: 'vald', en: 'chosen' },
  forgotten_something_header: {
    no: 'Har du glemt noe i bilen?',
    sv: 'Har du glömt något i bilen?',
    en: 'Did you forget something in the car?',
  },
  forgotten_something_text: {
    no: 'Ta kontakt med taxiselskapet, så hjelper de deg.',
    sv: 'Kontakta taxibolaget så hjälper de dig.',
    en: 'Contact the taxi company, and they will help you.',
  },
  input_field_rating_text: { no: 'Fortell hva som skjedde', sv: 'Berätta vad som hände', en: 'Tell us what happened' },
  input_field_rating_text_under: { no: 'Vil du ha svar?', sv: 'Vill du ha svar?', en: 'Do you want an answer?' },
  contact_the_taxi_company: { no: 'Kontakt taxiselskapet', sv: 'Kontakta taxibolaget', en: 'Contact the taxi company' },
  contact_info: { no: 'Kontakt', sv: 'Kontakt', en: 'Contact' },
  send_in_button_text: { no: 'Send inn', sv: 'Skicka in', en: 'Send' },
  send_feedback: { no: 'Send inn tilbakemeldingen', sv: 'Skicka in din feedback', en: 'Send your feedback' },
  thank_you_for_feedback: {
    no: 'Takk for tilbakemeldingen',
    sv: 'Tack för din feedback',
    en: 'Thank you for your feedback',
  },
  dismiss_large: { no: 'Lukk', sv: 'Stäng', en: 'Close' },
  good_trip: {
    no: 'Så bra at turen var fin!',
    sv: 'Vad bra att resan var fin!',
    en: 'Great that you had a good ride!',
  },

  // With a value in them
  price_confirmation_screen: { no: getPrice, sv: getPrice, en: getPrice },
  price_in_kr: { no: getPrice, sv: getPrice, en: getPrice },
  price_offer_list_accessible: {
    no: (kroner: string) => `Makspris ${getPrice(kroner)}`,
    sv: (kroner: string) => `Maxpris ${getPrice(kroner)}`,
    en: (kroner: string) => `Maximum price ${getPrice(kroner)}`,
  },
  you_payed_accessible: {
    no: (kroner: string) => `Du betalte ${getPrice(kroner)}`,
    sv: (kroner: string) => `Du betalade ${getPrice(kroner)}`,
    en: (kroner: string) => `You paid ${getPrice(kroner)}`,
  },
  more_than_four_travellers_header: {
    no: (max: string) => `Er dere flere enn ${max}?`,
    sv: (max: string) => `Är ni fler än ${max}?`,
    en: (max: string) => `Are you more than ${max}?`,
  },
  more_than_four_travellers_text: {
    no: (max: string) => `En vanlig taxi tar inntil ${max} passasjerer. Ring selskapet for å få en større bil.`,
    sv: (max: string) => `En vanlig taxi tar högst ${max} passagerare. Ring bolaget för att få en större bil.`,
    en: (max: string) => `A usual taxi takes up to ${max} passengers. Call the company to get a larger car.`,
  },
  do_you_want_to_rate_too: {
    no: (store: string) => `Vil du vurdere appen også, i ${store}?`,
    sv: (store: string) => `Vill du betygsätta appen också, i ${store}?`,
    en: (store: string) => `Do you want to rate the app, too, in the ${store}?`,
  },
  rating_and_feedback_header: {
    no: (address: string) => (address ? `Hvordan var turen til ${address}?` : 'Hvordan var turen?'),
    sv: (address: string) => (address ? `Hur var resan till ${address}?` : 'Hur var resan?'),
    en: (address: string) => (address ? `How was the ride to ${address}?` : 'How was the ride?'),
  },

  // Addresses that the app opens
  bookingConditionLink: pageInAll('/taxi/vilkar'),
  privacyPolicyLink: pageInAll('/personvern'),
  error_button_short_link: pageInAll('/app'),
  fetching_price_offers_error_link: pageInAll('/taxi'),
  trip_not_found: {
    no: 'Vi fant ikke denne turen',
    sv: 'Vi hittade inte den här resan',
    en: 'We couldn’t find this ride',
  },
  try_again: { no: 'Prøv igjen', sv: 'Försök igen', en: 'Try again' },
  receipt_not_sent: {
    no: 'Vi fikk ikke bekreftet at kvitteringen ble sendt. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att kvittot skickades. Försök igen.',
    en: 'We couldn’t confirm that the receipt was sent. Try again.',
  },
  phone_number_not_saved: {
    no: 'Vi fikk ikke bekreftet at nummeret ble lagret. Prøv igjen.',
    sv: 'Vi fick ingen bekräftelse på att numret sparades. Försök igen.',
    en: 'We couldn’t confirm that the number was saved. Try again.',
  },
});
