import { useState } from 'react';

/** The stops for which a screen sells tickets. Reset whenever the operator changes, like the search fields. */
export function useStopsOfOperator<Stops>(operatorId: string | undefined) {
  const [chosen, setChosen] = useState<{ operatorId: string | undefined; stops?: Stops | undefined }>({ operatorId });
  const isOther = chosen.operatorId !== operatorId;
  if (isOther) setChosen({ operatorId });
  return [isOther ? undefined : chosen.stops, (stops?: Stops) => setChosen({ operatorId, stops })] as const;
}
