import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Button } from '../../design-system/Button';
import { renderWithApp } from '../../testing/renderWithApp';
import { ButtonPair } from './ButtonPair';

test('makes both buttons as wide as the wider one and keeps that width afterwards', async () => {
  await renderWithApp(
    <ButtonPair testID="pair">
      <Button>Nei</Button>
      {null}
      <Button>Ja, avbestill</Button>
    </ButtonPair>,
  );
  const slots = () => screen.getByTestId('pair').children as ReturnType<typeof screen.getByTestId>[];
  const getWidths = () => slots().map(({ props }) => StyleSheet.flatten(props.style).flexBasis);
  const layOut = async (...widths: number[]) => {
    for (const [index, width] of widths.entries()) {
      await fireEvent(slots()[index] as never, 'layout', { nativeEvent: { layout: { width } } });
    }
  };
  await layOut(0, 140);
  expect(getWidths()).toEqual([undefined, undefined]);
  await layOut(80, 140);
  expect(getWidths()).toEqual([141, 141]);
  await layOut(170, 170);
  expect(getWidths()).toEqual([141, 141]);
});
