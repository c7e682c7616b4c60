import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { log } from '@/base/log';
import type { Namespace, PackageMetadata, TextKey } from '@/translations';

export const LANGUAGES = { EN: 'en', BD: 'bd' } as const;

type Translate = <N extends Namespace>(namespace: N, key: TextKey<N>) => string;
export type Texts = { language: string; packageMetadata: PackageMetadata };

/** A missing text shows its key in capitals, never the other language. */
const keyInCapitals = (key: string) => key.replace(/([a-z])(?=[A-Z])/g, '$1_').toUpperCase();

export function lookup({ packageMetadata, language }: Texts, namespace: string, key: string) {
  if (!namespace) {
    log('NO LOCALIZATION DATA INITIALISED');
    return undefined;
  }
  const entry = `${namespace.toLowerCase()}_${language}`;
  const load = Object.hasOwn(packageMetadata, entry) ? packageMetadata[entry] : undefined;
  if (!load || typeof key !== 'string') {
    log(`Translations file not found for::: ${namespace}`);
    return undefined;
  }
  const texts = load();
  return (Object.hasOwn(texts, key) && texts[key]) || keyInCapitals(key);
}

/** For a key that is only known at run time, such as one made from a server's value. The compiler cannot check it. */
export const translateComputed = <N extends Namespace>(translate: Translate, namespace: N, key: string) =>
  translate(namespace, key as TextKey<N>);

const Context = createContext({
  language: LANGUAGES.EN as string,
  changeLanguage: async (_code: string) => {},
  translate: ((_namespace: string, _key: string) => undefined) as unknown as Translate,
});

export const useLocalization = () => useContext(Context);

type Props = { start: Texts; load: (language: string) => Promise<Texts>; children: ReactNode };

/** Holds the texts of one language, which are loaded before they are shown so that a lookup never waits. */
export function LocalizationProvider({ start, load, children }: Props) {
  const [texts, setTexts] = useState(start);
  const translate = ((namespace: string, key: string) => lookup(texts, namespace, key)) as Translate;
  const wanted = useRef(start.language);

  async function changeLanguage(code: string) {
    wanted.current = code;
    const next = await load(code);
    if (wanted.current !== code) return; // the user has chosen again meanwhile
    // New texts re-render every screen, including covered ones.
    setTexts((shown) => (shown.language === code ? shown : next));
  }
  return <Context value={{ language: texts.language, changeLanguage, translate }}>{children}</Context>;
}
