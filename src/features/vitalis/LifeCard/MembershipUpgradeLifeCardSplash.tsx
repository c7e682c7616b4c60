/*
 * Fills the shared upgrade page with the life card's texts, pictures and two benefits, and keeps
 * no state. The ways out differ: the main button opens GetMore, the second one returns to Home and
 * the close control goes back a single step.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, returnTo } from '@/state/navigation';
import { UpgradeMembershipSplashScreen } from '@/ui/pages/UpgradeMembershipSplashScreen';

/** Shown instead of the life card to members without a policy. */
export default function MembershipUpgradeLifeCardSplash() {
  // Each picture below needs its own require with a literal path, since React Native's bundler
  // resolves them at build time and cannot follow a computed one.
  const { translate } = useLocalization();
  return (
    <UpgradeMembershipSplashScreen
      title={translate('lifecarddiscount', 'life_card')}
      subtitle={translate('lifecarddiscount', 'splash_subtitle')}
      description={translate('lifecarddiscount', 'splash_description')}
      splashImage={require('./pictures/SplashBackground.svg')}
      iconData={[
        {
          icon: require('./pictures/discount.svg'),
          iconTitle: translate('lifecarddiscount', 'iconTitle1'),
          iconTitleStyle: { textAlign: 'center' },
        },
        {
          icon: require('./pictures/family.svg'),
          iconTitle: translate('lifecarddiscount', 'iconTitle2'),
          iconTitleStyle: { textAlign: 'center' },
        },
      ]}
      primaryBtnText={translate('lifecarddiscount', 'label_upgrade')}
      onPressPrimaryBtn={() => open('GetMore')}
      secondaryBtnText={translate('lifecarddiscount', 'go_to_home_button')}
      onPressSecondaryBtn={() => returnTo('Home')}
      onPressClose={goBack}
    />
  );
}
