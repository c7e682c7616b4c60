/*
 * Renders the premium as one line of text and renders nothing when it is missing or zero, so
 * callers can pass it on without a check.
 */
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import type { Product } from '@/services/requests/products';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';

/** The monthly premium in taka. */
export const Price = ({ premium }: Partial<Pick<Product, 'premium'>>) =>
  premium ? (
    <Paragraph style={text}>
      <FontedText text="Starting From " style={text} />
      <FontedText text={`৳${premium}`} color={COLORS.berry} style={[text, { fontFamily: fontFamily.NotoSans.Bold }]} />
      <FontedText text="/Month" style={text} />
    </Paragraph>
  ) : null;

/**
 * Set on the paragraph and on each piece; the amount then replaces only the font family with the
 * bold one.
 */
const text = { fontFamily: fontFamily.NotoSans.Regular, fontSize: 14, lineHeight: 22 };
