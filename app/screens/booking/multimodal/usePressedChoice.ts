import { useState } from 'react';

/** A choice stands out as soon as it is pressed. When the change of the last press has ended, the order tells what is chosen. */
export function usePressedChoice<Choice>() {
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
