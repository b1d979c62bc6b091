import app from '@translations/app';
import home from '@translations/home';
import { i18n } from '@translations/i18n';
import { mergeTables } from '@translations/tables';

// Runs on import: some modules read texts while they load, so this one has to be imported before them.
i18n.load(mergeTables([home, app]));
