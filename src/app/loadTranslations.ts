import app from '@translations/app';
import home from '@translations/home';
import { i18n } from '@translations/i18n';
import type { Texts } from '@translations/tables';
import { mergeObjects } from '@utils/records';

// Runs on import: some modules read texts while they load, so this one has to be imported before them.
i18n.load(mergeObjects<Texts>([home, app]));
