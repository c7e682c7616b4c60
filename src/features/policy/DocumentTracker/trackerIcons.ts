import Banknote from 'lucide-react-native/icons/banknote';
import FileCheckCorner from 'lucide-react-native/icons/file-check-corner';
import FileText from 'lucide-react-native/icons/file-text';
import ListChecks from 'lucide-react-native/icons/list-checks';
import PackageCheck from 'lucide-react-native/icons/package-check';
import SearchCheck from 'lucide-react-native/icons/search-check';
import Truck from 'lucide-react-native/icons/truck';

/** The step icons, shared by the document and request trackers. */
export const trackerIcons = {
  reviewIcon: SearchCheck,
  policyAcceptedIcon: FileCheckCorner,
  documentIcon: FileText,
  carIcon: Truck,
  deliveryIcon: PackageCheck,
  paymentIcon: Banknote,
  completedIcon: ListChecks,
};
