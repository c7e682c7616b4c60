import { HoppingDots } from '@/ui/PreLoader/HoppingDots';

export const PreLoaderSmall = () => <HoppingDots size={0.02125} />;
