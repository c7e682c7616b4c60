import { open, returnTo } from '@/state/navigation';
import { useFirstVisit } from '@/state/useFirstVisit';
import { BasicSplashScreen } from '@/ui/BasicSplashScreen/BasicSplashScreen';
import { OrvantaToast } from '@/ui/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/ToastPopup/ToastPopup';

export default function MedicinReminderSplashScreen() {
  const visit = useFirstVisit('Medicine Reminder');
  const tellNotSaved = useNotSaved();

  function goOn() {
    OrvantaToast.onPress(); // it may speak of an earlier try
    void visit(() => open('medicineReminder'), tellNotSaved);
  }
  return (
    <>
      <BasicSplashScreen
        headerTitle="Medicine Reminder"
        heading="Medicine Reminder"
        description="Stay on track with your medication set reminders and never miss a dose"
        splashImage={require('./pictures/splash.svg')}
        showDisclaimer={false}
        continueBtnVariant="secondary"
        onClose={() => returnTo('dashboard')}
        onContinue={goOn}
      />
      <ToastPopup />
    </>
  );
}
