import { useMemo, useState } from 'react';

/** Whether a drawer, modal or popup is open. The returned object only changes with that state. */
export function useDisclosure(isInitiallyOpen = false) {
  const [isOpen, setIsOpen] = useState(isInitiallyOpen);
  return useMemo(
    () => ({
      isOpen,
      isClosed: !isOpen,
      onOpen: () => setIsOpen(true),
      onClose: () => setIsOpen(false),
      onToggle: () => setIsOpen((wasOpen) => !wasOpen),
    }),
    [isOpen],
  );
}
