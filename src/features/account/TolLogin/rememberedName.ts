import { createQueue } from '@/base/createQueue';
import {
  createRememberMeTable,
  deleteRememberMeInfo,
  getRememberMeInfo,
  saveRememberMeInfo,
  updateRememberMeInfo,
} from '@/services/databases/remember';

/** Queued, so that a removal in progress cannot delete the next name. */
const next = createQueue();

async function rows() {
  await createRememberMeTable();
  return getRememberMeInfo();
}

/** The login name that the user left on this phone, if any. */
export const rememberedName = () => next(async () => (await rows())[0]?.goponNam);

const removeAll = (found: { id: number }[]) => Promise.all(found.map(({ id }) => deleteRememberMeInfo(id)));

export const forgetName = () => next(async () => void (await removeAll(await rows())));

/** Only one name is stored; the next launch shows it. */
export const rememberName = (goponNam: string) =>
  next(async () => {
    const [first, ...others] = await rows();
    if (first) await updateRememberMeInfo({ status: true, goponNam }, first.id);
    else await saveRememberMeInfo({ status: true, goponNam });
    await removeAll(others);
  });
