import { CardWithImage } from '@/ui/cards/CardWithImage';
import type { PictureProps } from '@/ui/photos/Picture';

type Props = { titleLine1: string; description: string; cardImage: PictureProps['source']; onTextPress: () => void };

/** Links to the medicine reminders, for which the server has no data. */
export const MedicineReminderCard = (props: Props) => <CardWithImage {...props} titleLine2="Add Medicine" />;
