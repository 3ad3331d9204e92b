import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { renderWithApp } from '../../../testing/renderWithApp';
import { SimilarTripQuestion } from './SimilarTripQuestion';

function Purchase({ onContinue }: { onContinue: () => void }) {
  const [isOpen, setIsOpen] = useState(true);
  const close = () => setIsOpen(false);
  const warning = { isOpen, reason: 'paid' as const, close, dismiss: close, check: async () => false };
  return <SimilarTripQuestion warning={warning} onContinuePurchase={onContinue} onClose={() => {}} />;
}

test('continues the purchase only after the question has closed', async () => {
  const shownAtStart: boolean[] = [];
  await renderWithApp(
    <NavigationContainer>
      <Purchase onContinue={() => shownAtStart.push(screen.queryByText('OBS!') !== null)} />
    </NavigationContainer>,
  );
  await fireEvent.press(await screen.findByText('Fortsett kjøpet'));
  await waitFor(() => expect(shownAtStart).toEqual([false]));
});
