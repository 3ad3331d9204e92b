import { type ComponentType, lazy, Suspense, useEffect, useEffectEvent } from 'react';
import { ContentLoader } from '../../design-system/ContentLoader';
import type { PdfPageProps } from './PdfPageProps';

const load = () =>
  import('./PdfPage').then(
    (module): { default: ComponentType<PdfPageProps> } => ({ default: module.PdfPage }),
    () => ({ default: NoPdfPage }),
  );

/** Loads the PDF engine on first use, so that phones on which it fails can still show everything else. */
const PdfPage = lazy(load);

function NoPdfPage({ onError }: PdfPageProps) {
  const report = useEffectEvent(onError);
  useEffect(() => report(), []);
  return null;
}

/** Loads the engine ahead, for documents that will be read without a network. */
export const preloadPdfPage = (): void => void load();

export const LoadedPdfPage = (props: PdfPageProps) => (
  <Suspense fallback={<ContentLoader />}>
    <PdfPage {...props} />
  </Suspense>
);
