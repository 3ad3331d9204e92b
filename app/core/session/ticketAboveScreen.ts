import { createContext, use, useEffect } from 'react';

/** Tells the screen below whether a ticket is being shown to an inspector. */
export const TicketAboveScreen = createContext<(isShown: boolean) => void>(() => {});

/** Keeps the ticket in sight if the login ends: the question to sign in waits until this component is gone. */
export function useHoldSignInQuestion(): void {
  const tell = use(TicketAboveScreen);
  useEffect(() => {
    tell(true);
    return () => tell(false);
  }, [tell]);
}
