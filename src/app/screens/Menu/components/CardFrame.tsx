import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { ProductPicture } from '@components/ProductPicture';
import type { Picture } from '@services/models/picture';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { useAppSelector } from '@state/hooks';
import { shouldShowLoyalty } from '@state/settings/switches';
import { colors } from '@theme/colors';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { heights } from '../rows';
import { Shimmer } from './Shimmer';

const MOST_TOLD = 9;

interface Props {
  height: number;
  name: string;
  description?: string | null;
  descriptionLines: number;
  pictures: readonly Picture[];
  /** How many times over points are earned with it. */
  multiplier?: number | null;
  /** Of it in the cart. */
  quantity: number;
  /** Over the picture. */
  note?: string;
  /** The look of what is for customers of a level: its colour, and as many stars as it has. */
  level?: { color: string; stars: number };
  /** Beside the name. */
  children?: ReactNode;
  buttonText: string;
  disabled: boolean;
  onPress: () => unknown;
}

/** Something that the menu sells. */
export const CardFrame = (props: Props) => {
  const { quantity, multiplier } = props;
  const isLogged = useAppSelector(isLoggedUserSelector);
  const isInCart = quantity > 0;
  const color = props.disabled ? undefined : props.level?.color;
  return (
    <View
      style={[
        styles.card,
        { height: props.height },
        isInCart && styles.inCart,
        color && { borderColor: color },
      ]}
    >
      <View style={styles.picture}>
        <ProductPicture
          pictures={props.pictures}
          style={[StyleSheet.absoluteFill, isInCart && styles.faded]}
        />
        {isLogged && shouldShowLoyalty() && (multiplier ?? 1) > 1 && (
          <CustomText bold style={styles.multiplier}>{`X${multiplier}`}</CustomText>
        )}
        {Boolean(props.note) && (
          <View style={[StyleSheet.absoluteFill, styles.note]}>
            <CustomText bold center style={styles.noteText}>
              {props.note}
            </CustomText>
          </View>
        )}
        {isInCart && (
          <View style={styles.badge}>
            <CustomText bold style={styles.badgeText}>
              {quantity > MOST_TOLD ? `+${MOST_TOLD}` : quantity}
            </CustomText>
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <View style={styles.row}>
          <DesignSystemText sHeading textProps={{ numberOfLines: 1 }} style={styles.name}>
            {props.name}
          </DesignSystemText>
          {props.children}
        </View>
        <DesignSystemText
          xxsBody
          textProps={{ numberOfLines: props.descriptionLines }}
          style={styles.description}
        >
          {props.description}
        </DesignSystemText>
        <View>
          <DesignSystemButton
            success
            title={props.buttonText}
            leftContent={'★'.repeat(props.level?.stars ?? 0)}
            disabled={props.disabled}
            onPress={props.onPress}
            accessibilityLabel={`${props.name}, ${props.buttonText}`}
            style={[styles.button, color && { borderColor: color, backgroundColor: color }]}
          />
          {color && <Shimmer />}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    marginBottom: heights.gap,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  inCart: { borderColor: colors.success500 },
  picture: { height: heights.picture },
  faded: { opacity: 0.7 },
  multiplier: {
    position: 'absolute',
    top: 8,
    left: 0,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderTopRightRadius: 14,
    borderBottomRightRadius: 14,
    overflow: 'hidden',
    backgroundColor: colors.loyaltyRed,
    color: colors.white,
  },
  note: { justifyContent: 'center', padding: 16, backgroundColor: colors.translucentBlack },
  noteText: { color: colors.white },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    minWidth: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.pepperoncini500,
  },
  badgeText: { fontSize: 16, lineHeight: 20, color: colors.basil500 },
  texts: { flex: 1, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1 },
  description: { flex: 1, marginVertical: 4 },
  button: { minHeight: 44 },
});
