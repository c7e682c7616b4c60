import { config } from '@/config';
import { call, send } from './call';
import { flag, list, type Read, type Reader, record, required, text, textOrNumber } from './readers';

const healthMartVendor = record(
  {
    id: textOrNumber,
    vendorTitle: text,
    description: text,
    /** A PNG image as bare base64. */
    vendorLogo: text,
    url: text,
  },
  ['vendorTitle', 'description', 'vendorLogo', 'url'],
);
export type HealthMartVendor = Read<typeof healthMartVendor>;

/** `category`: a health-mart category, or "category", "vendor", "offer" and "book_free_consultation" of the offers. */
export type VendorVisitLog = { uuid?: string; vendorId?: string | number; category: string };

const medEasyProduct = record(
  {
    id: required(textOrNumber),
    medicine_name: text,
    strength: text,
    generic_name: text,
    /** Only the first counts. A price is written in taka, as a number or as a text. */
    unit_prices: list(record({ price: textOrNumber, unit_size: textOrNumber, unit: text })),
  },
  ['medicine_name', 'generic_name'],
);
export type MedEasyProduct = Read<typeof medEasyProduct>;

const listed = <Item>(item: Reader<Item>) => record({ success: required(flag), data: list(item) });

export const getVendor = (category: string, language: string) =>
  send('GET', `${config.API_URL}/health-mart/v1/vendors/get`, {
    query: { category, 'language-code': language },
    read: listed(healthMartVendor),
  });

export const saveVendorVisitedLog = (body: VendorVisitLog) =>
  call('POST', 'loginBanner', 'saveVendorVisitedLog', { body, read: record({ success: flag }) });

export const searchMedicines = (searchItem: string) =>
  call('GET', 'loginBanner', 'getSearchData', { query: { searchItem }, read: listed(medEasyProduct) });

export const getProductsByCategory = ({ category, from, to }: { category: string; from: number; to: number }) =>
  call('GET', 'loginBanner', 'getProducts', { query: { category, from, to }, read: listed(medEasyProduct) });
