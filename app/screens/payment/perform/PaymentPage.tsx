import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { WebPage } from '../../../components/layout/WebPage';
import { handleMessageReceived } from './handleMessageReceived';
import { isWebAddress } from './isWebAddress';

interface PaymentPageProps {
  url: string;
  /** What screen readers call the page in a browser. */
  title: string;
  loadingView?: ReactNode;
  onSuccess: () => void;
  onFailure: () => void;
  /** What the page says. */
  onCancel: () => void;
}

/** A payment provider's web page, which tells how it ended and may lead on to others. */
export function PaymentPage({ url, title, loadingView, onSuccess, onFailure, onCancel }: PaymentPageProps) {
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
      url={shown.address}
      title={title}
      onMessage={(message) => handleMessageReceived(message, onSuccess, onFailure, onCancel, followRedirect)}
      loadingView={loadingView}
    />
  );
}
