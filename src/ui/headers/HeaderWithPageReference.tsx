/*
 * Configures TallHeader with its own picture and shows the section's name where step headers have
 * their counter.
 */
import { percentage } from '@/ui/feedback/ProgressBar/percentage';
import { headerImages } from './HeaderPicture/headerImages';
import { TallHeader } from './TallHeader/TallHeader';

type Props = {
  title?: string;
  /** The section's name, above the title. */
  pageRef?: string;
  /** The maximum number of lines for the title. */
  titleLine?: number;
  currentStep?: number;
  finalStep?: number;
  showProgressBar?: boolean;
  showBackButton?: boolean;
  onPressBack?: () => void;
  showCloseButton?: boolean;
  onPressClose?: () => void;
};

export function HeaderWithPageReference({
  title = 'Insert Title',
  pageRef = '',
  titleLine = 3,
  currentStep,
  finalStep,
  showProgressBar = false,
  ...buttons
}: Props) {
  // A title of one line gets at least 172 points. From two lines on, the 0 applies and the texts
  // alone set the height. An empty `pageRef` leaves out the caption.
  return (
    <TallHeader
      picture={headerImages.BgHeaderWithPageRef}
      buttons={buttons}
      counter={pageRef}
      title={title}
      titleLine={titleLine}
      heights={[172, 0]}
      progress={showProgressBar ? { percentage: percentage(currentStep, finalStep) } : undefined}
    />
  );
}
