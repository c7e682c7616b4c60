import { getLoanReport } from '../../../services/requests/serviceRequests';
import { useAuth } from '../../../state/AuthProvider';
import { useDocument } from '../CustomerPortal/useDocument';

const names = { acknowledgement: 'Acknowledgement_Receipt', application: 'Loan_Application' };

/** Saves what the insurer has on paper of a loan request. */
export function useLoanReport(receiptNumber: string | undefined) {
  const uuid = useAuth().profile?.uuid;
  const save = useDocument();
  return (report: keyof typeof names) => {
    if (uuid && receiptNumber)
      void save(() => getLoanReport(uuid, receiptNumber, report), `${names[report]}-${receiptNumber}`);
  };
}
