/*
 * Lists how often, how much and by when a premium is paid. The link to pay sits in the due date's
 * row, so it appears only if there is a due date. Pressing it calls `payment.show` with the
 * configured payment page, and the sheet at the end takes its props from the same `payment`
 * object.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { config } from '@/config';
import type { PolicyInfo } from '@/services/requests/customerPortal';
import { useLocalization } from '@/state/LocalizationProvider';
import { RowLink } from '@/ui/buttons/RowLink';
import { Picture } from '@/ui/photos/Picture';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { FontedText } from '@/ui/text/FontedText';
import { formatMoney } from '../portalFormats';
import { portalIcons } from '../portalIcons';
import { useInsurerPage } from '../useInsurerPage';
import { PortalRow } from './PortalRow';

/**
 * The payment methods pictured under the due date. They are decoration, hidden from screen
 * readers, and can't be pressed.
 */
const { mastercardIcon, visaIcon, bkashIcon } = portalIcons;

/** The premium's frequency, amount and due date, with a button to pay now. */
export function PaymentMode({ paymentData = {} }: { paymentData?: PolicyInfo }) {
  const { translate } = useLocalization();
  // One instance must supply both `show` and `sheet`; a second call of the hook would have its own
  // state, and the link would not open this sheet.
  const payment = useInsurerPage();
  // A missing mode leaves its value blank and a missing amount is formatted as 0. The date is red
  // unless `dueFlag` is exactly true, so a missing flag makes it red too.
  const { mode, premiumAmount, dueDate, dueFlag } = paymentData;
  return (
    <>
      <PortalRow label={translate('customerportal', 'premium_payment_mode')} value={mode ?? ''} />
      <PortalRow label={translate('customerportal', 'premium_amount')} value={formatMoney(premiumAmount || 0)} />
      {dueDate ? (
        <PortalRow
          label={translate('customerportal', 'due_date')}
          value={
            <View style={styles.due}>
              <View>
                <FontedText text={dueDate} style={[styles.date, dueFlag !== true && styles.late]} />
                <View aria-hidden style={styles.cards}>
                  {[mastercardIcon, visaIcon, bkashIcon].map((icon) => (
                    <Picture key={`${icon}`} source={icon} contentFit="contain" style={styles.card} />
                  ))}
                </View>
              </View>
              <RowLink
                text={translate('customerportal', 'pay_now_paymentInfo')}
                onPress={() => payment.show(config.ONLINE_PAYMENT_PAGE)}
              />
            </View>
          }
        />
      ) : null}
      <ModalWithWebview {...payment.sheet} />
    </>
  );
}

/**
 * `late` follows `date` in the style list, so its red wins over a colour in the text style.
 */
const styles = StyleSheet.create({
  due: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  date: textStyles.bold,
  late: { color: COLORS.red },
  cards: { flexDirection: 'row', gap: 6, marginTop: 6 },
  card: { width: 30, height: 20 },
});
