import { installPackages } from './install.mjs';
import { copyReaders } from './readers.mjs';
import { serve } from './servers.mjs';

installPackages();
copyReaders();

/** Live reload for the app and for the local server; Expo prints the code to scan with a phone. */
const port = Number(process.env.PORT ?? 4000);
serve(
  ['tsx', ['watch', 'server/main.ts'], { PORT: String(port + 1) }],
  // The settings in `.env` are a release's.
  ['expo', ['start', '--web', '--port', String(port)], { EXPO_NO_DOTENV: '1' }],
);
