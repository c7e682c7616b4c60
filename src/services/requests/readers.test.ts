import { dictionary, flag, list, nullable, number, optional, type Reader, record, required, text } from './readers';

const hospital = record({ id: required(number), name: text, phones: list(text) });

test.each<[string, Reader<unknown>, unknown, unknown]>([
  ['null in place of a text is empty', text, null, ''],
  ['a record in place of a text is empty', text, {}, ''],
  ['a number in place of a text is its digits', text, 12, '12'],
  ['an amount with commas is read whole', number, '1,500,000.50', 1_500_000.5],
  ['a blank amount is not 0', number, ' ', undefined],
  ['a null amount is not 0', number, null, undefined],
  ['an amount in words is no number', number, 'As per plan', undefined],
  ['an optional flag keeps false', optional(flag), false, false],
  ['an optional record that is a text is missing', optional(hospital), 'none', undefined],
  ['a record in place of a list is an empty list', list(text), {}, []],
  [
    'a list drops null entries and entries without a required field',
    list(hospital),
    [null, { id: null, name: 'A' }, { id: 2, name: null, phones: null }],
    [{ id: 2, name: '', phones: [] }],
  ],
  ['a missing nested record has its fields', record({ data: record({ name: text }) }), '', { data: { name: '' } }],
  ['a dictionary tidies each entry', dictionary(list(text)), { Life: null }, { Life: [] }],
  [
    'nullable and unnamed fields can be sent back as they came',
    record({ email: nullable(text), phone: nullable(text) }),
    { email: null, other: null },
    { email: null, other: null },
  ],
])('reads a response value: %s', (_name, reader, sent, expected) => expect(reader.read(sent)).toStrictEqual(expected));

test.each([{}, '', null, { data: null }, { data: { items: {} } }])(
  'a response of %j fails when the list is required',
  (sent) => {
    const page = record({ data: record({ items: required(list(text)) }) });
    expect(() => page.read(sent)).toThrow('The response lacks its content');
  },
);
