import { CardWithImage } from '@/ui/cards/CardWithImage';
import type { PictureProps } from '@/ui/photos/Picture';

type Props = { titleLine1: string; description: string; cardImage: PictureProps['source']; onTextPress: () => void };

/** The way to the medicine reminders, of which the server knows nothing. */
export const MedicineReminderCard = (props: Props) => <CardWithImage {...props} titleLine2="Add Medicine" />;
