import { useEffect, useEffectEvent, useState } from 'react';
import { ContentLoader } from '../../design-system/ContentLoader';
import type { PdfPageProps } from './PdfPageProps';

/** Browsers can show PDFs by themselves if the file has the right type. */
export function PdfPage({ url, title, onError }: PdfPageProps) {
  const [address, setAddress] = useState<string>();
  const report = useEffectEvent(onError);
  useEffect(() => {
    const request = new AbortController();
    let created: string | undefined;
    fetch(url, { signal: request.signal })
      .then(async (response) => {
        if (!response.ok) throw new Error(String(response.status));
        created = URL.createObjectURL(new Blob([await response.arrayBuffer()], { type: 'application/pdf' }));
        setAddress(created);
      })
      .catch(() => request.signal.aborted || report());
    return () => {
      request.abort();
      if (created) URL.revokeObjectURL(created);
    };
  }, [url]);
  if (!address) return <ContentLoader />;
  return <iframe src={address} title={title} style={{ border: 0, flex: 1 }} />;
}
