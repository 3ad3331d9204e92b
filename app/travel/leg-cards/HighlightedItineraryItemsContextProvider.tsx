import { createContext, type ReactNode, useContext, useState } from 'react';
import type { ColorValue } from 'react-native';
import { doNothingAndReturnUndefined } from '../../core/storage/doNothingAndReturnUndefined';

export interface HighlightedItems {
  changeDeparture: { type: 'hightlighted'; color: ColorValue } | { type: 'not-highlighted' };
}

const nothingHighlighted: HighlightedItems = { changeDeparture: { type: 'not-highlighted' } };

const ItemsContext = createContext(nothingHighlighted);
const SetterContext = createContext<(items: HighlightedItems) => void>(doNothingAndReturnUndefined);

/** Lets one card of a journey highlight a control in another card. */
export function HighlightedItineraryItemsContextProvider({ children }: { children?: ReactNode }) {
  const [items, setItems] = useState(nothingHighlighted);
  return (
    <SetterContext value={setItems}>
      <ItemsContext value={items}>{children}</ItemsContext>
    </SetterContext>
  );
}

export const useHighlightedItems = (): HighlightedItems => useContext(ItemsContext);
export const useSetHighlighted = () => useContext(SetterContext);
