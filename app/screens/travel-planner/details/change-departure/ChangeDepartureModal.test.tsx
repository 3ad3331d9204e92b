import { screen } from '@testing-library/react-native';
import { countStuckLists } from '../../../../testing/countStuckLists';
import { findItinerary } from '../../../../testing/plannerService';
import { renderWithApp } from '../../../../testing/renderWithApp';
import { isPublicTransportLeg } from '../../../../travel/legs/legPredicates';
import { ChangeDepartureModal } from './ChangeDepartureModal';

test('all departures can be reached where the sheet has to scroll', async () => {
  const { id, legs } = await findItinerary();
  const ride = legs.find(isPublicTransportLeg);
  if (!ride) throw new Error('The journey has no ride');
  await renderWithApp(
    <ChangeDepartureModal
      isVisible
      onClose={jest.fn()}
      originalLeg={ride}
      alternativeDepartures={[{ itineraryId: id, leg: ride }]}
      onAlternativeChosen={jest.fn()}
    />,
  );
  expect(await screen.findAllByRole('radio')).toHaveLength(1);
  expect(countStuckLists()).toBe(0);
});
