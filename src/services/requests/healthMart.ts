import { config } from '../../config';
import { call, send } from './call';

export type HealthMartVendor = {
  id: string | number;
  vendorTitle: string;
  description: string;
  /** A PNG picture as bare base64. */
  vendorLogo: string;
  url: string;
};
/** `category`: a health-mart category, or "category", "vendor", "offer" and "book_free_consultation" of the offers. */
export type VendorVisitLog = { uuid?: string; vendorId: string | number; category: string };
export type MedEasyProduct = {
  id: string | number;
  medicine_name: string;
  strength: string;
  generic_name: string;
  /** Only the first counts. A price is written in taka, as a number or as a text. */
  unit_prices: { price: number | string; unit_size: number; unit: string }[];
};
type Listed<Item> = { success: boolean; data?: Item[] };

export const getVendor = (category: string, language: string) =>
  send<Listed<HealthMartVendor>>('GET', `${config.API_URL}/health-mart/v1/vendors/get`, {
    query: { category, 'language-code': language },
  });

export const saveVendorVisitedLog = (body: VendorVisitLog) =>
  call<{ success: boolean }>('POST', 'loginBanner', 'saveVendorVisitedLog', { body });

export const searchMedicines = (searchItem: string) =>
  call<Listed<MedEasyProduct>>('GET', 'loginBanner', 'getSearchData', { query: { searchItem } });

export const getProductsByCategory = ({ category, from, to }: { category: string; from: number; to: number }) =>
  call<Listed<MedEasyProduct>>('GET', 'loginBanner', 'getProducts', { query: { category, from, to } });
