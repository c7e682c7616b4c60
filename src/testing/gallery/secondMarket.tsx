import { type ComponentType, useState } from 'react';
import { View } from 'react-native';
import { COLORS } from '../../base/palette';
import ChangePassword from '../../features/account/PreLogin/ChangePassword';
import ChangePasswordSuccess from '../../features/account/PreLogin/ChangePasswordSuccess';
import { UpdateMobileNumber } from '../../features/account/PreLogin/components/UpdateMobileNumber';
import EnterNewPassword from '../../features/account/PreLogin/EnterNewPassword';
import ForgotPasswordSuccess from '../../features/account/PreLogin/ForgotPasswordSuccess';
import RegistrationSuccess from '../../features/account/PreLogin/RegistrationSuccess';
import UpdateMobileNumberSuccess from '../../features/account/PreLogin/UpdateMobileNumberSuccess';
import { Profile } from '../../features/account/Profile/Profile';
import { profileValues } from '../../features/account/Profile/profileFields';
import { InSheet } from '../../features/account/TolLogin/components/StepPage';
import FAQPage from '../../features/engagement/Support/FAQPage';
import OfficeAddress from '../../features/engagement/Support/OfficeAddress';
import Support from '../../features/engagement/Support/Support';
import SupportFAQ from '../../features/engagement/Support/SupportFAQ';
import { supportfaqs } from '../../features/engagement/Support/supportfaqs';
import WriteToUs from '../../features/engagement/Support/WriteToUs';
import WriteToUsSuccess from '../../features/engagement/Support/WriteToUsSuccess';
import { FontedText } from '../../ui/FontedText/FontedText';

const route = <Params,>(params: Params) => ({ key: '', name: '', params }) as never;

const none = {} as never;

const pages: Record<string, ComponentType> = {
  Support: () => <Support route={route({ region: 'np' })} />,
  SupportFAQ,
  FAQPage: () => <FAQPage route={route({ data: supportfaqs[1] })} />,
  OfficeAddress,
  WriteToUs,
  WriteToUsSuccess,
  Profile: () => <Profile values={profileValues(null, () => '')} rules={none} moduleActions={none} callbacks={none} />,
  ChangePassword,
  EnterNewPassword: () => <EnterNewPassword route={route({ oldPassword: 'Everest24' })} />,
  ChangePasswordSuccess,
  ForgotPasswordSuccess,
  RegistrationSuccess,
  UpdateMobileNumber: () => (
    <InSheet value>
      <UpdateMobileNumber onChildClose={() => {}} />
    </InSheet>
  ),
  UpdateMobileNumberSuccess,
};

/** The pages of the second market, which no route of this app opens. Its sandbox user is 9800000001 with Everest24. */
export default function SecondMarket() {
  const [name, setName] = useState('');
  const Page = pages[name];
  if (Page) return <Page />;
  return (
    <View style={{ padding: 24, gap: 16 }}>
      {Object.keys(pages).map((page) => (
        <FontedText key={page} text={page} color={COLORS.blue2} onTextPress={() => setName(page)} />
      ))}
    </View>
  );
}
