import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { CONSTANTS } from './constants';
import { type ConsultationOption, getConsultationOptions } from './getConsultationOptions';

type Props = {
  /** The effective tier. The options are enabled only for "Premium". */
  membershipType?: string;
  onPressIcon?: (option: ConsultationOption) => void;
};

/** The free consultation options, or a preview of what an upgrade includes. */
export function DoctorConsultation({ membershipType = CONSTANTS.BASIC, onPressIcon }: Props) {
  const { translate } = useLocalization();
  const isPremium = membershipType === CONSTANTS.PREMIUM;
  return (
    <View style={styles.block}>
      <FontedText
        role="heading"
        text={isPremium ? CONSTANTS.PREMIUM_TEXT : translate('cardiacassessment', 'label_planning')}
        style={[fontStyles.h4, styles.centred]}
      />
      <FontedText
        text={translate('cardiacassessment', `description_doctor_consultation_${isPremium ? 'premium' : 'basic'}`)}
        style={[fontStyles.body, styles.description]}
      />
      <View style={styles.options}>
        {getConsultationOptions(membershipType, translate).map((option) => (
          <Pressable
            key={option.key}
            role="button"
            disabled={!isPremium}
            onPress={() => onPressIcon?.(option)}
            style={({ pressed }) => [styles.option, pressed && styles.pressed]}
          >
            <View style={isPremium ? styles.circle : styles.plain}>
              <option.icon size={isPremium ? 28 : 32} color={isPremium ? COLORS.white : COLORS.mediumgray} />
            </View>
            <FontedText
              text={option.title}
              color={isPremium ? COLORS.darkestgray : COLORS.darkgray2}
              style={styles.title}
            />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingTop: 24, borderTopWidth: 1, borderColor: COLORS.gray },
  centred: { textAlign: 'center' },
  description: { textAlign: 'center', lineHeight: 23 },
  options: { flexDirection: 'row', marginTop: 8 },
  option: { flex: 1, alignItems: 'center', gap: 8 },
  pressed: { opacity: 0.5 },
  circle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.blue2,
  },
  plain: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { ...textStyles.regular, textAlign: 'center' },
});
