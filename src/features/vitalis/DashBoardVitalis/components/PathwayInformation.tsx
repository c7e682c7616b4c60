import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { neutralDarkColor, primaryDarkColor } from '@/base/theme/theme';
import type { PathwayService } from '@/services/requests/carePathways';
import { FontedText } from '@/ui/text/FontedText';
import { PopupModal, type PopupTier } from './PopupModal';
import { ServiceTitleText } from './ServiceTitleText';
import { TierService, type TierServiceProps } from './TierService';

type Props = Pick<TierServiceProps, 'currentTierText' | 'showInfoCircle' | 'viewDetailsTitle' | 'Language'> & {
  title?: string;
  description?: string;
  basicData?: PathwayService[];
  standardData?: PathwayService[];
  premiumData?: PathwayService[];
  /** The row is hidden when there are no texts. */
  diamondData?: string[];
  titleBoxColor?: ComponentProps<typeof ServiceTitleText>['backgroundColor'];
  titleTxtColor?: string;
  /** The user's tier, in upper case. */
  tier?: string;
  /** Offers the plans of the higher tiers. */
  isViewDetails?: boolean;
  onViewDetails?: (tier: 'STANDARD' | 'PREMIUM') => void;
  onServiceClick?: (service: PathwayService) => void;
  showBottomBorder?: boolean;
  tierServicesTitle?: string;
  basicTitle?: string;
  standardTitle?: string;
  premiumTitle?: string;
};

/** A care pathway and the services that each membership tier includes. */
export function PathwayInformation({
  title = 'title',
  description = 'description',
  basicData,
  standardData,
  premiumData,
  diamondData = [],
  titleBoxColor = [primaryDarkColor],
  titleTxtColor,
  tier = '',
  isViewDetails = false,
  onViewDetails,
  onServiceClick,
  showBottomBorder = true,
  tierServicesTitle = 'Tier / Available Services',
  basicTitle = 'Basic',
  standardTitle = 'Standard',
  premiumTitle = 'Premium',
  ...look
}: Props) {
  const [popup, setPopup] = useState<PopupTier>();
  const row = { ...look, onTierServiceClick: onServiceClick };
  return (
    <View>
      <ServiceTitleText text={title} backgroundColor={titleBoxColor} titleTxtColor={titleTxtColor} />
      {!!description && <FontedText text={description} style={styles.description} />}
      <View style={styles.header}>
        <FontedText text={tierServicesTitle} style={styles.bold} />
      </View>
      <TierService
        {...row}
        title={basicTitle}
        tolServicesData={basicData}
        showCurrentBox={tier === 'BASIC'}
        onPress={() => setPopup('Basic')}
      />
      <TierService
        {...row}
        title={standardTitle}
        tolServicesData={standardData}
        showCurrentBox={tier === 'STANDARD'}
        showInfoLink={isViewDetails}
        onViewDetailsClick={() => onViewDetails?.('STANDARD')}
        onPress={() => setPopup('Standard')}
      />
      <TierService
        {...row}
        title={premiumTitle}
        tolServicesData={premiumData}
        showCurrentBox={tier === 'PREMIUM'}
        showInfoLink={isViewDetails}
        onViewDetailsClick={() => onViewDetails?.('PREMIUM')}
        showBorder={showBottomBorder}
        onPress={() => setPopup('Premium')}
      />
      {diamondData.length > 0 && (
        <TierService
          title="Diamond"
          servicesData={diamondData}
          showCurrentBox={tier === 'DIAMOND'}
          showBorder={false}
          onPress={() => setPopup('Diamond')}
        />
      )}
      <PopupModal tier={popup} onPressClose={() => setPopup(undefined)} />
    </View>
  );
}

const styles = StyleSheet.create({
  description: { marginTop: 8, ...textStyles.large },
  header: { marginTop: 16, paddingBottom: 8, borderBottomWidth: 1, borderBottomColor: neutralDarkColor },
  bold: textStyles.bold,
});
