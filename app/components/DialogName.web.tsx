import { useEffect, useRef } from 'react';
import { View, type ViewInstance } from 'react-native';

/** Names the dialog around it: as told, else after its first heading, else after its first words. */
export function DialogName({ name }: { name: string | undefined }) {
  const marker = useRef<ViewInstance>(null);
  useEffect(() => {
    const dialog = (marker.current as unknown as HTMLElement | null)?.closest('[aria-modal]');
    const heading = dialog?.querySelector('h1, h2, h3, h4, h5, h6, [role=heading]');
    const label = name || heading?.textContent || dialog?.textContent?.slice(0, 80);
    if (label) dialog?.setAttribute('aria-label', label);
  });
  useEffect(() => {
    const dialog = (marker.current as unknown as HTMLElement | null)?.closest('[aria-modal]');
    if (!dialog) return;
    // The toolkit takes the role away while another dialog lies above.
    const observer = new MutationObserver(() => dialog.role || dialog.setAttribute('role', 'dialog'));
    observer.observe(dialog, { attributeFilter: ['role'] });
    return () => observer.disconnect();
  }, []);
  return <View ref={marker} />;
}
