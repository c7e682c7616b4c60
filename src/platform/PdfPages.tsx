import { File, Paths } from 'expo-file-system';
import { useEffect, useEffectEvent, useState } from 'react';
import PdfRendererView from 'react-native-pdf-renderer';
import type { PdfPagesProps } from './pdfFileTypes';

/** The PDF renderer reads local files only. */
async function fileOf(source: PdfPagesProps['source']) {
  const file = new File(Paths.cache, 'shown.pdf');
  if ('url' in source) await File.downloadFileAsync(source.url, file, { idempotent: true });
  else file.write(source.base64, { encoding: 'base64' });
  return file.uri;
}

/** The pages of a document, to scroll and to zoom. */
export function PdfPages({ source, onLoad, onFail }: PdfPagesProps) {
  const [address, setAddress] = useState<string>();
  const tell = useEffectEvent((loaded: boolean) => (loaded ? onLoad?.() : onFail?.()));
  const document = 'url' in source ? source.url : source.base64;

  useEffect(() => {
    let isLeft = false;
    fileOf(source).then(
      (uri) => {
        if (isLeft) return;
        setAddress(uri);
        tell(true);
      },
      () => !isLeft && tell(false),
    );
    return () => {
      isLeft = true;
    };
  }, [document]);

  return address ? <PdfRendererView source={address} onError={() => tell(false)} /> : null;
}
