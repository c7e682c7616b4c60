import { Hono } from 'hono';
import type { Office } from '@/services/requests/support';

const offices: Partial<Office>[] = [
  {
    name: 'Kathmandu Head Office',
    addressLine1: 'Durbar Marg 12, Kathmandu',
    addressLine2: 'PO Box: 4512',
    contactNumber: '+977 1 0000010,+977 1 0000011',
    tollFree: '1660 00 00000',
    fax: '+977 1 0000012',
  },
  {
    name: 'Pokhara Branch',
    addressLine1: 'Lakeside 6',
    addressLine2: 'Pokhara',
    contactNumber: '+977 61 000020',
    tollFree: '1660 00 00000',
  },
];

/** The help pages of the second market. They need no login. */
export const supportService = new Hono()
  .basePath('/support/v1')
  .get('/contact/offices', (c) => c.json({ data: { Offices: offices } }))
  .post('/email-notification', async (c) => {
    const form = await c.req.formData();
    const { name, mobileNumber, emailId, categoryType, comments } = JSON.parse(String(form.get('writeus') ?? '{}'));
    const isComplete = name && /^\d{10}$/.test(mobileNumber) && emailId && categoryType && comments;
    return isComplete ? c.json({ success: true }) : c.json({ errDesc: 'A field is missing.' }, 400);
  });
