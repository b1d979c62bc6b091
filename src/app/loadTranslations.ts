import { BUILD_COUNTRY } from '@constants/countries';
import { i18n } from '@translations/i18n';
import { mergeTables } from '@translations/tables';
import { tables } from './translations';

// Runs on import: some modules read texts while they load, so this one has to be imported before them.
i18n.load(mergeTables(tables, BUILD_COUNTRY));
