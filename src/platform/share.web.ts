import { asked } from './phone';

export const share = async (content: { title: string; message: string }): Promise<unknown> =>
  asked.push({ what: 'share', ...content });
