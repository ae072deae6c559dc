import fs from 'node:fs';
import path from 'node:path';

const page = fs.readFileSync(path.join(__dirname, 'hostedPage.html'), 'utf8');

/** The stand-in for every hosted page. */
export const hostedPage = () => page;
