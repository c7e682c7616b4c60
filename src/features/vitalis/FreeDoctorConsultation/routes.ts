/*
 * Maps route names to the consultation screens, handing each one to `lazy` as an import function
 * instead of a loaded component. An entry is either that screen alone or an object that adds
 * navigation options.
 */
import { lazy } from '@/base/lazy';

/**
 * Navigation refers to these keys as strings: `useKnownConsultation` opens 'DoctorSelectMember',
 * for example, so a renamed key needs the same change there.
 */
export const consultationRoutes = {
  FreeDoctorSplash: lazy(() => import('./FreeDoctorSplash')),
  AccessTreatment: lazy(() => import('./AccessTreatment')),
  // Swiping back would return to a finished consultation.
  FreeDoctorConsultation: {
    screen: lazy(() => import('./FreeDoctorConsultation')),
    options: { gestureEnabled: false },
  },
  DoctorSelectMember: lazy(() => import('./DoctorSelectMember')),
  DoctorAddMember: lazy(() => import('./DoctorAddMember')),
  SymptomsList: lazy(() => import('./SymptomsList')),
  SymptomsDays: lazy(() => import('./SymptomsDays')),
  SpecialistDoctorConsultation: lazy(() => import('./SpecialistDoctorConsultation')),
  SpecialistConsultationSplash: lazy(() => import('./SpecialistConsultationSplash')),
  FreeDoctorUpgradeSplash: lazy(() => import('./FreeDoctorUpgradeSplash')),
  DoctorChat: lazy(() => import('./DoctorChat')),
  DoctorVideoCall: lazy(() => import('./DoctorVideoCall')),
  PrescriptionHistory: lazy(() => import('./PrescriptionHistory')),
};
