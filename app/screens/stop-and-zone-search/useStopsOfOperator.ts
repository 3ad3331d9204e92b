import { useState } from 'react';

/**
 * Between which stops a screen sells its tickets. Another operator begins without any, as the fields do; so does the first one
 * when the traveller comes back to it.
 */
export function useStopsOfOperator<Stops>(operatorId: string | undefined) {
  const [chosen, setChosen] = useState<{ operatorId: string | undefined; stops?: Stops | undefined }>({ operatorId });
  const isOther = chosen.operatorId !== operatorId;
  if (isOther) setChosen({ operatorId });
  return [isOther ? undefined : chosen.stops, (stops?: Stops) => setChosen({ operatorId, stops })] as const;
}
