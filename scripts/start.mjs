import { buildWebApp } from './build.mjs';
import { installPackages } from './install.mjs';
import { serve } from './servers.mjs';

installPackages();
buildWebApp();
serve(['tsx', ['scripts/serve.ts']]);
