import fs from 'node:fs';
import deployment from '../../deployment/settings.json';

/** The phone and the back end take the settings that the bundles were built with. */
const FILE = 'build/settings.json';
if (fs.existsSync(FILE)) Object.assign(deployment, JSON.parse(fs.readFileSync(FILE, 'utf8')));
