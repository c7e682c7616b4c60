import { after } from 'node:test';
import { closeBrowser } from './browser';
import { testSpoiled } from './spoiled';

after(closeBrowser);

testSpoiled({
  'an error': { spoil: 'error' },
  'no connection': { spoil: 'offline' },
  'a web page': { spoil: 'webPage' },
  'an empty object': { spoil: 'empty' },
  'no content': { spoil: 'noContent' },
});
