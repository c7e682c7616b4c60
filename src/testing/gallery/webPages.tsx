import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { config } from '@/config';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';

const pages = {
  Insurer: config.INSURER_URL,
  'With a button': config.LIFEPLUS_URL,
  Missing: `${config.WEBVIEW_ORIGINS}/sandbox/nothing`,
  Stranger: 'https://example.com',
};

export default function WebPages() {
  const [open, setOpen] = useState<keyof typeof pages | ''>('');
  const hide = () => setOpen('');
  return (
    <View style={styles.page}>
      {(Object.keys(pages) as (keyof typeof pages)[]).map((name) => (
        <OrvantaButton key={name} text={name} isFullWidth onPress={() => setOpen(name)} />
      ))}
      <ModalWithWebview
        isVisible={!!open}
        hyperlink={open && pages[open]}
        onPressClose={hide}
        onPressBackdrop={hide}
        isLeadGenButton={open === 'With a button'}
        leadGenButtonText="Book a free insurance consultation"
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 12 } });
