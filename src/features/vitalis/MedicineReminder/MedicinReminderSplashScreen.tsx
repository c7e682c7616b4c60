import { useFirstVisit } from '@/state/hooks/useFirstVisit';
import { open, returnTo } from '@/state/navigation';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { BasicSplashScreen } from '@/ui/pages/BasicSplashScreen';

export default function MedicinReminderSplashScreen() {
  const visit = useFirstVisit('Medicine Reminder');
  const tellNotSaved = useNotSaved();

  function goOn() {
    OrvantaToast.onPress(); // dismisses the toast of an earlier attempt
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
