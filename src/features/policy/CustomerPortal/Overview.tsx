/*
 * Shows a policy's basic details, beneficiaries and contact details, each from its own request and
 * in its own section. Plain functions turn the records into labelled rows by walking the row
 * tables, so the tables fix which fields appear and in what order. When the contact has no email,
 * its row holds a link that opens a sheet explaining how to add one. A single function opens and
 * closes that sheet and holds back the rating prompt meanwhile.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { keyboardScrollable } from '@/platform/accessibility';
import {
  BeneficiaryInformation,
  ContactInformation,
  type PolicyBeneficiary,
  type PolicyContact,
  type PolicyInfo,
  payInformation,
} from '@/services/requests/customerPortal';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { RequestSection, RequestsState } from '@/ui/feedback/RequestSection';
import { BottomInset } from '@/ui/pages/BottomInset';
import { FontedText } from '@/ui/text/FontedText';
import { CustomerModal } from './CustomerModal';
import { CustomList } from './components/CustomList';
import { type BeneficiaryListData, CustomMultyList } from './components/CustomMultyList';
import { formatMoney, NO_AMOUNT } from './portalFormats';
import { Bassic_data, Contact_data } from './rowTables';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** Some plans describe their face amount in words. */
const faceAmount = (amount: PolicyInfo['coverageAmount']) => {
  // An amount that cannot be formatted comes back as `NO_AMOUNT`. The original value is then shown
  // unchanged, so a description in words survives.
  const money = formatMoney(amount);
  return money === NO_AMOUNT ? amount : money;
};

/**
 * Only the status row gets the colour flag; for the other rows the condition is false, and
 * spreading false adds nothing.
 */
const basicRows = (policy: PolicyInfo, translate: Translate) =>
  Bassic_data.map(({ id, label, field }) => ({
    id,
    label: translate('customerportal', label),
    value: field === 'coverageAmount' ? faceAmount(policy[field]) : policy[field],
    ...(field === 'policyStatus' && { policyStatusColorFlag: policy.policyStatusColorFlag }),
  }));

/**
 * The email value may be an element instead of text. The test is for a falsy email, so an empty
 * string gets the link as well as a missing one.
 */
const contactRows = (contact: PolicyContact, translate: Translate, addEmail: ReactNode) =>
  Contact_data.map(({ id, label, field }) => ({
    id,
    label: translate('customerportal', label),
    value: field === 'email' && !contact.email ? addEmail : contact[field],
  }));

/**
 * Used for beneficiaries without a colour of their own. The list must not be empty, since the
 * remainder is taken by its length.
 */
const colours = [COLORS.blue2, COLORS.dot3, COLORS.berry, COLORS.yellow, COLORS.teal];

/** A beneficiary has one colour, in the rows and in the bar. */
function shares(beneficiaries: PolicyBeneficiary[], translate: Translate): BeneficiaryListData {
  // The position counts everyone, including those with their own `colorFlag`. If the first person
  // has one, the second still gets `colours[1]`. With five colours the sixth person, at index 5,
  // gets 5 % 5 = 0 and starts the palette again.
  const known = beneficiaries.map((person, index) => ({
    ...person,
    color: person.colorFlag || (colours[index % colours.length] as string),
  }));
  // Both views are built from `known`, which keeps their colours the same. Each person becomes a
  // group of three rows, and the index in the ids keeps them apart: the first person has `name-0`,
  // while the label counts from one and ends in `(1)`.
  return {
    CustomData: known.map(({ name, relation, percentage, color }, index) => [
      {
        id: `name-${index}`,
        label: `${translate('customerportal', 'beneficiary_info_name')} (${index + 1})`,
        value: name,
      },
      { id: `relation-${index}`, label: translate('customerportal', 'beneficiary_info_relation'), value: relation },
      {
        id: `percentage-${index}`,
        label: translate('customerportal', 'beneficiary_info_percentage'),
        value: percentage,
        color,
      },
    ]),
    ProgressBarbarData: known.map(({ name, percentage, color }, id) => ({ id, name, percentage, color })),
  };
}

/** A policy's basic details and beneficiaries. */
export function Overview({ policyNumber }: { policyNumber: string }) {
  const { translate } = useLocalization();
  const { showTnpsPopup } = useTnpsPopup();
  const [isAsking, setAsking] = useState(false);
  // An answer without a record becomes null here and in the two requests below, so the row
  // builders, which read fields directly, need a record before they run.
  const basic = useQuietLoad(policyNumber, async () => (await payInformation(policyNumber)).data.data ?? null);
  const beneficiaries = useQuietLoad(
    policyNumber,
    async () => (await BeneficiaryInformation(policyNumber)).data.data ?? null,
  );
  const contact = useQuietLoad(policyNumber, async () => (await ContactInformation(policyNumber)).data.data ?? null);

  // Opening and closing must both go through here. `ask(true)` shows the sheet and turns the
  // prompt off, `ask(false)` does the reverse. Calling `setAsking(false)` directly would leave the
  // prompt turned off.
  function ask(isOpen: boolean) {
    setAsking(isOpen);
    showTnpsPopup(!isOpen); // no rating prompt over the sheet
  }
  // Built inside the component because it needs `ask`; `contactRows` receives it ready made.
  const addEmail = (
    <Pressable
      role="button"
      onPress={() => ask(true)}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <FontedText text={translate('customerportal', 'add_email_title')} color={COLORS.blue2} style={styles.bold} />
    </Pressable>
  );
  // The sheet's `title` is compared with a fixed text in `CustomerModal` to pick the content, so
  // it must stay untranslated and match exactly. The visible heading is `name`.
  return (
    <>
      <ScrollView {...keyboardScrollable} contentContainerStyle={styles.sections}>
        <RequestSection title={translate('customerportal', 'overview_basic_info_title')} request={basic}>
          {(policy) => <CustomList data={basicRows(policy, translate)} />}
        </RequestSection>
        <RequestSection title={translate('customerportal', 'overview_Beneficiary_info_title')} request={beneficiaries}>
          {(people) => <CustomMultyList data={shares(people, translate)} />}
        </RequestSection>
        <RequestSection title={translate('customerportal', 'overview_contact_info_title')} request={contact}>
          {(person) => <CustomList data={contactRows(person, translate, addEmail)} />}
        </RequestSection>
        <RequestsState requests={[basic, beneficiaries, contact]} />
        <BottomInset />
      </ScrollView>
      <CustomerModal
        isVisible={isAsking}
        height="50%"
        title="How to add an email?"
        name={translate('customerportal', 'add_email_title')}
        setShowPopup={ask}
        onPressClose={() => ask(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  sections: { padding: 16, gap: 24 },
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  bold: textStyles.bold,
});
