/*
 * Checks what is announced to a screen reader when a screen changes. Each test first draws the
 * form without an error and expects silence, then presses 'Lagre' and expects exactly one queued
 * announcement of 'Feil'.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Text } from '../../design-system/Text';
import { renderWithApp } from '../../testing/renderWithApp';
import { TextInputField } from '../fields/TextInputField';
import { EmptyScreen } from '../layout/EmptyScreen';

/** A form that shows an error when pressed. */
function Form({ draw }: { draw: (error: string | undefined) => ReactNode }) {
  // Undefined until the press, so the first drawing is the one that must stay silent.
  const [error, setError] = useState<string>();
  return (
    <>
      <Text onPress={() => setError('Feil')}>Lagre</Text>
      {draw(error)}
    </>
  );
}

test.each<[string, (error: string | undefined) => ReactNode]>([
  ['of a field', (error) => <TextInputField label="Navn" value="" onChange={() => {}} errorMessage={error} />],
  ['that comes by itself', (error) => error && <Text accessibilityLiveRegion="polite">{error}</Text>],
])('an iPhone reads out an error %s', async (_, draw) => {
  // Spying again on a method that is still spied on gives back the same mock, so calls from an
  // earlier test are cleared first.
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear().mockImplementation();
  await renderWithApp(<Form draw={draw} />);
  expect(say).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Lagre'));
  expect(say.mock.calls).toEqual([['Feil', { queue: true }]]);
});

test('an iPhone doesn’t read out a screen’s title twice, only its changes', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear().mockImplementation();
  // The default applies while the error is undefined, so the heading goes from 'Ingen billetter'
  // to 'Feil'. Only the second text may be announced.
  await renderWithApp(<Form draw={(error = 'Ingen billetter') => <EmptyScreen isScreenTitle heading={error} />} />);
  expect(say).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByText('Lagre'));
  expect(say.mock.calls).toEqual([['Feil', { queue: true }]]);
});
