import en from '@/translations/en/bloodsugarlevel';
import { bslSchema, sentLevel } from './bslSchema';

const translate = ((_namespace: string, key: keyof typeof en) => en[key] ?? key) as Parameters<typeof bslSchema>[0];

const form = {
  recordDate: '01/03/2024',
  bloodSugarLevel: '5.6',
  takeMedicationTimeId: { value: 1, label: 'Before Breakfast' },
  note: '',
};

test.each<[Partial<Record<keyof typeof form, unknown>>, string[]]>([
  [{}, []],
  [{ bloodSugarLevel: '', takeMedicationTimeId: undefined }, [en.empty_error_message, en.empty_error_message]],
  [{ bloodSugarLevel: '.5' }, [en.field_before_after_error]],
  [{ bloodSugarLevel: '5.' }, [en.field_before_after_error]],
  [{ bloodSugarLevel: '-5' }, [en.field_before_after_error]],
  [{ bloodSugarLevel: '0.5' }, [en.blood_sugar_level_error]],
  [{ bloodSugarLevel: '1' }, []],
  [{ recordDate: '' }, [en.empty_error_message]],
  [{ recordDate: '02/30/2024' }, ['invalid_date']],
  [{ recordDate: '01/03/2999' }, ['invalid_date']],
])('validates the record form with %j', (change, messages) => {
  const { error } = bslSchema(translate).safeParse({ ...form, ...change });
  const firstOfEachField = Object.values(error?.flatten().fieldErrors ?? {}).map(([message]) => message);
  expect(firstOfEachField).toEqual(messages);
});

test.each(['7.25 7.3', '5.55 5.5', '12.0 12.0', '12 12', '0012 0012'])(
  'formats the level for the request (typed, sent): %s',
  (pair) => {
    const [typed = '', sent] = pair.split(' ');
    expect(sentLevel(typed)).toBe(sent);
  },
);
