import { screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import { setLanguage } from '../../../core/texts/currentLanguage';
import { fakeNetwork } from '../../../testing/fakeNetwork';
import { renderInStack } from '../../../testing/renderInStack';
import { TaxiContextProvider, useTaxiContext } from '../order/TaxiContextProvider';
import { TaxiVippsPaymentSuccessfulScreen } from './TaxiVippsPaymentSuccessfulScreen';

const address = { street: 'Storgata', houseNumber: '5', district: 'Oslo', postalCode: '', latitude: 59, longitude: 10 };
const offer = { id: 'o1', companyDetails: { name: 'Byens Taxi', phoneNumber: '' }, amount: 450, timeOfExpiration: '' };

function OrderWithMessage() {
  const { messageToCar = 'ingenting', setMessageToCar } = useTaxiContext();
  const [isPaid, setIsPaid] = useState(false);
  useEffect(() => {
    setMessageToCar('Ring på');
    setIsPaid(true);
  }, [setMessageToCar]);
  return (
    <>
      <Text>{`Til neste bil: ${messageToCar}`}</Text>
      {isPaid ? <TaxiVippsPaymentSuccessfulScreen /> : null}
    </>
  );
}
const Order = () => (
  <TaxiContextProvider>
    <OrderWithMessage />
  </TaxiContextProvider>
);

test('clears the message to the car once the taxi is ordered', async () => {
  setLanguage('no');
  fakeNetwork();
  await renderInStack({ Order }, { offer, route: { from: address, to: address } });
  screen.getByText('Taxien er bestilt');
  screen.getByText('Til neste bil: ingenting');
});
