import { createTextWithBundle } from '../../core/texts/createTextWithBundle';
import { journeyWords } from '../legs/journeyWords';

export const stationTexts = createTextWithBundle({
  fetching_stations_error: {
    no: 'Vi fikk ikke hentet stasjonene. Sjekk at du har nett.',
    sv: 'Vi kunde inte hämta stationerna. Kontrollera att du har nät.',
    en: 'We couldn’t get the stations. Check that you are online.',
  },
  where_from: { no: 'Hvor fra?', sv: 'Varifrån?', en: 'Where from?' },
  where_to: { no: 'Hvor til?', sv: 'Vart?', en: 'Where to?' },
  no_station_found: {
    no: 'Vi fant ingen stasjon med det navnet. Sjekk hva du har skrevet.',
    sv: 'Vi hittade ingen station med det namnet. Kontrollera vad du har skrivit.',
    en: 'We found no station of that name. Check what you have typed.',
  },
  only_in_norway: {
    no: 'Foreløpig gjelder det bare stasjoner i Norge.',
    sv: 'Än så länge gäller det bara stationer i Norge.',
    en: 'So far, this is for stations in Norway only.',
  },
  no_norwegian_station_found: {
    no: 'Vi fant ingen norsk stasjon med det navnet. Svenske stasjoner kan ikke velges her ennå.',
    sv: 'Vi hittade ingen norsk station med det namnet. Svenska stationer kan inte väljas här än.',
    en: 'We found no Norwegian station of that name. Swedish stations can’t be chosen here yet.',
  },
  search_result_general_message: {
    no: 'Vi fant ingenting akkurat nå. Sjekk at du har nett, og prøv igjen.',
    sv: 'Vi hittade inget just nu. Kontrollera att du har nät och försök igen.',
    en: 'We found nothing just now. Check that you are online and try again.',
  },
  from: journeyWords.from_lower_case,
  to: journeyWords.to_lower_case,
});
