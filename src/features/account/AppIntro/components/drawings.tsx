import { Picture, type PictureProps } from '@/ui/photos/Picture';

/** An illustration with a default size that the caller can override. */
const drawing =
  (source: PictureProps['source'], width: number, height: number) =>
  ({ style, ...rest }: Omit<PictureProps, 'source'>) => (
    <Picture source={source} contentFit="contain" {...rest} style={[{ width, height }, style]} />
  );

const logo = require('../pictures/AppIntroSvg.svg');
export const AppIntroSvg = drawing(logo, 276, 28);
export const AppIntroSvgSm = drawing(logo, 216.544, 22);
export const DoctorSvg = drawing(require('../pictures/DoctorSvg.svg'), 244.13, 244.13);
export const BpCheckSvg = drawing(require('../pictures/BpCheckSvg.svg'), 255, 255);
export const MedicineSvg = drawing(require('../pictures/MedicineSvg.svg'), 255, 255);
export const HelloBanglaSvg = drawing(require('../pictures/HelloBanglaSvg.svg'), 219, 219);
