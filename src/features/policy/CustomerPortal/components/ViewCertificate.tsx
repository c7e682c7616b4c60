import { View } from 'react-native';
import { PDFViewer } from './PDFViewer';

type Props = { title: string; nagivationPolicyData?: unknown };

/** A document in the policy sheet. */
export const ViewCertificate = ({ title, nagivationPolicyData }: Props) => (
  <View style={{ height: '90%', padding: 16 }}>
    <PDFViewer
      baseData={typeof nagivationPolicyData === 'string' ? nagivationPolicyData : undefined}
      fileName={title}
    />
  </View>
);
