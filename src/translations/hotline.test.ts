import { config } from '@/config';
import { bd } from './bd';
import { en } from './en';

test('the texts name the hotline that the app dials', () => {
  const texts = Object.values({ ...en, ...bd }).flatMap((load) => Object.values<string>(load()));
  const numbers = texts
    .map((text) => text.replace(/[০-৯]/g, (digit) => `${digit.charCodeAt(0) - 0x9e6}`))
    .flatMap((text) => text.match(/(?<![\d,.+-])\d{5}(?![\d,.])/g) ?? []); // short numbers are hotlines here
  expect([...new Set(numbers)]).toEqual([config.HOTLINE]);
});
