import { useState } from 'react';
import { DAY_FIRST } from '@/base/dates';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { responseOf } from '@/services/failure';
import { registrationWithPolicy } from '@/services/requests/registration';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useIsStillInFront } from '@/state/hooks/useIsStillInFront';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { useRegistration } from '@/state/RegistrationProvider';
import { type PolicyEntry, PolicyForm } from '../PolicyForm';
import { Consent } from './Consent';
import { MaintenanceSheet } from './MaintenanceSheet';

type Props = {
  isCorporate?: boolean;
  /** The page's name in the analytics. */
  page: string;
  onBack: () => void;
  onQuit: () => void;
  /** The policy is known, and has no account yet. */
  onRegistered: (registration: { uuid: string; phoneNumber: string }) => Promise<void> | void;
};

/** Finds the policy that a registration is for. */
export function PolicyStep({ isCorporate = false, page, onBack, onQuit, onRegistered }: Props) {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const setLoading = useSetLoading();
  const { getData, setData } = useRegistration();
  const isInFront = useIsStillInFront();
  const [isDown, setIsDown] = useState(false);

  async function register({ policyNumber, dateOfBirth, employeeId }: PolicyEntry) {
    if (isCorporate) setData({ policyNumber, dateOfBirth: dateOfBirth?.format(DAY_FIRST), employeeId });
    const answer = await registrationWithPolicy({
      policyHolderType: getData()?.policyHolderType || undefined,
      policyNumber,
      dateOfBirth: dateOfBirth?.format('YYYY-MM-DD'),
      employeeId,
    }).catch((failure) => {
      if (responseOf(failure)?.status !== 503) throw failure;
    });
    if (!isInFront()) return;
    setLoading(false);
    if (!answer || answer.data.lifeLineDown) setIsDown(true);
    else if (answer.status === 200 && answer.data.uuid) await onRegistered(answer.data);
    else tryLater();
  }

  return (
    <>
      <PolicyForm
        header={translate('registration', 'account_registration_title')}
        isCorporate={isCorporate}
        onBack={onBack}
        onClose={() => void linkClick('CloseBtn', `${page}:close`)}
        onQuit={onQuit}
        note={<Consent />}
        button={translate('registration', 'continue_button')}
        onSubmit={register}
      />
      <MaintenanceSheet isVisible={isDown} onClose={() => setIsDown(false)} />
    </>
  );
}
