import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { bd } from '@/translations/bd';
import { useOwnTexts } from './hooks/useOwnTexts';
import { LocalizationProvider, translateComputed, useLocalization } from './LocalizationProvider';

const inLanguage = (language: string) => {
  const texts = { language, packageMetadata: bd };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <LocalizationProvider start={texts} load={async () => texts}>
      {children}
    </LocalizationProvider>
  );
  return { wrapper };
};

// The type check enforces the expected errors.
test('an unknown key or namespace does not compile, and a missing text shows its key in capitals', async () => {
  const { translate } = (await renderHook(useLocalization, inLanguage('bd'))).result.current;
  // @ts-expect-error unknown key
  expect(translate('login', 'no_such_key')).toBe('NO_SUCH_KEY');
  // @ts-expect-error unknown namespace
  expect(translate('nowhere', 'title')).toBeUndefined();
  expect(translateComputed(translate, 'login', 'no_such_key')).toBe('NO_SUCH_KEY');
});

test.each([
  ['en', 'Yes'],
  ['bd', 'হ্যাঁ'],
])('own texts follow the language %s, and Bangla must have the shape of English', async (language, yes) => {
  const { result } = await renderHook(
    // @ts-expect-error `no` is missing in Bangla
    () => useOwnTexts({ en: { yes: 'Yes', no: 'No' }, bd: { yes: 'হ্যাঁ' } }),
    inLanguage(language),
  );
  expect(result.current.yes).toBe(yes);
});
