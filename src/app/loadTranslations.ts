import app from '@translations/app';
import home from '@translations/home';
import { i18n } from '@translations/i18n';
import type { Texts } from '@translations/tables';
import { mergeObjects } from '@utils/records';

// This runs on import. It must be imported before modules that read texts while they load.
i18n.load(mergeObjects<Texts>([home, app]));
