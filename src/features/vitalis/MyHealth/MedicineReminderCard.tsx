import type { ImageProps } from 'expo-image';
import { CardWithImage } from '@/ui/cards/CardWithImage';

type Props = { titleLine1: string; description: string; cardImage: ImageProps['source']; onTextPress: () => void };

/** The way to the medicine reminders, of which the server knows nothing. */
export const MedicineReminderCard = (props: Props) => <CardWithImage {...props} titleLine2="Add Medicine" />;
