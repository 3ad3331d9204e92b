import { useState } from 'react';

/** Highlights a choice as soon as it is pressed. After the change for the last press, the order decides again. */
export function useOptimisticChoice<Choice>() {
  const [last, setLast] = useState<{ choice: Choice }>();
  const press = async (choice: Choice, change: Promise<unknown> | undefined): Promise<void> => {
    if (!change) return;
    const own = { choice };
    setLast(own);
    await change;
    setLast((current) => (current === own ? undefined : current));
  };
  return { pressed: last?.choice, press };
}
