import { useMemo, useState } from 'react';

/** The open or closed state of a drawer, modal or popup. The object changes only with the state. */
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
