import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

import { installPackages } from './install.mjs';
import { serve } from './servers.mjs';

/**
 * Builds the app, opens it on a phone or in a simulator, and serves it there, with the local server at its side. What
 * else stands in the command line goes on to `expo run:android` and `expo run:ios`.
 */
const [platform, ...options] = process.argv.slice(2);
const port = Number(process.env.PORT ?? 4000);
const serverPort = String(port + 1);

const works = (tool, ...args) => spawnSync(tool, args, { stdio: 'ignore' }).status === 0;

function giveUp(reason) {
  console.error(reason);
  process.exit(1);
}

/** The folder that somebody has named, or that Android Studio takes on Linux, macOS and Windows. */
function findAndroidSdk() {
  const usual = ['Android/Sdk', 'Library/Android/sdk', 'AppData/Local/Android/Sdk'];
  const named = [process.env.ANDROID_HOME, process.env.ANDROID_SDK_ROOT];
  return [...named, ...usual.map((folder) => join(homedir(), folder))].find(
    (folder) => folder && existsSync(join(folder, 'platform-tools')),
  );
}

/** A phone on a cable reaches only the ports that are forwarded to it. Expo does that for the code's. */
function forwardServer(adb) {
  const { stdout } = spawnSync(adb, ['devices'], { encoding: 'utf8', stdio: ['ignore', 'pipe', 'ignore'] });
  for (const [, device] of (stdout ?? '').matchAll(/^(\S+)\tdevice$/gm)) {
    spawnSync(adb, ['-s', device, 'reverse', `tcp:${serverPort}`, `tcp:${serverPort}`], { stdio: 'ignore' });
  }
}

function prepareAndroid() {
  const sdk = findAndroidSdk();
  if (!sdk) giveUp('The Android app needs Android Studio with its SDK. ANDROID_HOME may name the folder.');
  const java = process.env.JAVA_HOME ? join(process.env.JAVA_HOME, 'bin', 'java') : 'java';
  if (!works(java, '-version')) giveUp('The Android app needs a JDK. JAVA_HOME may name its folder.');
  const adb = join(sdk, 'platform-tools', 'adb');
  forwardServer(adb);
  // For phones that are plugged in later.
  setInterval(forwardServer, 5000, adb).unref();
  return { ANDROID_HOME: sdk };
}

function prepareIos() {
  if (process.platform !== 'darwin') giveUp('The iPhone app can be built on a Mac only.');
  if (!works('xcodebuild', '-version'))
    giveUp('The iPhone app needs Xcode, which has to have been opened once.');
}

const tools = platform === 'android' ? prepareAndroid() : prepareIos();
installPackages();

const read = (address) =>
  fetch(`http://localhost:${address}`).then(
    (answer) => answer.text(),
    () => undefined,
  );

// Expo would offer to go on at another port, and the phone look for the local server beside that one.
const served = await read(`${port}/status`);
if (served !== undefined && served !== 'packager-status:running') {
  giveUp(`Port ${port} serves something else, like "npm start". PORT chooses another.`);
}
// The settings in `.env` are a release's.
const settings = options.some((option) => /release/i.test(option)) ? {} : { EXPO_NO_DOTENV: '1' };
// `npm run dev` may have started the server in another terminal.
const hasServer = (await read(serverPort)) !== undefined;
serve(...(hasServer ? [] : [['tsx', ['watch', 'server/main.ts'], { PORT: serverPort }]]), [
  'expo',
  [`run:${platform}`, '--port', String(port), ...options],
  { ...tools, ...settings },
]);
