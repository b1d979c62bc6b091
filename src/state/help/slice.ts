import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type {
  Attachment,
  HelpArticle,
  HelpCategory,
  HelpSearchResult,
  HelpSection,
} from '@services/models/help';
import type { Store } from '@services/models/store';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

interface HelpValues {
  sections: readonly HelpSection[];
  categories: readonly HelpCategory[];
  /** The articles of the category that was opened last. */
  articles: readonly HelpArticle[];
  searchResults: readonly HelpSearchResult[];
  /** The help desk's answer to the latest message. */
  contactForm: unknown;
  /** The store that the customer's message is about. */
  contactFormStore: Store | null;
  /** The uploaded pictures, in the order of their upload. */
  attachments: readonly Attachment[];
}

/**
 * The two fields named at the end are filled by plain reducers, not by a fetch. For a fetched
 * field such as sections, the state also has a sectionsError, which HelpValues doesn't list.
 */
const initialState = completeState<HelpValues, 'contactFormStore' | 'attachments'>(
  {
    sections: [],
    categories: [],
    articles: [],
    searchResults: [],
    contactForm: null,
    contactFormStore: null,
    attachments: [],
  },
  ['contactFormStore', 'attachments'],
);

type HelpState = typeof initialState;

const put = putting<HelpState>();

export const helpSlice = createSlice({
  name: '@@HELP',
  initialState,
  reducers: {
    SET_CONTACT_FORM_STORE: put('contactFormStore'),
    RESET_SEARCH_RESULTS: (state: Assignable<HelpState>) => {
      state.searchResults = [];
    },
    CLEAN_ATTACHMENTS: (state: Assignable<HelpState>) => {
      state.attachments = [];
    },
    ADD_ATTACHMENT: (state: Assignable<HelpState>, { payload }: PayloadAction<Attachment>) => {
      // A picture is added when its upload has finished, so of two parallel uploads the faster one
      // comes first.
      state.attachments = [...state.attachments, payload];
    },
    REMOVE_ATTACHMENT: (state: Assignable<HelpState>, { payload }: PayloadAction<Attachment>) => {
      // Compares tokens rather than objects or names, so two pictures with the same file name stay
      // distinct. An unknown token removes nothing.
      state.attachments = state.attachments.filter(({ token }) => token !== payload.token);
    },
  },
  // The default case gets each action that the reducers above don't handle, including those of
  // other slices, hence the prefix.
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@HELP')),
});

export const helpFetches = fetchesOf<HelpState>()('@@HELP', {
  GET_SECTIONS: 'sections',
  GET_CATEGORIES: 'categories',
  GET_ARTICLES: 'articles',
  SEARCH: 'searchResults',
  SEND_CONTACT_FORM: { target: 'contactForm', changes: [] },
});
