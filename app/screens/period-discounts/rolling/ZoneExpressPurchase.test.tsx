import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeNetwork, jsonResponse } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { settle } from '../../../testing/settle';
import { ReisZoneExpressPuchase, SkyssDiscountZoneExpressPuchase } from './ZoneExpressPurchase';

const ticket = (operatorId: string, passengers: string[], from = 'Sone 1', to = from) => ({
  ...{ id: `${operatorId} ${passengers} ${to}`, operatorId, passengers, validFrom: new Date().toISOString() },
  ...{ from: { description: from }, to: { description: to } },
  localOperatorPlaceData: { from: { zoneNsrCode: from, categories: [] }, to: { zoneNsrCode: to, categories: [] } },
});

const homes = { REIS: ReisZoneExpressPuchase, SKYSS: SkyssDiscountZoneExpressPuchase };

test.each([
  [
    'REIS',
    'a child’s and a senior’s ticket',
    'Sone 1–Sone 2',
    [ticket('VOVAV', ['CHILD', 'ADULT']), ticket('VOVAV', ['SENIOR_CITIZEN'], 'Sone 1', 'Sone 2')],
  ],
  ['REIS', 'tickets of both operators', 'Sone 1', [ticket('SKYSS', ['ADULT']), ticket('VOVAV', ['ADULT', 'CHILD'])]],
  ['REIS', 'a ticket of Skyss', undefined, [ticket('SKYSS', ['ADULT'])]],
  ['SKYSS', 'a senior’s ticket', undefined, [ticket('SKYSS', ['SENIOR_CITIZEN'])]],
  ['SKYSS', 'an adult’s ticket', 'Sone A', [ticket('SKYSS', ['ADULT'], 'Sone A')]],
] as const)('with discount %s and %s, offers a ticket for %s', async (rollingDiscountType, _name, zones, tickets) => {
  await AsyncStorage.setItem('express-purchase-zone-tickets', JSON.stringify(tickets));
  const network = fakeNetwork(() => jsonResponse({ products: [] }));
  await renderInStack({ Home: homes[rollingDiscountType] });
  await act(settle);
  const button = screen.queryByRole('button');
  expect(button?.props.accessibilityLabel).toBe(zones && `Kjøp billett for ${zones}`);
  if (!button) return;
  await fireEvent.press(button);
  await act(settle);
  expect(network.requests).toMatchObject([
    {
      body: {
        passengers: expect.arrayContaining([
          { type: expect.any(String), extras: [], discount: 'NONE', customerNumber: '' },
        ]),
      },
    },
  ]);
});
