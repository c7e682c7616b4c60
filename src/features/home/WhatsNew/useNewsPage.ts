import { useRef, useState } from 'react';
import { openOutside } from '@/features/home/DashBoard/openTarget';
import type { WhatsNewItem } from '@/services/requests/homeDashboard';
import { open } from '@/state/navigation';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';

/** A news item's web page, for `ModalWithWebview`. Links in the page open outside the app. */
export function useNewsPage(source?: 'WhatsNew') {
  const { show, hide, sheet } = useWebPage();
  const [hasConsultation, setHasConsultation] = useState(false);
  /** The web view may report the new URL several times. */
  const hasLeft = useRef(false);

  function showNews({ link, isButtonAvailable = false }: Pick<WhatsNewItem, 'link' | 'isButtonAvailable'>) {
    hasLeft.current = false;
    setHasConsultation(isButtonAvailable);
    show(link.url);
  }
  function leave() {
    hasLeft.current = true;
    hide();
  }
  return {
    showNews,
    sheet: {
      ...sheet,
      isLeadGenButton: hasConsultation,
      leadGenButtonText: 'Book a free insurance consultation',
      onClickLeadGenBtn() {
        hide();
        open('LeadGenForm', { membership: 'Premium', source });
      },
      onLeave: leave,
      onNavigationStateChange({ url }: { url: string }) {
        if (hasLeft.current || isSamePage(url, sheet.hyperlink)) return;
        leave();
        openOutside(url);
      },
    },
  };
}

/** Web views report "https://a.example" as "https://a.example/", and an empty page before the first one. */
function isSamePage(reported: string, asked: string) {
  return reported.startsWith('about:') || normal(reported) === normal(asked);
}

function normal(address: string) {
  try {
    const { origin, pathname, search } = new URL(address);
    return origin + pathname.replace(/\/$/, '') + search;
  } catch {
    return address;
  }
}
