/*
 * Stacks the headers that do not react to scrolling on one page, each in several variants. Most of
 * the variation comes from a short and a long translated title, combined with different steps,
 * buttons and user data. The only state is whether the first header asks for confirmation, and
 * every answer to that question leads back to this page.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { CustomHeader } from '@/ui/headers/CustomHeader';
import { HeaderHome } from '@/ui/headers/HeaderHome/HeaderHome';
import { HeaderHomeTol } from '@/ui/headers/HeaderHomeTol';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { HeaderInnerPageGradient } from '@/ui/headers/HeaderInnerPageGradient';
import { HeaderLogo } from '@/ui/headers/HeaderLogo';
import { headerImages } from '@/ui/headers/HeaderPicture/headerImages';
import { HeaderWithPageReference } from '@/ui/headers/HeaderWithPageReference';
import { HeaderWithSteps } from '@/ui/headers/HeaderWithSteps';
import { Picture } from '@/ui/photos/Picture';

/**
 * Gives its children a box of fixed height. The gradient headers are shown inside it, and a
 * picture styled with absoluteFill takes its size from this box instead of covering the whole
 * page.
 */
const Band = ({ children }: { children: ReactNode }) => <View style={styles.band}>{children}</View>;

/** The static headers. */
export default function Headers() {
  const { translate } = useLocalization();
  // Passed to the first header as open. Pressing its close button sets it to true, and either
  // answer sets it back to false.
  const [isAsking, setIsAsking] = useState(false);
  const short = translate('dashboard', 'my_health');
  // The long title is also doubled in one of the step headers, to see how text that exceeds the
  // usual length behaves with titleLine set to 3.
  const long = translate('bloodsugarlevel', 'select_profile_page_title');
  // Serves as both the continue and the exit handler, so choosing to exit only ends the question
  // and does not navigate away from the gallery.
  const stay = () => setIsAsking(false);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <HeaderInnerPage
        title={short}
        open={isAsking}
        onPressClose={() => setIsAsking(true)}
        continueHandler={stay}
        exitHandler={stay}
      />
      <HeaderInnerPage title={long} showCloseButton={false} />
      <Band>
        <Picture source={headerImages.BgHeaderWithPageRef} style={StyleSheet.absoluteFill} />
        <HeaderInnerPageGradient title={short} />
      </Band>
      <Band>
        <HeaderInnerPageGradient title={translate('login', 'login')} isInverted statusBarStyle="dark-content" />
      </Band>
      <HeaderWithSteps title={short} customIconStyles={{ width: 24, height: 24 }} />
      <HeaderWithSteps title={long} titleLine={3} currentStep={2} />
      <HeaderWithSteps title={`${long} ${long}`} titleLine={3} currentStep={3} />
      <HeaderWithPageReference title={short} pageRef={translate('dashboard', 'vitalis')} />
      <HeaderWithPageReference title={long} />
      <CustomHeader subTitle={long} headerType="medium" isProgressBar={false} showBackBtn showCloseBtn defaultExit />
      <CustomHeader subTitle={short} headerType="large" isProgressBar={false} showCloseBtn />
      <CustomHeader subTitle={short} initial={2} showBackBtn showCloseBtn />
      <HeaderHome />
      <HeaderHome userName="Amina" isLoggedIn isNotificationUnread />
      <HeaderHomeTol userName="Amina" />
      <HeaderHomeTol userName="Abdur Rahim Chowdhury" memberShip="Standard" isLoggedIn />
      <HeaderLogo title={require('@/features/account/AppIntro/pictures/KestrelLogoVertical.svg')} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: 12, paddingBottom: 40 }, band: { height: 130 } });
