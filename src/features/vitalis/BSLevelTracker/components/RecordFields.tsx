import { standardSchemaResolver } from '@hookform/resolvers/standard-schema';
import dayjs from 'dayjs';
import { useState } from 'react';
import { Controller, useForm } from 'react-hook-form';
import { getTodayDate } from '@/features/shared/CalendarNavigator/calendar';
import { getFormDataList } from '@/services/requests/bloodSugar';
import { useLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { InputDropdownModal } from '@/ui/choices/InputDropdownModal/InputDropdownModal';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Input } from '@/ui/fields/Input/Input';
import { InputDateSelector } from '@/ui/fields/InputDateSelector/InputDateSelector';
import { DialogBox } from '@/ui/sheets/DialogBox';
import { bslSchema, type RecordForm } from '../bslSchema';

/** `recordTime` is formatted as "hh:mm A". */
type Props = { onSave: (values: RecordForm & { recordTime: string }) => void };

/** The fields of a reading: date, time, time since a meal, and level. */
export function RecordFields({ onSave }: Props) {
  const { language, translate } = useLocalization();
  const [recordTime, setRecordTime] = useState(() => dayjs().format('hh:mm A'));
  const { control, handleSubmit } = useForm<RecordForm>({
    resolver: standardSchemaResolver(bslSchema(translate)),
    mode: 'onChange',
    shouldFocusError: false,
    defaultValues: { recordDate: getTodayDate(), bloodSugarLevel: '', note: '' },
  });
  const timings = useLoad('timings', async () => (await getFormDataList()).data.data.medication_timing);
  const options = (timings.data ?? []).map(({ value = 1, label, labelInBd }) => ({
    value,
    label: (language === 'bd' && labelInBd) || label,
  }));

  return (
    <>
      <Controller
        control={control}
        name="recordDate"
        render={({ field, fieldState }) => (
          <InputDateSelector
            label={translate('bloodsugarlevel', 'field_date')}
            modalLabel="Select a Date"
            modalHeight="auto"
            maximumDate={new Date()}
            value={field.value}
            onChange={field.onChange}
            isError={fieldState.invalid}
            errorMessage={fieldState.error?.message}
            style={{ marginTop: 16 }}
          />
        )}
      />
      <InputDateSelector
        mode="time"
        label={translate('bloodsugarlevel', 'field_time')}
        value={recordTime}
        onChange={setRecordTime}
      />
      <Controller
        control={control}
        name="takeMedicationTimeId"
        render={({ field, fieldState }) => (
          <InputDropdownModal
            label={translate('bloodsugarlevel', 'field_before_after')}
            height="58%"
            data={options}
            customContent={timings.hasFailed && <ListState hasFailed onRetry={timings.reload} />}
            value={field.value}
            onChangeOption={field.onChange}
            isError={fieldState.invalid}
            errorMessage={fieldState.error?.message}
          />
        )}
      />
      <Controller
        control={control}
        name="bloodSugarLevel"
        render={({ field, fieldState }) => (
          <Input
            label={translate('bloodsugarlevel', 'blood_sugar_level')}
            keyboardType="decimal-pad"
            maxLength={4}
            value={field.value}
            onChangeText={field.onChange}
            isError={fieldState.invalid}
            errorMessage={fieldState.error?.message}
          />
        )}
      />
      <Controller
        control={control}
        name="note"
        render={({ field }) => (
          <DialogBox
            label={translate('bloodsugarlevel', 'label_note')}
            height={102}
            maxLength={100}
            bottomTextType="countup"
            showErrMsg={false}
            value={field.value}
            onChangeText={field.onChange}
          />
        )}
      />
      <OrvantaButton
        isFullWidth
        text={translate('bloodsugarlevel', 'label_save')}
        onPress={() => void handleSubmit((values) => onSave({ ...values, recordTime }))()}
      />
    </>
  );
}
