/*
 * Offers the search field of the help pages and a dropdown of the articles found. The typed text
 * is local, while the results and the loading flag come from the store, where the search action
 * puts them. The parent decides whether the list may be seen and learns here when the field gets
 * the focus.
 */
import { pictures } from '@assets';
import { CustomDropdownList } from '@components/CustomDropdownList';
import { CustomTextInput } from '@components/CustomTextInput';
import { helpActions } from '@state/help/actions';
import { foundArticlesSelector } from '@state/help/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** The pause after the last key, in milliseconds. */
const DELAY = 500;

/**
 * The list needs this permission, a text and at least one match. Hiding it therefore keeps the
 * text and the results, and a new focus can show them again.
 */
export interface HelpSearchProps {
  /** Whether the results are visible. */
  showsResults: boolean;
  /** Runs when the search field gets the focus. */
  onSearch: () => void;
}

/** Searches the articles of all categories once those have loaded. */
export const HelpSearch = ({ showsResults, onSearch }: HelpSearchProps) => {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(({ help }) => help.searchResultsLoading);
  const found = useAppSelector(foundArticlesSelector);
  const [text, setText] = useState('');

  useEffect(() => {
    dispatch(helpActions.clearResults());
    if (!text) return;
    // Belongs to one run of the effect. The search receives a function instead of the value, so it
    // can ask at any later moment whether its text is still the current one.
    let isOld = false;
    const timer = setTimeout(() => dispatch(helpActions.search(text, () => isOld)), DELAY);
    return () => {
      // Clearing the timer stops a search that hasn't begun, and the flag marks one that is
      // already under way.
      isOld = true;
      clearTimeout(timer);
    };
  }, [dispatch, text]);

  // The route takes the category and the article separately, so the found entry is split here.
  const open = ({ category, ...article }: (typeof found)[number]) => {
    setText('');
    dispatch(navigate({ routeName: 'HelpArticles', params: { category, article } }));
  };

  return (
    <View style={styles.search}>
      <CustomTextInput
        value={text}
        onChange={setText}
        onFocus={onSearch}
        placeholder={strings.SEARCH()}
        labelIcon={pictures.ic_forget}
        deactivateIconColor
        showErrorMessage={false}
        showDelete={text !== '' || isLoading}
        loading={isLoading}
        onDelete={() => setText('')}
        style={styles.field}
      />
      {text !== '' && showsResults && found.length > 0 && (
        <CustomDropdownList
          items={found}
          showIcon
          loading={isLoading}
          onPress={open}
          customStyle={styles.results}
        />
      )}
    </View>
  );
};

const HEIGHT = verticalScale(50);

const styles = StyleSheet.create({
  search: { zIndex: 1 },
  field: {
    height: HEIGHT,
    marginBottom: 0,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  results: { top: HEIGHT + 5 },
});
