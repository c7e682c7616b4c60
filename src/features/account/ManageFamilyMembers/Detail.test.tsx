import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '@/testing/renderScreen';
import { Detail } from './Detail';

const save = jest.fn();
const nothing = () => {};
const form = (memberDetail?: object) => (
  <Detail
    memberDetail={memberDetail}
    onSaveFamilyMember={save}
    onProfilePhotoPress={nothing}
    onProfilePhotoChange={nothing}
    closeModal={nothing}
    closeHandler={nothing}
  />
);
const ayesha = {
  id: 101,
  firstName: 'Ayesha',
  lastName: null,
  dateOfBirth: '12/04/1988',
  relationship: 'Spouse',
  gender: 'Female',
  height: 5.58,
  weight: 58,
};

test('a loaded member fills the form, a new photo keeps the fields, and saving returns the stored values', async () => {
  const { rerender } = renderScreen(form(), { language: 'bd' });
  rerender(form(ayesha));
  expect(screen.getByRole('button', { name: 'সম্পর্ক, স্বামী/স্ত্রী' })).toBeTruthy();
  fireEvent.changeText(screen.getByLabelText('নামের প্রথম অংশ'), 'Aisha');
  rerender(form({ ...ayesha, profilePhoto: 'AAAA' }));
  fireEvent.press(screen.getByRole('button', { name: 'সেভ করুন' }));
  await waitFor(() => expect(save).toHaveBeenCalled());
  expect(save.mock.calls).toEqual([
    [
      {
        id: 101,
        firstName: 'Aisha',
        lastName: null,
        dob: '04/12/1988',
        relationship: 'Spouse',
        describeRelationship: null,
        gender: 'Female',
        feet: '5',
        inch: '7',
        height: '5.58',
        weight: '58',
      },
    ],
  ]);
});
