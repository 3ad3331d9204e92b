import { answerPlanner, findItinerary } from '../../testing/plannerService';
import { type ItineraryOffer, ItineraryOffersResponseDecoder } from './ItineraryOffer';

test('reads null in an offer as a missing value', async () => {
  const { id } = await findItinerary();
  const body = { itineraryIds: [id], passengers: [{ age: 30, categories: [] }] };
  const request = { url: 'http://localhost/booking/api/offer', method: 'POST', headers: {}, body };
  const sent = JSON.stringify(await (await answerPlanner(request)).json());
  const json = JSON.parse(
    sent
      .replaceAll('"legMetadata":{', '"legMetadata":{"infoMessages":null,')
      .replaceAll('"discountInfos":', '"authorities":null,"discountInfos":'),
  );
  const result = ItineraryOffersResponseDecoder.decode(json);
  const segments = result.isOk ? result.value.itineraryOffers.flatMap(({ segmentOffers }) => segmentOffers) : [];
  const legs = segments.flatMap(({ groups }) => groups).flatMap(({ legsInGroup }) => legsInGroup);
  expect(legs.length).toBeGreaterThan(0);
  expect(legs.map(({ legMetadata }) => legMetadata.infoMessages)).toEqual(legs.map(() => undefined));
  // A chosen ticket is sent back as it came.
  expect(segments.map(({ priceConfigurations }) => priceConfigurations)).toEqual(
    json.itineraryOffers.flatMap(({ segmentOffers }: ItineraryOffer) =>
      segmentOffers.map(({ priceConfigurations }) => priceConfigurations),
    ),
  );
});
