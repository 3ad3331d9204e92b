import { useEffect, useEffectEvent, useState } from 'react';
import { WebPage } from '../../../components/layout/WebPage';
import type { WebPageProps } from '../../../components/layout/WebPageProps';
import { handleMessageReceived } from './handleMessageReceived';
import { isWebAddress } from './isWebAddress';

interface PaymentPageProps extends Pick<WebPageProps, 'url' | 'title' | 'isAtEdge' | 'loadingView'> {
  onSuccess: () => void;
  onFailure: () => void;
  /** The page reports a cancellation. */
  onCancel: () => void;
}

/** A payment provider's web page. It reports how the payment ended, and can redirect to other pages. */
export function PaymentPage({ url, onSuccess, onFailure, onCancel, ...page }: PaymentPageProps) {
  const [shown, setShown] = useState({ given: url, address: url });
  // A new `url` replaces the address that the page has redirected to.
  if (url !== shown.given) setShown({ given: url, address: url });
  const isLoadable = isWebAddress(shown.address);

  const tellFailure = useEffectEvent(onFailure);
  useEffect(() => {
    if (!isLoadable) tellFailure();
  }, [isLoadable]);

  if (!isLoadable) return null;
  const followRedirect = (address: string) => setShown({ given: url, address });
  return (
    <WebPage
      {...page}
      url={shown.address}
      onMessage={(message) => handleMessageReceived(message, onSuccess, onFailure, onCancel, followRedirect)}
    />
  );
}
