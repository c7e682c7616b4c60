import type { MembershipTier } from '@/base/profile';
import type { ShortcutIcon } from '@/features/shared/EntryRules/membershipIcons';

const titles = {
  'Free Audio Consultation': 'বিনামূল্যে অডিও পরামর্শ',
  'Free Video Consultation': 'বিনামূল্যে ভিডিও পরামর্শ',
  'Free Chat Consultation': 'বিনামূল্যে চ্যাট পরামর্শ',
  'Life Card': 'লাইফ কার্ড',
  'Specialist Consultation': 'বিশেষজ্ঞ পরামর্শ',
};

const listed = (membership: MembershipTier, images: [image: string, title: keyof typeof titles][]): ShortcutIcon[] =>
  images.map(([image, title], index) => ({
    module: 'Dashboard',
    category: 'upgrade_icon',
    subCategory: 'Premium',
    membership,
    type: 'link',
    urlType: 'internal',
    position: index + 1,
    image,
    title,
    titleInBd: titles[title],
  }));

/** The services that a higher tier unlocks. */
export const upgradeIcons = {
  Basic: listed('Basic', [
    ['FreeAudioConsultation', 'Free Audio Consultation'],
    ['FreeVideoConsultation', 'Free Video Consultation'],
    ['FreeChatConsultation', 'Free Chat Consultation'],
    ['LifeCard', 'Life Card'],
    ['SpecialistConsultation', 'Specialist Consultation'],
  ]),
  Standard: listed('Standard', [
    ['FreeVideoInverted', 'Free Video Consultation'],
    ['FreeAudioInverted', 'Free Audio Consultation'],
    ['FreeChatInverted', 'Free Chat Consultation'],
  ]),
};
