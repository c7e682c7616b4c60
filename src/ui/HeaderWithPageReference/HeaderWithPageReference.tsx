import { headerImages } from '../HeaderPicture/headerImages';
import { percentage } from '../ProgressBar/percentage';
import { TallHeader } from '../TallHeader/TallHeader';

type Props = {
  title?: string;
  /** The section's name, above the title. */
  pageRef?: string;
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
  currentStep,
  finalStep,
  showProgressBar = false,
  ...buttons
}: Props) {
  return (
    <TallHeader
      picture={headerImages.BgHeaderWithPageRef}
      buttons={buttons}
      counter={pageRef}
      title={title}
      titleLine={3}
      heights={[172, 0]}
      progress={showProgressBar ? { percentage: percentage(currentStep, finalStep) } : undefined}
    />
  );
}
