import type { ExternalResource } from '@/services/requests/homeDashboard';

/** Pages of the insurer's own site. */
export const helpfulResources = (site: string): ExternalResource[] => [
  {
    title: 'Premium calculator',
    titleInBd: 'প্রিমিয়াম ক্যালকুলেটর',
    summary: 'What would your cover cost?',
    summaryInBd: 'আপনার বীমার খরচ কত হবে?',
    image: 'TaxSubmission',
    link: { name: 'Calculate', nameInBd: 'হিসাব করুন', url: `${site}/calculator` },
  },
  {
    title: 'Become an agent',
    titleInBd: 'এজেন্ট হোন',
    summary: 'Work with us, near your home.',
    summaryInBd: 'বাড়ির কাছেই আমাদের সাথে কাজ করুন।',
    image: 'Education',
    link: { name: 'Apply', nameInBd: 'আবেদন করুন', url: `${site}/agents` },
  },
  {
    title: 'About Orvanta',
    titleInBd: 'অরভান্তা সম্পর্কে',
    summary: 'Who we are, and how to reach us.',
    summaryInBd: 'আমরা কারা, এবং কীভাবে যোগাযোগ করবেন।',
    image: 'OrvantaLogo',
    link: { name: 'Read more', nameInBd: 'আরও পড়ুন', url: site },
  },
];
