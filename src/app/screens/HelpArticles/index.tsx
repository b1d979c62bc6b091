/*
 * Loads the articles of the category given by the navigation and lists them, keeping the id of the
 * open one as state. A press sets or clears that id, and an article found by search sets it from
 * outside. When an answer has opened, its item calls reveal, which scrolls the page; for this,
 * HelpPage must get the scrolling properties of the same useReveal call.
 */
import { CustomText } from '@components/CustomText';
import { HelpPage } from '@components/HelpPage';
import { Loader } from '@components/Loader';
import { LoadFailure } from '@components/LoadFailure';
import { Separator } from '@components/Separator';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { margins } from '@theme/margins';
import { Fragment, useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HelpArticleItem } from './HelpArticleItem';
import { useReveal } from './useReveal';

/** The articles of a help centre's section. Only one answer is open at a time. */
export const HelpArticles = ({ navigation }: ScreenProps<'HelpArticles'>) => {
  const dispatch = useAppDispatch();
  const { articles, articlesLoading, articlesError } = useAppSelector(({ help }) => help);
  const category = navigation.getParam('category');
  const found = navigation.getParam('article');
  const [open, setOpen] = useState(found?.id);
  const { reveal, scrolling } = useReveal();
  const categoryId = category?.id;

  // Follows the object and not its id, so that selecting the same article again, with a new
  // object, opens it even if it was closed in between.
  useEffect(() => setOpen(found?.id), [found]);

  // Depends on the id and not on the category, so another object for the same category doesn't
  // load it again.
  const load = useCallback(() => {
    if (categoryId !== undefined) dispatch(helpActions.getArticles(categoryId));
  }, [dispatch, categoryId]);

  // This must happen before the first rendering, which would show the articles of the former category.
  useLayoutEffect(load, [load]);

  const list = () => {
    // Checked before the error, so that an error that is still held can't hide the loader.
    if (articlesLoading) return <Loader />;
    if (articlesError) return <LoadFailure error={articlesError} onRetry={load} />;
    return articles.map((article, index) => (
      <Fragment key={article.id}>
        {index > 0 && <Separator />}
        <HelpArticleItem
          article={article}
          isOpen={article.id === open}
          found={found}
          onPress={() => setOpen(article.id === open ? undefined : article.id)}
          onOpen={reveal}
        />
      </Fragment>
    ));
  };

  return (
    <HelpPage {...scrolling}>
      <View style={styles.articles}>
        {!articlesError && (
          <CustomText title textProps={{ role: 'heading' }}>
            {category?.name}
          </CustomText>
        )}
        {list()}
      </View>
    </HelpPage>
  );
};

const styles = StyleSheet.create({ articles: { flexGrow: 1, gap: 8, padding: margins.list } });
