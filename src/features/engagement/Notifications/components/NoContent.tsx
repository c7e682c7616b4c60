import { useLocalization } from '../../../../state/LocalizationProvider';
import { NoData } from '../../../../ui/NoData/NoData';

export function NoContent() {
  const { translate } = useLocalization();
  return <NoData title={translate('notifications', 'NoPolicyAlert_text')} subTitle="" />;
}
