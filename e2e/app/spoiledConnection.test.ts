import { after } from 'node:test';
import { closeBrowser } from '../support/browser';
import { testSpoiled } from '../support/spoiled';

after(closeBrowser);

testSpoiled({
  'an error': { spoil: 'error' },
  'no connection': { spoil: 'offline' },
  'a web page': { spoil: 'webPage' },
  'an empty object': { spoil: 'empty' },
  'no content': { spoil: 'noContent' },
});
