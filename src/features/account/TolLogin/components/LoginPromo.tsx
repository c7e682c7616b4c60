import { logs } from '@/base/log';
import { PromoBannerView } from '@/features/shared/Promotion/PromoBannerView';
import { openAddress } from '@/platform/app';
import { openByName } from '@/state/navigation';
import type { useLoginNews } from '../useLoginNews';

export function LoginPromo({ news }: { news: ReturnType<typeof useLoginNews> }) {
  const { header, content, image, buttonTitle, isExternalContent, contentPath = '' } = news.promo ?? {};

  function follow() {
    if (!isExternalContent) return openByName(contentPath);
    openAddress(contentPath).catch(logs('The promotion did not open.'));
  }

  return (
    <PromoBannerView
      isVisible={news.isPromoOpen}
      title={header}
      subtitle={content}
      image={image && `data:image/png;base64,${image}`}
      buttonTitle={buttonTitle || 'Explore More'}
      bannerHandleButtonPress={follow}
      onPressClose={news.dismissPromo}
      onPressBackdrop={news.dismissPromo}
    />
  );
}
