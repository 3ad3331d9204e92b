export interface PdfPageProps {
  /** The address of the file on this phone. */
  url: string;
  /** For those who can't see it. */
  title: string;
  onError: () => void;
  /** Only on phones: a browser doesn't tell. */
  onPageChanged?: () => void;
}
