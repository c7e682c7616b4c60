import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { LoaderProvider } from '@/state/LoaderProvider';
import { LocalizationProvider } from '@/state/LocalizationProvider';
import { bd } from '@/translations/bd';
import { en } from '@/translations/en';

const textsOf = (language: string) => ({ language, packageMetadata: { ...en, ...bd } });

/** Renders a screen with the real texts. */
export function renderScreen(screen: ReactElement, { language = 'en' } = {}) {
  // Loaded late: it reads the sandbox's URL, which a test may just have set.
  const { AuthProvider }: typeof import('@/state/AuthProvider') = require('@/state/AuthProvider');
  return render(screen, {
    wrapper: ({ children }) => (
      <LoaderProvider>
        <LocalizationProvider start={textsOf(language)} load={async (code) => textsOf(code)}>
          <AuthProvider>{children}</AuthProvider>
        </LocalizationProvider>
      </LoaderProvider>
    ),
  });
}
