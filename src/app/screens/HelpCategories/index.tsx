/*
 * Loads the help centre's categories and sections together and lists the categories as buttons. A
 * press opens HelpArticles with the whole category, whose id that screen uses to load the articles
 * and whose name it shows as the title. Loading and failure take the place of the list inside
 * HelpPage, which stays around them all the time.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { HelpPage } from '@components/HelpPage';
import { Loader } from '@components/Loader';
import { LoadFailure } from '@components/LoadFailure';
import { PictureView } from '@components/PictureView';
import { Separator } from '@components/Separator';
import { Touchable } from '@components/Touchable';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { ownTexts } from '@translations/tables';
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

const strings = ownTexts({ sectionsTitle: 'Temas de ayuda' }, { sectionsTitle: 'Temas de Ajuda' });

/** Lists the help centre's categories, with a search. */
export const HelpCategories = ({ navigation }: ScreenProps<'HelpCategories'>) => {
  const dispatch = useAppDispatch();
  const { categories, categoriesLoading, categoriesError, sectionsLoading, sectionsError } = useAppSelector(
    ({ help }) => help,
  );

  // Search results name their sections and categories, so these are loaded as well.
  const load = useCallback(() => {
    // Neither request waits for the other, so the two can end in any order.
    dispatch(helpActions.getSections());
    dispatch(helpActions.getCategories());
  }, [dispatch]);

  // load keeps its identity as long as dispatch does, so this runs when the screen opens and not
  // after each rendering.
  useEffect(load, [load]);

  const list = () => {
    // Either failure replaces the list, even if the categories have arrived. If both fail, the
    // categories' error is shown, and retrying loads both again.
    const error = categoriesError ?? sectionsError;
    // Waits for both, and comes before the error so that an old one can't hide the loader.
    if (categoriesLoading || sectionsLoading) return <Loader pizzaBox />;
    if (error) return <LoadFailure error={error} onRetry={load} />;
    return (
      <View style={styles.categories}>
        <Separator text={strings.SECTIONS_TITLE()} />
        {categories.map(category => (
          <Touchable
            key={category.id}
            onPress={() => navigation.navigate('HelpArticles', { category })}
            style={styles.category}
          >
            <CustomText bold style={styles.name}>
              {category.name}
            </CustomText>
            <PictureView source={pictures.ic_angle_right_grey} style={styles.arrow} />
          </Touchable>
        ))}
      </View>
    );
  };

  return <HelpPage>{list()}</HelpPage>;
};

const styles = StyleSheet.create({
  categories: { gap: 12, padding: margins.list },
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.alto,
  },
  name: { flex: 1 },
  arrow: { width: 14, height: 14 },
});
