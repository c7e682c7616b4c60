import Info from 'lucide-react-native/icons/info';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes, neutralDarkColor } from '@/base/theme/theme';
import type { PathwayService } from '@/services/requests/carePathways';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

export type TierServiceProps = {
  title?: string;
  tolServicesData?: PathwayService[];
  /** Plain texts, shown while there are no services. */
  servicesData?: string[];
  /** Marks the row as the user's tier. */
  showCurrentBox?: boolean;
  currentTierText?: string;
  showBorder?: boolean;
  /** Shows the link instead of the info icon. */
  showInfoLink?: boolean;
  viewDetailsTitle?: string;
  onViewDetailsClick?: () => void;
  showInfoCircle?: boolean;
  /** Called when the info icon is tapped. */
  onPress?: () => void;
  onTierServiceClick?: (service: PathwayService) => void;
  /** Shows the services in Bangla. */
  Language?: boolean;
};

/** The services of one membership tier. */
export function TierService({
  title = 'Basic',
  tolServicesData = [],
  servicesData = ['Ambulance Service', 'Visit A Doctor'],
  showCurrentBox = false,
  currentTierText = 'My current tier',
  showBorder = true,
  showInfoLink = false,
  viewDetailsTitle = '',
  onViewDetailsClick,
  showInfoCircle = true,
  onPress,
  onTierServiceClick,
  Language = false,
}: TierServiceProps) {
  const { moreInformation } = useWords();
  return (
    <View style={[styles.row, showBorder && styles.divided]}>
      <View style={styles.header}>
        <FontedText text={title.trim()} style={styles.title} />
        {showInfoCircle && !showInfoLink && (
          <Pressable role="button" aria-label={`${moreInformation}: ${title}`} onPress={onPress} style={styles.info}>
            <Info size={20} color={COLORS.blue2} />
          </Pressable>
        )}
        {showInfoLink && !showCurrentBox && (
          <Pressable
            role="link"
            aria-label={`${viewDetailsTitle}: ${title}`}
            onPress={onViewDetailsClick}
            style={({ pressed }) => [styles.details, pressed && styles.pressed]}
          >
            <FontedText text={viewDetailsTitle} color={COLORS.blue2} style={styles.link} />
          </Pressable>
        )}
        {showCurrentBox && (
          <View style={styles.badge}>
            <FontedText text={currentTierText} color={COLORS.white} style={styles.badgeText} />
          </View>
        )}
      </View>
      {tolServicesData.length
        ? tolServicesData.map((service, index) => {
            const text = (Language && service.nameInBd) || service.name;
            if (!service.url) return <Bullet key={`${index}`} text={text} />;
            return (
              <Pressable
                key={`${index}`}
                role="link"
                onPress={() => onTierServiceClick?.(service)}
                style={({ pressed }) => [styles.service, pressed && styles.pressed]}
              >
                <Bullet text={text} isLink />
              </Pressable>
            );
          })
        : servicesData.map((text) => <Bullet key={text} text={text} />)}
    </View>
  );
}

const Bullet = ({ text, isLink = false }: { text: string; isLink?: boolean }) => (
  <View style={styles.bullet}>
    <View style={styles.dot} />
    <FontedText
      text={text}
      color={isLink ? COLORS.blue2 : COLORS.darkestgray}
      style={[styles.text, isLink && styles.link]}
    />
  </View>
);

const { NotoSans, OrvantaCircular } = fontFamily;
const styles = StyleSheet.create({
  row: { paddingTop: 4, paddingBottom: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: neutralDarkColor },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  title: textStyles.largeBold,
  info: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  details: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  pressed: { opacity: 0.5 },
  badge: {
    minHeight: 24,
    justifyContent: 'center',
    marginLeft: 'auto',
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: COLORS.purple,
  },
  badgeText: {
    fontFamily: OrvantaCircular.Bold,
    fontSize: fontSizes.labels,
    lineHeight: 16,
    letterSpacing: -0.12,
  },
  service: { minHeight: 44, justifyContent: 'center' },
  bullet: { flexDirection: 'row', gap: 10, paddingVertical: 4 },
  dot: { width: 5, height: 5, marginTop: 8, borderRadius: 3, backgroundColor: COLORS.darkgray },
  text: { flex: 1, fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 21 },
  link: { fontFamily: NotoSans.Bold, fontSize: 14, lineHeight: 21 },
});
