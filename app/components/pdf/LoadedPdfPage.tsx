import { type ComponentType, lazy, Suspense, useEffect, useEffectEvent } from 'react';
import { ContentLoader } from '../../design-system/ContentLoader';
import type { PdfPageProps } from './PdfPageProps';

const load = () =>
  import('./PdfPage').then(
    (module): { default: ComponentType<PdfPageProps> } => ({ default: module.PdfPage }),
    () => ({ default: NoPdfPage }),
  );

/** Its engine loads when it is needed: a phone where it can't must still show all the rest. */
const PdfPage = lazy(load);

function NoPdfPage({ onError }: PdfPageProps) {
  const report = useEffectEvent(onError);
  useEffect(() => report(), []);
  return null;
}

/** For documents that will be read without a network. */
export const preloadPdfPage = (): void => void load();

/** Shows a document from its address. */
export const LoadedPdfPage = (props: PdfPageProps) => (
  <Suspense fallback={<ContentLoader />}>
    <PdfPage {...props} />
  </Suspense>
);
