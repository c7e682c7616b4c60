/*
 * Provides the medicine search in two forms: a button that merely looks like a field and leads to
 * the search page, or a real input. The input keeps the typed text itself and reports it in two
 * ways, after a pause in typing or at once on request.
 */
import Search from 'lucide-react-native/icons/search';
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Input } from '@/ui/fields/Input/Input';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

/**
 * Each keystroke restarts this wait, so typing "nap" quickly gives one call with "nap", not three.
 */
const TYPED_MS = 500;
const label = 'Search medicine, health products, etc.';

type Props = {
  /** When true it is a text input; otherwise a button that opens the search. */
  isSearch?: boolean;
  navigationNextScreen?: () => void;
  /** Debounced: called after a pause in typing. */
  handleSearch?: (text: string) => void;
  /** Called immediately, from the icon or the keyboard's search key. */
  onSearch?: (text: string) => void;
};

/**
 * The rest object carries just the two search callbacks, which the button form ignores.
 */
export const SearchField = ({ isSearch = false, navigationNextScreen, ...search }: Props) => (
  <View style={styles.place}>
    {isSearch ? (
      <TypedSearch {...search} />
    ) : (
      <Pressable role="button" onPress={navigationNextScreen} style={styles.button}>
        <FontedText text={label} color={COLORS.darkgray2} style={styles.text} />
        <Search size={24} color={COLORS.blue2} />
      </Pressable>
    )}
  </View>
);

function TypedSearch({ handleSearch, onSearch }: Pick<Props, 'handleSearch' | 'onSearch'>) {
  const words = useWords();
  const [text, setText] = useState('');
  // A ref, because the timer's id must survive renders without causing one.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Cancels a pending call on unmount, so that the parent is not called after the field is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  function type(next: string) {
    setText(next);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => handleSearch?.(next), TYPED_MS);
  }
  // Uses the current text without waiting for the timer, which keeps running.
  const search = () => onSearch?.(text);
  return (
    <Input
      label={label}
      value={text}
      onChangeText={type}
      autoCorrect={false}
      enterKeyHint="search"
      onSubmitEditing={search}
      icon={Search}
      iconLabel={words.search}
      onPressIcon={search}
    />
  );
}

const styles = StyleSheet.create({
  place: { paddingVertical: 8, paddingHorizontal: 16 },
  button: {
    ...cardSurface,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 56,
    paddingHorizontal: 12,
  },
  text: { flex: 1, ...textStyles.regular },
});
