/** A document as bare base64, or its URL. */
export type PdfSource = { base64: string } | { url: string };

export type PdfPagesProps = { source: PdfSource; onLoad?: () => void; onFail?: () => void };
