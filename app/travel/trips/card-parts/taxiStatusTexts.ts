import { createTextWithBundle } from '../../../core/texts/createTextWithBundle';

export const taxiStatusTexts = createTextWithBundle({
  taxi_ordered: { no: 'Taxi bestilt', sv: 'Taxi bokad', en: 'Taxi ordered' },
  taxi_on_its_way: { no: 'Taxien er på vei', sv: 'Taxin är på väg', en: 'Your taxi is on its way' },
  taxi_arrived: { no: 'Taxien har kommet', sv: 'Taxin är framme', en: 'Your taxi has arrived' },
  taxi_passenger_on_board: { no: 'Du er på vei', sv: 'Du är på väg', en: 'You are on your way' },
  taxi_complete: { no: 'Turen er ferdig', sv: 'Resan är slut', en: 'The ride is over' },
  taxi_canceled: { no: 'Taxien er avbestilt', sv: 'Taxin är avbokad', en: 'The taxi is cancelled' },
  unknown_status: { no: 'Ukjent status', sv: 'Okänd status', en: 'Unknown status' },
});
