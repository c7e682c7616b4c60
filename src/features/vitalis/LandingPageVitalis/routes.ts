import { lazy } from '@/base/lazy';

/** The screen of the programme's tab. */
export const programmeTab = { LandingPageVitalis: lazy(() => import('./LandingPageVitalis')) };
