import { banglaLook, TermsText } from './TermsText';
import { termsBangla } from './termsBangla';

export const ContentVitalisBangla = () => <TermsText parts={termsBangla} look={banglaLook} />;
