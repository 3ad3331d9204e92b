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

/** Where in the app the traveller last set out for a taxi; a change is logged. */
export function useTaxiEntranceLastUsed() {
  const [taxiEntrance, setEntrance] = useAtom(taxiEntranceLastUsedAtom);
  const setTaxiEntrance = (entrance: TaxiEntrance) => {
    if (entrance === taxiEntrance) return;
    setEntrance(entrance);
    if (entrance !== 'OTHER') remoteLogger.info(LogSource.TAXI, 'Taxi opened from entrance', { entrance });
  };
  return { taxiEntrance, setTaxiEntrance };
}
