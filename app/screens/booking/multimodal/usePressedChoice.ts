import { useState } from 'react';

/** A choice stands out as soon as it is pressed. When its change has ended, the order tells what is chosen. */
export function usePressedChoice<Choice>() {
  const [pressed, setPressed] = useState<Choice>();
  const press = async (choice: Choice, change: Promise<unknown> | undefined): Promise<void> => {
    if (!change) return;
    setPressed(choice);
    await change;
    setPressed((current) => (current === choice ? undefined : current));
  };
  return { pressed, press };
}
