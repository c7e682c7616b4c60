import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { AuthProvider } from '../state/AuthProvider';
import { LoaderProvider } from '../state/LoaderProvider';
import { LocalizationProvider } from '../state/LocalizationProvider';
import { bd } from '../translations/bd';
import { en } from '../translations/en';

const textsOf = (language: string) => ({ language, packageMetadata: { ...en, ...bd } });

/** Draws a screen with the real texts. */
export const renderScreen = (screen: ReactElement, { language = 'en' } = {}) =>
  render(screen, {
    wrapper: ({ children }) => (
      <LoaderProvider>
        <LocalizationProvider start={textsOf(language)} load={async (code) => textsOf(code)}>
          <AuthProvider>{children}</AuthProvider>
        </LocalizationProvider>
      </LoaderProvider>
    ),
  });
