/*
 * The launch screen's hopping dots, at one fixed size.
 */
import { HoppingDots } from '@/ui/feedback/PreLoader/HoppingDots';

export const PreLoaderSmall = () => <HoppingDots size={0.02125} />;
