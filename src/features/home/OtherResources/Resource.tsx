import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import type { ExternalResource } from '@/services/requests/homeDashboard';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { EntryCard } from '@/ui/cards/EntryCard/EntryCard';

type Props = { resource: ExternalResource; showPage: (address: string | undefined) => void };

/** A link to one of the insurer's pages. The one about the insurer itself opens a screen of the app. */
export function Resource({ resource, showPage }: Props) {
  const isBangla = useLocalization().language === 'bd';
  const { title, link, image } = resource;
  return (
    <EntryCard
      cardTitle={(isBangla && resource.titleInBd) || title}
      description={(isBangla && resource.summaryInBd) || resource.summary}
      footerText={(isBangla && link.nameInBd) || link.name}
      icon={dashboardIcons[image]}
      onPress={() => (title.toLowerCase() === 'about orvanta' ? open('AboutOrvanta') : showPage(link.url))}
    />
  );
}
