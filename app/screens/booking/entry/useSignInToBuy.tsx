import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useUserId } from '../../../core/session/userIdAtom';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';

/**
 * The sign-in in the middle of a purchase. Whoever has signed in gets prices of their own, so it outlives the footer that has
 * asked for it, and the purchase goes on by itself only at the price that the traveller has seen.
 */
export function useSignInToBuy() {
  const login = useDisclosure();
  const isFocused = useIsFocused();
  const userId = useUserId();
  const [seenPrice, setSeenPrice] = useState<string>();
  const [step, setStep] = useState<'idle' | 'signed-in' | 'price-changed'>('idle');
  // Whoever leaves meanwhile doesn't want it any more.
  useFocusEffect(useCallback(() => () => setStep('idle'), []));
  return {
    ask(price: string | undefined) {
      setSeenPrice(price);
      setStep('idle');
      login.onOpen();
    },
    isPurchaseWaiting: step === 'signed-in' && userId !== null && isFocused,
    /** Gives whether the purchase may go on at the traveller's own price. */
    compare(price: string | undefined): boolean {
      setStep(price === seenPrice ? 'idle' : 'price-changed');
      return price === seenPrice;
    },
    hasPriceChanged: step === 'price-changed',
    dialog: (
      <BottomLoginModal
        isVisible={login.isOpen}
        onClose={login.onClose}
        onValueConfirmed={() => {
          login.onClose();
          setStep('signed-in');
        }}
      />
    ),
  };
}

export type SignInToBuy = ReturnType<typeof useSignInToBuy>;
