import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { images } from '@/features/shared/Images/images';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

/** Confirms that the message was sent. */
export default function WriteToUsSuccess(): React.JSX.Element {
  const { bottom } = useInsets();
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Picture source={images.appBg} contentFit="cover" style={StyleSheet.absoluteFill} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}>
        <Picture source={require('./pictures/call.svg')} contentFit="contain" style={styles.picture} />
        <View style={styles.texts}>
          <FontedText
            role="heading"
            text="Thank you for your message!"
            color={COLORS.white}
            style={[fontStyles.h1, styles.centred]}
          />
          <FontedText
            text="Our Orvanta’s customer representative will call you in 2 business days. We look forward to speaking with you soon!"
            color={COLORS.white}
            style={[fontStyles.body, styles.centred]}
          />
        </View>
        <View style={styles.buttons}>
          <OrvantaButton
            variant="secondary-reverse"
            text="Back To Help & Support"
            isFullWidth
            onPress={() => open('Support')}
          />
          <OrvantaButton variant="primary-reverse" text="Back To Home" isFullWidth onPress={() => open('Home')} />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.blue2 },
  content: { flexGrow: 1, padding: 24, justifyContent: 'space-between' },
  picture: { height: 325 },
  texts: { gap: 16, marginBottom: 32 },
  centred: { textAlign: 'center' },
  buttons: { gap: 10 },
});
