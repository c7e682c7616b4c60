import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Link } from '@/ui/buttons/Link';
import { Modal } from '@/ui/sheets/Modal';

type Props = {
  /** The question that the sheet answers. */
  title: string;
  children: (hide: () => void) => ReactNode;
};

/** A link to a sheet that explains how to find out a field's value. */
export function HelpLink({ title, children }: Props) {
  const [isHelping, setIsHelping] = useState(false);
  const hide = () => setIsHelping(false);
  return (
    <>
      <Link type="LINK" text={title} onPress={() => setIsHelping(true)} containerStyle={styles.link} />
      <Modal isVisible={isHelping} title={title} onPressClose={hide} onPressBackdrop={hide}>
        <View style={styles.help}>{children(hide)}</View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginLeft: -12 },
  help: { gap: 24, padding: 16, paddingBottom: 24 },
});
