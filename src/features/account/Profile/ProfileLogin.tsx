import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { determineEffectiveMembershipType } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { useAuth } from '@/state/AuthProvider';
import { useIssuer } from '@/state/hooks/useIssuer';
import { LANGUAGES, useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { ActionButtonComponent } from '@/ui/buttons/ActionButtonComponent';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { LogOut } from './components/LogOut';
import { PhotoAndName } from './components/PhotoAndName';
import { Row, RowComponent, RowLink } from './components/RowComponent';
import { Language } from './Language';
import { metaData, type ProfileRowEntry } from './metaData';
import { shownValue } from './profileFields';
import type { ListProps } from './profileTypes';

/** The settings list of a signed-in user. */
export function ProfileLogin({
  values,
  callbacks,
  moduleActions,
  renderComponent,
  customToggleLogoutModal,
}: ListProps) {
  const { translate } = useLocalization();
  const { bottom } = useInsets();
  const issuer = useIssuer();
  const [isLanguageOpen, setIsLanguageOpen] = useState(false);
  const { ProfileList, ContactDetailList } = metaData(translate);
  const row = (entry: ProfileRowEntry) => (
    <RowComponent
      key={entry.component}
      {...entry}
      value={shownValue(entry.component, values, translate)}
      callbacks={callbacks}
      renderComponent={renderComponent}
    />
  );
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      <PhotoAndName
        values={values}
        onProfilePhotoPress={callbacks.onProfilePhotoPress}
        onRemovePhoto={() => callbacks.removeData('profilePhoto')}
        onEditName={() => renderComponent('name')}
      />
      <Membership />
      {ProfileList.map(row)}
      <Heading text={translate('profile', 'label_contact_details')} />
      {ContactDetailList.map(row)}
      <Heading text={translate('profile', 'mycircle_title')} />
      <Action text={translate('profile', 'manageFamilymembers_text')} onPress={moduleActions.onManageFamilyMembers} />
      <Action text={translate('profile', 'mycircle_referafriend')} onPress={moduleActions.onReferAFriend} />
      <Action text={translate('profile', 'mycircle_referredBy')} onPress={moduleActions.onReferredBy} />
      <Heading text={translate('profile', 'label_add_preferences')} />
      <ActionButtonComponent
        divider
        title={translate('profile', 'label_language')}
        textStyle={styles.action}
        rightComponent={<FontedText text={translate('profile', 'language_option')} style={styles.language} />}
        onPress={() => setIsLanguageOpen(true)}
      />
      <Action text="Preferences" onPress={moduleActions.onPreferences} />
      {issuer === 'PING' && (
        <Action text={translate('profile', 'label_account_settings')} onPress={moduleActions.onAccountSettings} />
      )}
      <Heading text={translate('profile', 'label_acknowledgementnfeedback')} />
      <Action text={translate('profile', 'label_termsnconditions')} onPress={moduleActions.termsAndConditionsHandler} />
      <Action text={translate('profile', 'label_privacy_policy')} onPress={moduleActions.privacyStatementHandler} />
      <LogOut customToggleLogoutModal={customToggleLogoutModal} />
      <Language
        visible={isLanguageOpen}
        toggleModal={() => setIsLanguageOpen(false)}
        updateLanguage={callbacks.updateLanguage}
      />
    </ScrollView>
  );
}

function Membership() {
  const { translate, language } = useLocalization();
  const { profile } = useAuth();
  const isRaised = !!profile?.elevatedMembership?.elevatedMembership;
  const tier =
    language === LANGUAGES.BD && !isRaised ? profile?.membershipInBd : determineEffectiveMembershipType(profile);
  return (
    <Row title={translate('profile', 'label_membership')}>
      <View style={styles.membership}>
        <FontedText text={tier ?? ''} style={styles.tier} />
        <RowLink text={translate('profile', 'label_view_benefits')} onPress={() => open('DashBoardVitalis')} />
      </View>
    </Row>
  );
}

export const Heading = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <FontedText role="heading" text={text} style={fontStyles.h3} />
  </View>
);

export const Action = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <ActionButtonComponent divider title={text} textStyle={styles.action} onPress={onPress} />
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  membership: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 16 },
  tier: { fontFamily: NotoSans.Regular, fontSize: 16, lineHeight: 22 },
  band: { marginTop: 16, paddingHorizontal: 21, paddingVertical: 12, backgroundColor: COLORS.lightgray },
  action: { ...fontStyles.body, color: COLORS.darkestgray },
  language: { ...textStyles.largeBold, color: COLORS.blue2 },
});
