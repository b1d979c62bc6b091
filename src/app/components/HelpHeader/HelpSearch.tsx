/*
 * Offers a search field for help articles and a dropdown of matches below it. Typing changes the
 * local text, the effect turns a settled text into a search action, and the results come back
 * through the help state. A result refers to its section by id, so the sections and categories of
 * the same state are needed to name it and to open it.
 */
import { pictures } from '@assets';
import { CustomDropdownList } from '@components/CustomDropdownList';
import { CustomTextInput } from '@components/CustomTextInput';
import type { HelpSearchResult } from '@services/models/help';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** The customer has stopped typing for so long. */
const DELAY = 500;

/** Finds articles in all categories. */
export const HelpSearch = () => {
  const dispatch = useAppDispatch();
  const { sections, categories, searchResults, searchResultsLoading } = useAppSelector(({ help }) => help);
  const [text, setText] = useState('');

  // Runs after each change of the text and empties the old results first, so that the list doesn't
  // show matches for an earlier text during the pause.
  useEffect(() => {
    dispatch(helpActions.clearResults());
    if (!text) return;
    // Typing "piz" with 200 ms between the keys starts three timers, but the cleanup cancels the
    // first two, so one search runs, 500 ms after the "z".
    const timer = setTimeout(() => dispatch(helpActions.search(text)), DELAY);
    return () => clearTimeout(timer);
  }, [dispatch, text]);

  const sectionOf = ({ sectionId }: HelpSearchResult) => sections.find(({ id }) => id === sectionId);

  const open = (result: HelpSearchResult) => {
    // The way to the category leads through the section. If either is not loaded, the press only
    // empties the field.
    const categoryId = sectionOf(result)?.categoryId;
    const category = categories.find(({ id }) => id === categoryId);
    setText('');
    if (category)
      dispatch(navigate({ routeName: 'HelpArticles', params: { category, articleId: result.id } }));
  };

  return (
    <View style={styles.search}>
      <CustomTextInput
        value={text}
        onChange={setText}
        placeholder={strings.SEARCH()}
        labelIcon={pictures.ic_forget}
        deactivateIconColor
        showErrorMessage={false}
        showDelete={text !== '' || searchResultsLoading}
        loading={searchResultsLoading}
        onDelete={() => setText('')}
        style={styles.field}
      />
      {text !== '' && searchResults.length > 0 && (
        <CustomDropdownList
          items={searchResults.map(result => ({ ...result, sectionName: sectionOf(result)?.name }))}
          showIcon
          loading={searchResultsLoading}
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
