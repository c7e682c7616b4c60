/*
 * Loads a product by id and lays out its picture, price, texts, benefits and documents.
 * ProductOverview owns the request and picks one of three states: placeholders, NoProduct with a
 * retry, or Overview with the loaded fields. Overview sends the HTML fields through HtmlText,
 * hands the quote link to the caller's showPage and starts the downloads of the papers. Row gives
 * the offers and the papers the same touchable line.
 */
import type { LucideIcon } from 'lucide-react-native';
import Banknote from 'lucide-react-native/icons/banknote';
import Download from 'lucide-react-native/icons/download';
import FileText from 'lucide-react-native/icons/file-text';
import Tag from 'lucide-react-native/icons/tag';
import { Pressable, StyleSheet, View } from 'react-native';
import { pngSource } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { DownloadAndShareUrlPdf } from '@/features/shared/Documents/DownloadAndShare';
import { useNotDownloaded } from '@/features/shared/Documents/useNotDownloaded';
import { Price } from '@/features/shared/Products/Price';
import { getProductDetails, type Product, type ProductDetailData } from '@/services/requests/products';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { goBack, open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { HtmlText } from './HtmlText';
import { ProductDetailsHeader } from './ProductDetailsHeader';

const TITLE = 'Solutions';

type Props = { productId: NonNullable<Product['id']>; showPage: (address: string) => void };

/** The product's premium, benefits and documents. */
export function ProductOverview({ productId, showPage }: Props) {
  const { data, hasFailed, reload } = useQuietLoad('once', async () => (await getProductDetails(productId)).data.data);
  if (data) return <Overview {...data} showPage={showPage} />;
  if (hasFailed) return <NoProduct hasFailed onRetry={reload} />;
  return (
    <View aria-busy>
      <Skeleton style={styles.picture} />
      <View style={styles.texts}>
        <Skeleton style={{ height: 42 }} />
        <Skeleton style={{ height: 240 }} />
      </View>
    </View>
  );
}

/** The loading and error state has its own header, because there is no image to hold the back arrow. */
export const NoProduct = (state: { hasFailed?: boolean; onRetry?: () => void }) => (
  <>
    <HeaderInnerPage title={TITLE} onPressBack={goBack} showCloseButton={false} />
    <ListState {...state} />
  </>
);

/**
 * `allBenefits` must be an array here, as its length is read directly. The fields that are not
 * named stay together in `product`.
 */
function Overview({ showPage, quoteLink, allBenefits, ...product }: ProductDetailData & Pick<Props, 'showPage'>) {
  const notDownloaded = useNotDownloaded();
  // A paper without a link is dropped here, and the section below disappears when none is left.
  // With only a benefitLink, that row becomes index 0 and so has no rule above it. The texts
  // double as keys, so they must differ.
  const papers = [
    { text: 'Brochure', fileName: 'Brochure', url: product.brochureLink },
    { text: 'Benefit Summary', fileName: 'Benefit_Summary', url: product.benefitLink },
  ].filter(({ url }) => url);
  // The `!!` matters: a bare 0 from `&&` would be rendered as a child, and React Native allows no
  // text directly in a View. A missing premium hides the icon only; Price still renders and has to
  // deal with the value. HTML fields without visible text add nothing, not even the gap of 16.
  return (
    <>
      <ProductDetailsHeader title={TITLE} productImage={product.productImage} backHandler={goBack} />
      <View style={styles.texts}>
        <View style={styles.row}>
          {!!product.premium && <Banknote size={24} color={COLORS.blue2} />}
          <View style={styles.words}>
            <Price premium={product.premium} />
          </View>
          {!!quoteLink && (
            <OrvantaButton variant="secondary" size="medium" text="Get A Quote" onPress={() => showPage(quoteLink)} />
          )}
        </View>
        <FontedText role="heading" text={product.title} style={fontStyles.h2} />
        <FontedText text={product.productDescription} style={styles.text} />
        <Row icon={Tag} text="Avail offers with this product" link="View All" onPress={() => open('MyOffer')} />
        <HtmlText html={product.keyBenefits} />
        {!!allBenefits.length && <FontedText role="heading" text="All Benefits" style={fontStyles.h3} />}
        {allBenefits.map(({ image, content }, index) => (
          <View key={`${index}`} style={styles.row}>
            <Picture source={pngSource(image)} contentFit="contain" style={styles.icon} />
            <View style={styles.words}>
              <HtmlText html={content} />
            </View>
          </View>
        ))}
        <HtmlText html={product.prerequisites} />
        {papers.length > 0 && (
          <View>
            <FontedText role="heading" text="Need More Info?" style={fontStyles.h3} />
            {papers.map(({ text, fileName, url }, index) => (
              <View key={text} style={index > 0 && styles.ruled}>
                <Row
                  icon={FileText}
                  text={text}
                  onPress={() => void DownloadAndShareUrlPdf({ url, fileName, onFail: notDownloaded })}
                />
              </View>
            ))}
          </View>
        )}
      </View>
    </>
  );
}

type RowProps = {
  icon: LucideIcon;
  text: string;
  /** The URL of a document to download. */
  link?: string;
  onPress: () => void;
};

/**
 * The text in `link` is only drawn, as bold blue words at the end of the row; what a tap does is
 * decided by onPress alone. Without `link` the row ends in the download icon, so the offers row
 * passes "View All" while the papers pass nothing.
 */
const Row = ({ icon: Icon, text, link, onPress }: RowProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [styles.row, styles.touch, pressed && styles.pressed]}
  >
    <Icon size={24} color={COLORS.blue2} />
    <FontedText text={text} style={[styles.text, styles.words]} />
    {link ? (
      <FontedText text={link} color={COLORS.blue2} style={[styles.text, styles.link]} />
    ) : (
      <Download size={24} color={COLORS.blue2} />
    )}
  </Pressable>
);

const { NotoSans } = fontFamily;
/**
 * The picture placeholder's 270 is the 260 of the picture plus the 10 of the stripe in
 * ProductDetailsHeader, so the texts below start at the same height when the product arrives.
 * Change them together.
 */
const styles = StyleSheet.create({
  picture: { height: 270, borderRadius: 0 },
  texts: { gap: 16, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  touch: { minHeight: 52 },
  pressed: { opacity: 0.5 },
  words: { flex: 1 },
  text: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 21 },
  link: { fontFamily: NotoSans.Bold },
  icon: { width: 36, height: 36 },
  ruled: { borderTopWidth: 1, borderTopColor: COLORS.gray },
});
