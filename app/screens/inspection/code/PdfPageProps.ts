import type { RequestHeaders } from '../../../core/http/requestHeaders';

export interface PdfPageProps {
  url: string;
  headers: RequestHeaders;
  onError: () => void;
}
