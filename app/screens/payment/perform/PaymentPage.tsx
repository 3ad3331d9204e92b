import { useEffect, useEffectEvent, useState } from 'react';
import { WebPage } from '../../../components/layout/WebPage';
import type { WebPageProps } from '../../../components/layout/WebPageProps';
import { handleMessageReceived } from './handleMessageReceived';
import { isWebAddress } from './isWebAddress';

interface PaymentPageProps extends Pick<WebPageProps, 'url' | 'title' | 'isAtEdge' | 'loadingView'> {
  onSuccess: () => void;
  onFailure: () => void;
  /** What the page says. */
  onCancel: () => void;
}

/** A payment provider's web page, which tells how it ended and may lead on to others. */
export function PaymentPage({ url, onSuccess, onFailure, onCancel, ...page }: PaymentPageProps) {
  const [shown, setShown] = useState({ given: url, address: url });
  // A new address from the owner takes the place of one that the page has led to.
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
