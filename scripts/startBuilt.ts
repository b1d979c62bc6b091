/** Builds the app as customers get it and opens it on `PORT`, with the local backend beside it. */
import { buildPage, servePage } from './builtPage';

const { COUNTRY = 'cl', PORT = '8081' } = process.env;
const folder = `dist/built/${COUNTRY}`;

buildPage(folder);
import('../backend/main').then(() => servePage(folder, Number(PORT)));
