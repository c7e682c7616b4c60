/*
 * Reads the list of support offices and sends a user's message to support. Both go to addresses
 * under the same base, which is put together once when the module loads.
 */
import { config } from '@/config';
import type { PickedDocument } from '@/platform/documentPicker';
import { withFile } from '@/platform/formFile';
import { getData, postData } from '../httpClient';
import { list, type Read, record, required, text } from './readers';

/** Phone numbers are strings; several are separated by commas. */
const office = record(
  {
    name: text,
    addressLine1: text,
    /** May hold "PO Box: " and a number. */
    addressLine2: text,
    contactNumber: text,
    tollFree: text,
    fax: text,
  },
  ['name', 'addressLine1', 'addressLine2', 'contactNumber', 'tollFree'],
);
export type Office = Read<typeof office>;
/**
 * The list is required, so `getOffices` can unwrap it without a fallback of its own.
 */
const offices = record({ data: record({ Offices: required(list(office)) }) });

const support = `${config.API_URL}/support/v1`;

export const getOffices = async (): Promise<Office[]> =>
  offices.read((await getData(`${support}/contact/offices`)).data).data.Offices;

type Message = { name: string; mobileNumber: string; emailId: string; categoryType: string; comments: string };

export async function writeToSupport(
  { name, mobileNumber, emailId, categoryType, comments }: Message,
  documents: PickedDocument[],
) {
  // `||` also catches an empty string, so a blank comment is sent as this sentence.
  const message = {
    name,
    mobileNumber,
    emailId,
    categoryType,
    comments: comments || 'User does not enter any comments',
  };
  const form = new FormData();
  // All the fields travel as one JSON text in a single part, beside the files.
  form.append('writeus', JSON.stringify(message));
  if (!documents.length) await withFile(form, 'file');
  // Documents are added one after another, in their given order, and all under the part name
  // "file".
  for (const { uri, type, name } of documents) await withFile(form, 'file', { path: uri, mime: type, name });
  return postData(`${support}/email-notification`, form, { headers: { 'Content-Type': 'multipart/form-data' } });
}
