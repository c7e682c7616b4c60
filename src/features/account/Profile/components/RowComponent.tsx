/*
 * Draws one row of the profile lists from its metaData entry and stored value. An empty field
 * shows a link that adds a value, a filled one its text, and a pencil if it may still be changed.
 * Gender is chosen in a sheet of its own; for the other fields the link leads to an editor through
 * renderComponent, while the pencil first asks whether to change or remove the value.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { Gender } from '../Gender';
import type { ProfileRowEntry } from '../metaData';
import type { ListProps, ProfileCallbacks } from '../profileTypes';
import { BackDropModal } from './BackDropModal';

/**
 * `changes` decides what is offered: "never" shows plain text even when empty, "once" offers the
 * link but no pencil after a value is stored, and without it both are available in turn.
 */
type Props = ProfileRowEntry &
  Pick<ListProps, 'renderComponent'> & {
    /** "" when nothing is stored. */
    value: string;
    /**
     * Editors save through other callbacks; the row itself needs only these two.
     */
    callbacks: Pick<ProfileCallbacks, 'onGenderChange' | 'removeData'>;
  };

/** One field, with what the user can do about it: add, change or remove it. */
export function RowComponent({ title, component, addText, changes, value, callbacks, renderComponent }: Props) {
  // Shared by the gender sheet and the question sheet, as a row has at most one of them. The
  // fields email and primaryNumber have neither, and their entries in metaData keep the pencil
  // away, so nothing sets this for them.
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <Row title={title}>
      {value || changes === 'never' ? (
        <FontedText
          text={value || addText}
          numberOfLines={component === 'email' ? 1 : undefined} // an e-mail address has no place to wrap
          style={styles.value}
        />
      ) : (
        <RowLink
          text={addText}
          onPress={() => (component === 'gender' ? setIsOpen(true) : renderComponent(component))}
        />
      )}
      {value && !changes ? <EditButton title={title} onPress={() => setIsOpen(true)} /> : null}
      {component === 'gender' ? (
        <Gender visible={isOpen} toggleModal={close} value={value} onGenderChange={callbacks.onGenderChange} />
      ) : component === 'email' || component === 'primaryNumber' ? null : (
        <BackDropModal
          isVisible={isOpen}
          field={component}
          onRemove={() => {
            // Closes first, since the question only suits a field with a value, and the removal
            // takes that value away.
            close();
            callbacks.removeData(component);
          }}
          onChange={() => renderComponent(component, true)}
          onClose={close}
        />
      )}
    </Row>
  );
}

export function Row({ title, children }: { title: string; children: ReactNode }) {
  // Above a font scale of 1.2 the title takes the whole width and the value wraps below it; at
  // exactly 1.2 they still share a line. The hook renders the row again when the scale changes.
  const isLarge = useWindowDimensions().fontScale > 1.2;
  return (
    <View style={[styles.row, isLarge && styles.largeRow]}>
      <FontedText text={title} style={[styles.title, isLarge && styles.largeTitle]} />
      {children}
    </View>
  );
}

/**
 * At least 44 high, so that a single line of text is still easy to press.
 */
export const RowLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
    <FontedText text={text} style={styles.linkText} />
  </Pressable>
);

/** `title` names what it edits. */
export function EditButton({ title, onPress }: { title: string; onPress: () => void }) {
  // The pencil has no text, so its label joins the title and the word for changing. Without the
  // title, a screen reader would read the same label for each row.
  const { translate } = useLocalization();
  return (
    <Pressable
      role="button"
      aria-label={`${title}: ${translate('profile', 'label_change')}`}
      onPress={onPress}
      style={({ pressed }) => [styles.edit, pressed && styles.pressed]}
    >
      <Pencil size={18} color={COLORS.blue2} />
    </Pressable>
  );
}

const { NotoSans } = fontFamily;
/**
 * The value takes the free width, which pushes the pencil to the row's end; minWidth 0 lets a long
 * text shrink instead of pushing it out. The pencil is 18 wide in a pressable area of 44.
 */
const styles = StyleSheet.create({
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingLeft: 21, paddingRight: 8 },
  title: { width: '30%', ...textStyles.regular, color: COLORS.darkgray },
  // A large title has no room beside the value.
  largeRow: { flexWrap: 'wrap', rowGap: 0, paddingVertical: 8 },
  largeTitle: { width: '100%' },
  value: { flex: 1, minWidth: 0, fontFamily: NotoSans.Regular, fontSize: 16, lineHeight: 22 },
  link: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  linkText: { fontFamily: NotoSans.SemiBold, fontSize: 16, lineHeight: 22, color: COLORS.blue2 },
  edit: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
