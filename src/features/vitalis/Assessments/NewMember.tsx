import type { ComponentProps } from 'react';
import { MemberEditor } from '@/features/account/ManageFamilyMembers/MemberEditor';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';

type Props = Pick<ComponentProps<typeof MemberEditor>, 'onSaved' | 'quitTexts'>;

/** The form that adds a family member for a health tool. `onSaved` opens the tool. */
export function NewMember({ onSaved, quitTexts }: Props) {
  const { translate } = useLocalization();
  return (
    <MemberEditor
      defaultButtonName={false}
      quitTexts={
        quitTexts ?? {
          title: translate('bmicalculator', 'exit_modal_header'),
          description: translate('bmicalculator', 'exit_modal_description'),
          button: translate('bmicalculator', 'quit_modal_button'),
        }
      }
      onQuit={goBack}
      onSaved={onSaved}
    />
  );
}
