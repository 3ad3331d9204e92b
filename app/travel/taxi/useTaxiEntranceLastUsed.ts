import { useAtom } from 'jotai';
import { LogSource } from '../../core/logging/LogSource';
import { remoteLogger } from '../../core/logging/remoteLogger';
import { createAtom } from '../../core/state/createAtom';
import { GlobalStateKeys } from '../../core/state/GlobalStateKeys';

export type TaxiEntrance = 'OTHER' | 'TICKET' | 'SHORTCUT' | 'PILL' | 'TRAVEL-SUGGESTION' | 'SEARCH-AND-BUY';

const taxiEntranceLastUsedAtom = createAtom<TaxiEntrance>({
  key: GlobalStateKeys.TaxiEntranceLastUsed,
  owner: 'traveller',
  default: 'OTHER',
});

/** The screen from which the traveller last opened the taxi pages. Changes are logged. */
export function useTaxiEntranceLastUsed() {
  const [taxiEntrance, setEntrance] = useAtom(taxiEntranceLastUsedAtom);
  const setTaxiEntrance = (entrance: TaxiEntrance) => {
    if (entrance === taxiEntrance) return;
    setEntrance(entrance);
    if (entrance !== 'OTHER') remoteLogger.info(LogSource.TAXI, 'Taxi opened from entrance', { entrance });
  };
  return { taxiEntrance, setTaxiEntrance };
}
