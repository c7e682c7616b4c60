import type { PdfPagesProps } from './pdfFileTypes';
import { WebView } from './WebView';

/** A browser shows documents by itself. */
export const PdfPages = ({ source, onLoad, onFail }: PdfPagesProps) => (
  <WebView
    address={'url' in source ? source.url : `data:application/pdf;base64,${source.base64}`}
    mayLoad={() => false}
    onLoad={onLoad}
    onFail={onFail}
  />
);
