import type { Office } from '../../../services/requests/support';

const POST_BOX = 'po box:';

/** The second address line holds the post box, or belongs to the address. */
export function officeAddress({ name = '', addressLine1 = '', addressLine2 }: Office) {
  const rest = addressLine2 ?? '';
  const [, postBox] = rest.toLowerCase().split(POST_BOX);
  const lines = [name, addressLine1, postBox === undefined ? rest : ''];
  return { address: lines.filter(Boolean).join(', '), postBox: postBox?.trim() ?? '' };
}
