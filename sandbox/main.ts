import { accounts } from './data/accounts';
import { CODE } from './data/oneTimeCodes';
import { startSandbox } from './server';

const port = Number(process.env.PORT ?? 4400);

startSandbox(port).then(() => {
  console.log(`\nSandbox at http://localhost:${port}. Accounts (the one-time code is ${CODE}):`);
  for (const { login, password, who } of accounts)
    console.log(`  ${login.padEnd(28)} ${(password ?? 'any').padEnd(12)} ${who}`);
});
