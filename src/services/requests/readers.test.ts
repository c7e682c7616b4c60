/*
 * Checks how the readers treat what a server may really send: null, wrong kinds, missing fields
 * and incomplete entries. One table compares values that can be tidied with their expected result,
 * and another lists responses that must fail.
 */
import { dictionary, flag, list, nullable, number, optional, type Reader, record, required, text } from './readers';

const hospital = record({ id: required(number), name: text, phones: list(text) });

// Each row holds a name, a reader, the value sent and the value expected. `toStrictEqual` tells a
// missing key from one set to undefined, so the rows also verify that `record` deletes undefined
// fields. In the content row, the first entry goes because its name is "" and `note` is not among
// the fields that count.
test.each<[string, Reader<unknown>, unknown, unknown]>([
  ['null instead of a string becomes ""', text, null, ''],
  ['an object instead of a string becomes ""', text, {}, ''],
  ['a number instead of a string is converted', text, 12, '12'],
  ['an amount with commas is parsed in full', number, '1,500,000.50', 1_500_000.5],
  ['a blank amount becomes undefined, not 0', number, ' ', undefined],
  ['a null amount becomes undefined, not 0', number, null, undefined],
  ['an amount in words becomes undefined', number, 'As per plan', undefined],
  ['an optional flag keeps false', optional(flag), false, false],
  ['a string instead of an optional record becomes undefined', optional(hospital), 'none', undefined],
  ['an object instead of a list becomes an empty list', list(text), {}, []],
  [
    'a list drops null entries and entries without a required field',
    list(hospital),
    [null, { id: null, name: 'A' }, { id: 2, name: null, phones: null }],
    [{ id: 2, name: '', phones: [] }],
  ],
  [
    'a list keeps an entry that has any of its content',
    list(record({ name: text, phone: text, note: text }, ['name', 'phone'])),
    [{ name: '', note: 'x' }, { phone: '16344' }],
    [{ name: '', phone: '16344', note: '' }],
  ],
  ['a missing nested record gets default fields', record({ data: record({ name: text }) }), '', { data: { name: '' } }],
  ['a dictionary applies its reader to each entry', dictionary(list(text)), { Life: null }, { Life: [] }],
  [
    'nullable and undeclared fields pass through unchanged',
    record({ email: nullable(text), phone: nullable(text) }),
    { email: null, other: null },
    { email: null, other: null },
  ],
])('reads a response value: %s', (_name, reader, sent, expected) => expect(reader.read(sent)).toStrictEqual(expected));

// The list is missing at different depths, and in the last case an object stands in its place.
test.each([{}, '', null, { data: null }, { data: { items: {} } }])(
  'a response of %j fails when the list is required',
  (sent) => {
    // The records around the list are not required themselves. For `{}`, `data` reads like an
    // empty record, and the error comes from `items` inside it.
    const page = record({ data: record({ items: required(list(text)) }) });
    // The call is wrapped in a function so that `expect` can run it and catch the error.
    expect(() => page.read(sent)).toThrow('The response lacks its content');
  },
);
