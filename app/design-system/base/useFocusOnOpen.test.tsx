import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { useNavigation } from '../../core/navigation/useNavigation';
import { followFocus } from '../../testing/followFocus';
import { renderInStack } from '../../testing/renderInStack';
import { Button } from '../Button';
import { Text } from '../Text';

const HALF_A_SCREEN_LATER = 700;

function Journeys() {
  const navigation = useNavigation();
  const [isFourthLeft, setIsFourthLeft] = useState(true);
  const open = () => navigation.navigate('Journey' as never);
  const takeLast = () => {
    open();
    setIsFourthLeft(false);
  };
  return (
    <>
      <Text isScreenTitle>Velg avgang</Text>
      {isFourthLeft ? <Button onPress={takeLast}>Den fjerde</Button> : null}
      <Button onPress={open}>Den femte</Button>
    </>
  );
}

const Journey = () => (
  <>
    <Text isScreenTitle>Reisedetaljer</Text>
    <Button onPress={() => {}}>Del</Button>
  </>
);

test('after going back, focuses the button that opened the next screen, else the title', async () => {
  jest.useFakeTimers();
  const places = followFocus();
  const { navigation } = await renderInStack({ Journeys, Journey });
  const settle = () => act(async () => jest.advanceTimersByTime(HALF_A_SCREEN_LATER));
  const press = async (name: string) => {
    await fireEvent.press(screen.getByRole('button', { name }));
    await settle();
  };
  const goBack = async () => {
    await act(async () => navigation.goBack());
    await settle();
  };
  await settle();
  await press('Den femte');
  await press('Del');
  await goBack();
  expect(places).toEqual(['Velg avgang', 'Reisedetaljer', 'Den femte']);

  await press('Den fjerde');
  await goBack();
  expect(places.slice(3)).toEqual(['Reisedetaljer', 'Velg avgang']);
});
