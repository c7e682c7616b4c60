import { getShortcutIcons, shownShortcuts } from './shortcuts';

const translate = ((_namespace: string, key: string) => key) as Parameters<typeof getShortcutIcons>[1];
const shortcuts = getShortcutIcons({ policyNumber: '1' }, translate);
const rest =
  'My Agent, Premium Certificate, Service Request Tracker, Online Submission, Pay Now, Last E-Receipt, Others Certificate, Refer A Friend';
const titles = (known: Parameters<typeof shownShortcuts>[1]) =>
  shownShortcuts(shortcuts, known)
    .filter(({ isPending }) => !isPending)
    .map(({ title }) => title);

test('a policy shows only the shortcuts that apply to it', () => {
  expect(titles({ bonusStatement: null, annualStatement: null, statusFlag: '31' }).join(', ')).toBe(rest);
  expect(titles({ bonusStatement: 'pdf', annualStatement: 'pdf', statusFlag: '23' })).toHaveLength(11);
});

test('shortcuts whose data is still loading keep their place and cannot be pressed', () => {
  expect(titles({}).join(', ')).toBe(rest);
  expect(shownShortcuts(shortcuts, {})).toHaveLength(11);
});
