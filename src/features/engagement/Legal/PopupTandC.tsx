import type { StyleProp, TextStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useModal } from '@/state/hooks/useModal';
import { CustomModal } from '@/ui/sheets/CustomModal';
import { FontedText } from '@/ui/text/FontedText';
import { PrivacyStatement } from './PrivacyStatement';
import { TandC } from './TandC';

export const legalDocuments = {
  tnc: { title: 'Terms and Conditions', body: <TandC /> },
  privacy: { title: 'Privacy Statement', body: <PrivacyStatement /> },
};
export type LegalDocument = keyof typeof legalDocuments;

const isLegalDocument = (type: string): type is LegalDocument => Object.hasOwn(legalDocuments, type);

type Props = {
  /** "tnc" or "privacy"; any other type renders nothing. */
  type?: string;
  style?: StyleProp<TextStyle>;
  /** For a link inside a control, which would get the presses of a sheet nested in it: the caller renders `LegalPopup`. */
  onPress?: () => void;
};

/** A link that opens a legal document in a sheet. */
export function PopupTandC({ type = 'tnc', style, onPress }: Props) {
  const { isShowing, toggle } = useModal();
  if (!isLegalDocument(type)) return null;
  return (
    <>
      <FontedText
        text={legalDocuments[type].title}
        onTextPress={onPress ?? toggle}
        style={[{ fontFamily: fontFamily.NotoSans.Bold, fontSize: 16, lineHeight: 23, color: COLORS.blue2 }, style]}
      />
      {!onPress && <LegalPopup type={isShowing ? type : undefined} onClose={toggle} />}
    </>
  );
}

/** The document's sheet, visible while `type` is set. */
export const LegalPopup = ({ type, onClose }: { type?: LegalDocument; onClose: () => void }) => (
  <CustomModal showModal={!!type} clickHandler={onClose} modalTitle={type && legalDocuments[type].title}>
    {type && legalDocuments[type].body}
  </CustomModal>
);
