import { lazy } from '@/base/lazy';

export const medicineReminderRoutes = {
  medicineReminderSplash: lazy(() => import('./MedicinReminderSplashScreen')),
  medicineReminder: lazy(() => import('./MedicineReminder')),
  addMedicineReminder: lazy(() => import('./AddMedicineReminder')),
  MedicineCard: lazy(() => import('./MedicineCard')),
};
