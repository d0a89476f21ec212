/*
 * Starts the server on PORT or 4001; failure sets exit code 1.
 */
import { createServer } from './index';

createServer()
  .listen(Number(process.env.PORT ?? 4001))
  .catch((error: Error) => {
    console.error(error.message);
    process.exitCode = 1;
  });
