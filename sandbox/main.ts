import { accounts } from './accounts';
import { startSandbox } from './server';

const port = Number(process.env.PORT ?? 4400);
startSandbox(port).then(() => {
  console.log(`Sandbox: http://localhost:${port}`);
  for (const { login, password, who } of accounts) console.log(`  ${login}  ${password ?? 'any'}  ${who}`);
});
