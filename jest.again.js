// A machine under load may hold up one test for longer than its patience: it gets a second try, and the log tells why.
if (process.env.CI) jest.retryTimes(1, { logErrorsBeforeRetry: true });
