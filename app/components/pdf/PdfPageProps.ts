import type { RequestHeaders } from '../../core/http/requestHeaders';

export interface PdfPageProps {
  url: string;
  headers: RequestHeaders;
  /** For those who can't see it. */
  title: string;
  onError: () => void;
  /** Only on phones: a browser doesn't tell. */
  onPageChanged?: () => void;
}
