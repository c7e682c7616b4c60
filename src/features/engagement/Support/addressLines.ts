import type { Office } from '@/services/requests/support';

const POST_BOX = 'po box:';

/** The second address line holds the post box, or belongs to the address. */
export function officeAddress({
  name,
  addressLine1,
  addressLine2,
}: Pick<Office, 'name' | 'addressLine1' | 'addressLine2'>) {
  const [, postBox] = addressLine2.toLowerCase().split(POST_BOX);
  const lines = [name, addressLine1, postBox === undefined ? addressLine2 : ''];
  return { address: lines.filter(Boolean).join(', '), postBox: postBox?.trim() ?? '' };
}
