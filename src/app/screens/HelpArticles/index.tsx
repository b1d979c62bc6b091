import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { HelpHeader } from '@components/HelpHeader';
import { ListPlaceholder } from '@components/ListPlaceholder';
import { Loader } from '@components/Loader';
import { Separator } from '@components/Separator';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { Fragment, useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Article } from './Article';

/** How far from the top an article comes that was opened out of sight. */
const MARGIN = 120;

/** What the help centre says about one thing; at most one answer is open. */
export const HelpArticles = ({ navigation }: ScreenProps<'HelpArticles'>) => {
  const dispatch = useAppDispatch();
  const { articles, articlesLoading, articlesError } = useAppSelector(({ help }) => help);
  const category = navigation.getParam('category');
  const searchedId = navigation.getParam('articleId');
  const [open, setOpen] = useState(searchedId);
  const page = useRef<ScrollView>(null);
  const listTop = useRef(0);
  const categoryId = category?.id;

  useEffect(() => setOpen(searchedId), [searchedId]);

  const load = useCallback(() => {
    if (categoryId !== undefined) dispatch(helpActions.getArticles(categoryId));
  }, [dispatch, categoryId]);

  useEffect(load, [load]);

  const list = () => {
    if (articlesLoading) return <Loader />;
    if (articlesError)
      return (
        <ListPlaceholder
          isEmpty={false}
          emptyPicture={pictures.ic_no_list}
          emptyTitle=""
          error={articlesError}
          onRetry={load}
        />
      );
    return articles.map((article, index) => (
      <Fragment key={article.id}>
        {index > 0 && <Separator />}
        <Article
          article={article}
          isOpen={article.id === open}
          onPress={() => setOpen(article.id === open ? undefined : article.id)}
          onLayout={y => {
            // An article that was searched for may lie far down.
            if (article.id === searchedId)
              page.current?.scrollTo({ y: Math.max(0, listTop.current + y - MARGIN), animated: true });
          }}
        />
      </Fragment>
    ));
  };

  return (
    <ScrollView
      ref={page}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <HelpHeader />
      <View
        onLayout={({ nativeEvent }) => {
          listTop.current = nativeEvent.layout.y;
        }}
        style={styles.articles}
      >
        <CustomText title textProps={{ role: 'heading' }}>
          {category?.name}
        </CustomText>
        {list()}
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  articles: { flexGrow: 1, gap: 8, padding: 16 },
});
