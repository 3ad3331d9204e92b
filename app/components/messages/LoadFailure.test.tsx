import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithApp } from '../../testing/renderWithApp';
import { LoadFailure } from './LoadFailure';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Mounts the failure again after each answer. */
function FailingList({ ask }: { ask: () => void }) {
  const [attempt, setAttempt] = useState(0);
  const retry = () => {
    ask();
    setAttempt(attempt + 1);
  };
  return <LoadFailure key={attempt} message="Ingen kontakt" onRetry={retry} />;
}

test('shows a retry as busy for a moment, even if it fails at once', async () => {
  const ask = jest.fn();
  await renderWithApp(<FailingList ask={ask} />);
  const retry = () => screen.getByRole('button', { name: /Prøv igjen/ });
  await fireEvent.press(retry());
  expect(retry()).toBeBusy();
  await act(() => jest.advanceTimersByTime(1000));
  expect(retry()).not.toBeBusy();
  await fireEvent.press(retry());
  expect(ask).toHaveBeenCalledTimes(2);
});
