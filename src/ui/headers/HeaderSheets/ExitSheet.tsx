import { ValidationModal } from '@/ui/sheets/ValidationModal';

export type ExitSheetProps = {
  isAsking: boolean;
  hide: () => void;
  continueHandler?: () => void;
  exitHandler?: () => void;
};

/** Asks before a page with unsaved entries is left. Closing the sheet in any way means to stay. */
export function ExitSheet({ isAsking, hide, continueHandler, exitHandler }: ExitSheetProps) {
  const answer = (then?: () => void) => () => {
    hide();
    then?.();
  };
  return (
    <ValidationModal
      showModal={isAsking}
      title="Are you sure you want to exit?"
      description="You will lose the data that you have entered."
      primaryButtonText="Continue"
      onPrimaryButtonPress={answer(continueHandler)}
      secondaryButtonText="Exit"
      onSecondaryButtonPress={answer(exitHandler)}
      clickHandler={answer(continueHandler)}
    />
  );
}
