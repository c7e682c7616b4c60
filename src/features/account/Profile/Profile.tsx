import { type ReactNode, Suspense, useState } from 'react';
import { View } from 'react-native';
import { lazy } from '@/base/lazy';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { TouchGuard } from '@/ui/pages/Appear/TouchGuard';
import { Dob } from './Dob';
import { Email } from './Email';
import { Height } from './Height';
import { getQuill, getTolmar } from './metaData';
import { PrimaryNumber } from './PrimaryNumber';
import { ProfileLogin } from './ProfileLogin';
import type { EditorName } from './profileFields';
import { asRequired, type ProfileFieldRules } from './profileRules';
import type { ListProps } from './profileTypes';
import { SecondaryNumber } from './SecondaryNumber';
import { SecondMarketList } from './SecondMarketList';
import { UpdateName } from './UpdateName';
import { Weight } from './Weight';

/** Another edition's, which this app does not show. */
const ProfilePreLogin = lazy(() => import('@/features/account/PreLogin/ProfilePreLogin'));

type Props = Omit<ListProps, 'renderComponent'> & {
  /** Bangladesh, else the second market. */
  region?: 'bd' | 'np';
  /** Shows the settings list to signed-out users too. */
  skipLogin?: boolean;
  /** The open editor, which takes the list's place. */
  showComponent?: EditorName;
  rules: ProfileFieldRules;
};

/** The settings list, or the page of the one field that is being edited. */
export function Profile({ region = 'np', skipLogin = false, showComponent, rules, ...list }: Props) {
  const { translate, language } = useLocalization();
  const { isLoggedIn } = useAuth();
  const [isLoggingIn, setIsLoggingIn] = useState(false);
  const [isChange, setIsChange] = useState(false);
  const { values, callbacks } = list;
  const show = (title: string, type: 'termsAndConditions' | 'privacyPolicy') => () =>
    open('TermsAndPrivacy', { title, type, region, language });
  const documents = {
    onTermsConditons: show('Terms and Conditions', 'termsAndConditions'),
    onPrivacy: show('Privacy Statement', 'privacyPolicy'),
  };

  function renderComponent(editor: EditorName, hasValue = false) {
    setIsChange(hasValue);
    callbacks.setShowComponent(editor);
  }
  const rule = (name: keyof ProfileFieldRules) => (isChange ? asRequired(rules[name]) : rules[name]);

  const editors: Record<EditorName, () => ReactNode> = {
    name: () => (
      <UpdateName
        {...callbacks}
        fieldValue={{ name: { first: values.firstName, last: values.lastName } }}
        rules={{ name: { first: rules.firstName, last: rules.lastName } }}
      />
    ),
    dob: () => <Dob {...callbacks} value={values.dob} rules={rule('dob')} />,
    height: () => <Height {...callbacks} value={values.height} />,
    weight: () => <Weight {...callbacks} value={values.weight} rules={rule('weight')} />,
    email: () => <Email {...callbacks} value={values.email} rules={rule('email')} />,
    primaryNumber: () => <PrimaryNumber {...callbacks} value={values.primaryNumber} rules={rule('primaryNumber')} />,
    secondaryNumber: () => (
      <SecondaryNumber {...callbacks} value={values.secondaryNumber} rules={rule('secondaryNumber')} />
    ),
  };
  function settings() {
    if (!skipLogin && (!isLoggedIn || isLoggingIn))
      return (
        <Suspense>
          <ProfilePreLogin {...documents} onLoginToggle={setIsLoggingIn} />
        </Suspense>
      );
    const customToggleLogoutModal = skipLogin ? list.customToggleLogoutModal : undefined;
    if (getTolmar(region))
      return (
        <ProfileLogin {...list} customToggleLogoutModal={customToggleLogoutModal} renderComponent={renderComponent} />
      );
    return getQuill(region) && <SecondMarketList {...documents} customToggleLogoutModal={customToggleLogoutModal} />;
  }

  return (
    <View style={{ flex: 1 }}>
      {showComponent ? (
        <OpenEditor onBack={callbacks.showMainPage}>{editors[showComponent]()}</OpenEditor>
      ) : (
        <HeaderAnimatedTolV2
          title={translate('profile', 'label_profile_settings')}
          headerType="small"
          showBackBtn
          onPressBack={goBack}
        >
          {settings()}
        </HeaderAnimatedTolV2>
      )}
      <TouchGuard key={showComponent} />
      <ToastPopup />
    </View>
  );
}

/** An editor looks like a page, so the hardware back button leads to the list. */
function OpenEditor({ onBack, children }: { onBack: () => void; children: ReactNode }) {
  useBackKey(onBack);
  return children;
}
