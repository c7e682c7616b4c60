import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { closeApp } from '@/platform/app';
import { device } from '@/platform/device';
import { resetTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { Picture } from '@/ui/photos/Picture';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

type Props = { isVisible: boolean; onRetry: () => Promise<boolean> };

export default function OfflineSheet({ isVisible, onRetry }: Props) {
  const [isExiting, setExiting] = useState(false);

  useEffect(() => {
    if (!isVisible) OrvantaToast.onPress(); // hides the outdated offline toast
  }, [isVisible]);

  async function retry() {
    if (!(await onRetry()))
      OrvantaToast.show({ type: 'info', text1: 'No Internet Connection Yet !', visibilityTime: 5000 });
  }
  function exit() {
    setExiting(false);
    resetTo('AppLaunch');
    closeApp();
  }

  return (
    <>
      <Modal isVisible={isVisible} height="55%" showCloseButton={false} divider={false}>
        <View style={styles.page}>
          <FontedText text="No internet connection!" role="heading" style={fontStyles.h3} />
          <FontedText text="Check your internet connection and try again." style={fontStyles.body} />
          <Picture source={require('../pictures/internet.svg')} style={styles.picture} contentFit="contain" />
          <View style={styles.buttons}>
            {device.os === 'android' && (
              <OrvantaButton
                variant="secondary"
                text="Exit App"
                style={styles.button}
                onPress={() => setExiting(true)}
              />
            )}
            <OrvantaButton text="Try Again" style={styles.button} onPress={retry} />
          </View>
        </View>
      </Modal>
      <ExitAlert
        isVisible={isExiting}
        titleText="Are you sure to exit your app?"
        primaryButtonText="No"
        secondaryButtonText="Yes"
        onPressPrimaryButton={() => setExiting(false)}
        onPressSecondaryButton={exit}
        onPressClose={() => setExiting(false)}
        onPressBackdrop={() => setExiting(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16, paddingBottom: 24, gap: 8 },
  picture: { flex: 1, marginVertical: 8 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
