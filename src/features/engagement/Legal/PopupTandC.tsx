import type { StyleProp, TextStyle } from 'react-native';
import { COLORS } from '../../../base/palette';
import { fontFamily } from '../../../base/theme';
import { CustomModal } from '../../../ui/CustomModal/CustomModal';
import { FontedText } from '../../../ui/FontedText/FontedText';
import { PrivacyStatement } from './PrivacyStatement';
import { TandC } from './TandC';

export const legalDocuments = {
  tnc: { title: 'Terms and Conditions', body: <TandC /> },
  privacy: { title: 'Privacy Statement', body: <PrivacyStatement /> },
};
export type LegalDocument = keyof typeof legalDocuments;

type LinkProps = { type?: LegalDocument; onPress: () => void; style?: StyleProp<TextStyle> };

/** The link to a document, for the flow of a sentence. A phone draws no sheet from there: see `LegalPopup`. */
export const PopupTandC = ({ type = 'tnc', onPress, style }: LinkProps) => (
  <FontedText
    text={legalDocuments[type].title}
    onTextPress={onPress}
    style={[{ fontFamily: fontFamily.NotoSans.Bold, fontSize: 16, lineHeight: 23, color: COLORS.blue2 }, style]}
  />
);

/** The sheet with the document, while there is one. */
export const LegalPopup = ({ type, onClose }: { type?: LegalDocument; onClose: () => void }) => (
  <CustomModal showModal={!!type} clickHandler={onClose} modalTitle={type && legalDocuments[type].title}>
    {type && legalDocuments[type].body}
  </CustomModal>
);
