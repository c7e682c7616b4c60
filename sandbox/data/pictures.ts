import { readFileSync } from 'node:fs';

/** An image from `sandbox/data/pictures` as the services send it: bare base64. */
export const picture = (name: string) => readFileSync(`sandbox/data/pictures/${name}.png`, 'base64');
