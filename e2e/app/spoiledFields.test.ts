import { after } from 'node:test';
import { closeBrowser } from '../support/browser';
import { testSpoiled } from '../support/spoiled';

after(closeBrowser);

/** With these fields intact, the app treats a response as a success and keeps reading it. */
const keep = ['success', 'status', 'id', 'uuid'];

testSpoiled({
  'null for every value': { spoil: 'nullLeaves', keep },
  'null for a quarter of the fields': { spoil: 'someNulls', seed: 1, keep },
  'null for every list': { spoil: 'nullLists' },
  'null in every list': { spoil: 'nullItems' },
});
