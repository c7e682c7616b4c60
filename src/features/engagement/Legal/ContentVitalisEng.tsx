import { englishLook, TermsText } from './TermsText';
import { termsEnglish } from './termsEnglish';

export const ContentVitalisEng = () => <TermsText parts={termsEnglish} look={englishLook} />;
