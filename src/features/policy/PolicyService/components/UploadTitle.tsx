import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import type { PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { type Kind, kinds } from '../attachments';
import { DocumentPreview } from './DocumentPreview';

type Props = {
  title: string;
  kind?: Kind;
  /** A sample image; its link follows the title. */
  sample?: { text: string; picture: PictureProps['source'] };
};

/** What is to be uploaded, and in which form. */
export function UploadTitle({ title, kind = 'documents', sample }: Props) {
  const [isShown, setIsShown] = useState(false);
  return (
    <View style={styles.box}>
      <Paragraph style={fontStyles.h3}>
        <FontedText role="heading" text={title} style={fontStyles.h3} />
        {sample && (
          <FontedText
            text={sample.text}
            color={COLORS.blue2}
            onTextPress={() => setIsShown(true)}
            style={fontStyles.h3}
          />
        )}
      </Paragraph>
      <FontedText text={kinds[kind].hint} color={COLORS.darkgray2} style={styles.hint} />
      {isShown && <DocumentPreview picture={sample?.picture} onClose={() => setIsShown(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 4 },
  hint: textStyles.regular,
});
