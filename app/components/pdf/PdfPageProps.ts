export interface PdfPageProps {
  /** The address of the file on this phone. */
  url: string;
  /** The document's name for screen readers. */
  title: string;
  onError: () => void;
  /** Only called on phones: browsers don't report it. */
  onPageChanged?: () => void;
}
