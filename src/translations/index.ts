import type { en } from './en';

/** Entries such as `login_en`: each builds its dictionary on the first call. */
export type PackageMetadata = Record<string, () => Record<string, string>>;

/** One language at a time: a browser fetches only the texts that it shows. */
const packageMetadata: Record<string, () => Promise<PackageMetadata>> = {
  en: async () => (await import('./en')).en,
  bd: async () => (await import('./bd')).bd,
};

/** An unknown language has no texts. */
export async function loadTexts(language: string) {
  const load = Object.hasOwn(packageMetadata, language) ? packageMetadata[language] : undefined;
  return { language, packageMetadata: (await load?.()) ?? {} };
}

type Index = typeof en;
export type Namespace = keyof Index extends infer N ? (N extends `${infer Name}_en` ? Name : never) : never;
export type TextKey<N extends Namespace> = keyof ReturnType<Index[`${N}_en`]>;
