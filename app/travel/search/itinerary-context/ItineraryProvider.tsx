import { createContext, type Dispatch, type ReactNode, useContext, useReducer } from 'react';
import { type ItineraryEvent, type ItineraryState, itineraryReducer } from './itineraryReducer';

type ItineraryContextValue = [state: ItineraryState, dispatch: Dispatch<ItineraryEvent>];

const ItineraryContext = createContext<ItineraryContextValue | undefined>(undefined);

/** Holds the app's one search result, which outlives the screen that asked for it. */
export const ItineraryProvider = ({ children }: { children: ReactNode }) => (
  <ItineraryContext value={useReducer(itineraryReducer, { type: 'not-asked' })}>{children}</ItineraryContext>
);

export function useItineraryContext(): ItineraryContextValue {
  const context = useContext(ItineraryContext);
  if (!context) throw new Error('ItineraryProvider is missing');
  return context;
}
