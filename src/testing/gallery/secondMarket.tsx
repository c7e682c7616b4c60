/*
 * Hosts the second edition's screens in a stack navigator of their own, so that they can be
 * reached from the gallery. Home is the entry: it shows who is logged in, and its buttons open the
 * profile and support screens by route name or the number update in a sheet. Thin wrappers give
 * the profile and support components the props they need here. The remaining screens come from the
 * route tables of the features.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { UpdateMobileNumber } from '@/features/account/PreLogin/components/UpdateMobileNumber';
import { secondEditionRoutes } from '@/features/account/PreLogin/routes';
import { useMember } from '@/features/account/PreLogin/useMember';
import { Profile } from '@/features/account/Profile/Profile';
import { profileValues } from '@/features/account/Profile/profileFields';
import { secondMarketRoutes } from '@/features/engagement/Support/routes';
import Support from '@/features/engagement/Support/Support';
import { goBack, openByName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { InSheet } from '@/ui/pages/StepPage';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

/** The second market's profile has no editors, so nothing reads their rules and callbacks. */
const unused = {} as never;

function Home() {
  // An empty or absent name is shown as not logged in, so the line reflects the member state after
  // a login or logout done in the other screens.
  const { userName } = useMember();
  // The number update is not a route. It is opened by this flag, and the close button, the
  // backdrop and the step itself all clear it.
  const [isUpdating, setIsUpdating] = useState(false);
  const close = () => setIsUpdating(false);
  return (
    <>
      <HeaderInnerPage title="Second edition" showCloseButton={false} onPressBack={goBack} />
      <View style={styles.page}>
        <FontedText text={userName ? `Logged in as ${userName}` : 'Not logged in'} style={fontStyles.h3} />
        <FontedText
          text="The sandbox knows 9800000001 with the password Everest24, and the policy NP2001 without an account."
          style={fontStyles.body}
        />
        <OrvantaButton isFullWidth text="Profile" onPress={() => openByName('Profile')} />
        <OrvantaButton isFullWidth variant="secondary" text="Support" onPress={() => openByName('SupportHome')} />
        <OrvantaButton isFullWidth variant="secondary" text="Update number" onPress={() => setIsUpdating(true)} />
      </View>
      {/* No wizard offers this step, because its "Submit" sends nothing. */}
      <Modal isVisible={isUpdating} height="100%" onPressClose={close} onPressBackdrop={close}>
        <InSheet value>
          <UpdateMobileNumber onChildClose={close} />
        </InSheet>
      </Modal>
    </>
  );
}

/**
 * Builds the profile's values from null in place of a member and a function that returns an empty
 * string for any text. A wrapper is needed because the navigator renders its screens without these
 * props.
 */
const SecondProfile = () => (
  <Profile values={profileValues(null, () => '')} rules={unused} moduleActions={unused} callbacks={unused} />
);

/**
 * Passes a route object of its own, so the region is 'np' however the screen was opened. Home
 * opens it as 'SupportHome', which must stay equal to the key in the screens table.
 */
const SupportHome = () => <Support route={{ params: { region: 'np' } }} />;

/** A small host for the second edition. While it is focused, its routes override the app's routes of the same name. */
export default createNativeStackNavigator({
  screenOptions: { headerShown: false, contentStyle: { backgroundColor: COLORS.white } },
  // Each screen gets its own Suspense boundary, so one that loads lazily suspends alone and leaves
  // the navigator mounted. There is no fallback, so nothing is drawn in its place meanwhile. In
  // the table below, the spread routes come last and would replace an earlier entry with the same
  // name.
  screenLayout: ({ children }) => <Suspense>{children}</Suspense>,
  screens: {
    dashboard: Home, // where `open('Home')` leads
    Profile: SecondProfile,
    SupportHome,
    ...secondEditionRoutes,
    ...secondMarketRoutes,
  },
}).getComponent();

const styles = StyleSheet.create({ page: { padding: 24, gap: 16 } });
