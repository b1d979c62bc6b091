/** Builds the app for browsers as customers get it, and serves it on `PORT` together with a local backend. */
import { buildPage, servePage } from './builtPage';

const { COUNTRY = 'cl', PORT = '8081' } = process.env;
const folder = `dist/built/${COUNTRY}`;

buildPage(folder);
import('../backend/main').then(() => servePage(folder, Number(PORT)));
