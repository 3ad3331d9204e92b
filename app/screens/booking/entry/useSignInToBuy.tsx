import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useDisclosure } from '../../../components/dialogs/useDisclosure';
import { useUserId } from '../../../core/session/userIdAtom';
import { BottomLoginModal } from '../../user-account/login/BottomLoginModal';

/**
 * The sign-in in the middle of a purchase. It can change the price, which replaces the footer, so this state outlives
 * the footer. The purchase only continues by itself if the price is still the one that the traveller saw.
 */
export function useSignInToBuy() {
  const login = useDisclosure();
  const isFocused = useIsFocused();
  const userId = useUserId();
  const [seenPrice, setSeenPrice] = useState<string>();
  const [step, setStep] = useState<'idle' | 'signed-in' | 'price-changed'>('idle');
  // A traveller who leaves doesn't want to continue.
  useFocusEffect(useCallback(() => () => setStep('idle'), []));
  return {
    ask(price: string | undefined) {
      setSeenPrice(price);
      setStep('idle');
      login.onOpen();
    },
    isPurchaseWaiting: step === 'signed-in' && userId !== null && isFocused,
    /** Returns whether the price is still the one that the traveller saw. */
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
