import { pictures } from '@assets';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { openHalfPizza, openOwnPizza } from '@components/productSheets';
import { Touchable } from '@components/Touchable';
import { byCountry } from '@constants/countries';
import { productCategories } from '@constants/products';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { freeExtraBenefitSelector } from '@state/loyalties/levels';
import { shouldShowLoyalty } from '@state/settings/switches';
import { GAP } from '@theme/cardLook';
import { strings as products } from '@translations/menu';
import { StyleSheet, View } from 'react-native';
import { strings as menu } from '../strings';
import { LevelTag } from './LevelTag';

const ownPizza = byCountry(
  { pt: pictures.cyop_banner_pt, es: pictures.cyop_banner_spain },
  pictures.cyop_banner_es,
);

const halfPizza = byCountry({ pt: pictures.half_pizza_banner_pt }, pictures.half_pizza_banner_es);

interface Props {
  title: string;
  identifier: string;
  /** Whether to show the buttons for designing a pizza. */
  hasOwnPizzas: boolean;
}

export const MenuSectionHeader = ({ title, identifier, hasOwnPizzas }: Props) => {
  const dispatch = useAppDispatch();
  const hasFreeExtra =
    useAppSelector(state => shouldShowLoyalty(state) && freeExtraBenefitSelector(state) !== null) &&
    identifier === productCategories.EXTRA;
  return (
    <View>
      <View style={styles.title}>
        <DesignSystemText lHeading textProps={{ role: 'heading' }}>
          {title}
        </DesignSystemText>
        {hasFreeExtra && <LevelTag text={menu.CHOOSE_ONE_FREE()} />}
      </View>
      {hasOwnPizzas && (
        <View style={styles.banners}>
          <Touchable aria-label={products.CREATE_YOUR_PIZZA()} onPress={() => dispatch(openOwnPizza())}>
            <PictureView source={ownPizza} contentFit="cover" contentPosition="left" style={styles.picture} />
          </Touchable>
          <Touchable aria-label={products.CREATE_HALF_PIZZA()} onPress={() => dispatch(openHalfPizza())}>
            <PictureView
              source={halfPizza}
              contentFit="cover"
              contentPosition="left"
              style={styles.picture}
            />
          </Touchable>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  title: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 8 },
  banners: { gap: 8, marginBottom: GAP },
  picture: { height: 80, borderRadius: 6 },
});
