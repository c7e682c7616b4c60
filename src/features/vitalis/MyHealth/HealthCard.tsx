/*
 * Picks the right card for a health entry and wires its tap to navigation. Water entries go to
 * their own card, the medicine reminder gets a card without results, and the others show what
 * `getResult` makes of them. The category found from the English name decides which route opens.
 */
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import { useAuth } from '@/state/AuthProvider';
import type { Member } from '@/state/hooks/useFamilyMembers';
import { useLocalization } from '@/state/LocalizationProvider';
import { openByName } from '@/state/navigation';
import { CardWithImage } from '@/ui/cards/CardWithImage';
import { getResult } from './getResult';
import { MedicineReminderCard } from './MedicineReminderCard';
import { categorize, getNavigations, type ToolCategory } from './tools';
import { WaterReminderFromHealth } from './WaterReminderFromHealth';
import { type HealthEntry, isWaterCard } from './waterCard';

type Props = {
  entry: HealthEntry;
  /** The blood-sugar tracker opens on one of them. */
  members: Member[];
  /** Where the tool returns to. */
  origin: { prevRoute: string; tabName?: string };
  /** Called when a tool is opened. */
  onOpen: (category: ToolCategory) => void;
};

/** A health tool with its latest result; a tap opens it. */
export function HealthCard({ entry, members, origin, onOpen }: Props) {
  const { profile } = useAuth();
  const texts = useLocalization();
  const isBangla = texts.language === 'bd';
  // Stands after the hooks, which must run in the same order on each render. Past this line the
  // entry is an ordinary health tool.
  if (isWaterCard(entry)) return <WaterReminderFromHealth item={entry} />;

  function openTool() {
    const category = categorize(entry.name);
    // A name that matches no tool makes the tap do nothing.
    if (!category) return;
    openByName(...getNavigations(category, profile, members, origin));
    onOpen(category);
  }
  // Both card kinds below share these props; the English name is the fallback when there is no
  // Bangla one.
  const card = {
    titleLine1: (isBangla && entry.nameInBd) || entry.name,
    cardImage: dashboardIcons[entry.image ?? ''],
    onTextPress: openTool,
  };
  // Matches the English name even when the Bangla title is shown.
  if (entry.name.includes('Medicine Reminder'))
    return <MedicineReminderCard {...card} description="No medicine added" />;
  return (
    <CardWithImage
      {...card}
      toolName={entry.name}
      titleLine2={isBangla ? entry.urlNameInBd : entry.urlName}
      description="No Data"
      data={getResult(entry, texts)}
    />
  );
}
