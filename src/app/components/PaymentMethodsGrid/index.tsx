import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import type { PaymentMethod } from '@services/payments/methods';
import { colors } from '@theme/colors';
import { useToggle } from '@utils/useToggle';
import { StyleSheet, View } from 'react-native';
import { MethodTile } from './MethodTile';
import { strings } from './strings';

interface Props {
  title: string;
  items: readonly PaymentMethod[];
  onSelect?: (method: PaymentMethod) => unknown;
  onDeleteCard?: (card: PaymentMethod) => unknown;
}

/** Payment methods in rows of two. Saved cards can be deleted. */
export const PaymentMethodsGrid = ({ title, items, onSelect, onDeleteCard }: Props) => {
  const [isEditing, toggleEditing] = useToggle();
  const hasCards = items.some(({ card }) => card);

  const deleteCard = (card: PaymentMethod) => {
    toggleEditing();
    return onDeleteCard?.(card);
  };

  if (items.length === 0) {
    return (
      <View style={styles.empty}>
        <PictureView source={pictures.cards_empty} style={styles.emptyPicture} />
        <DesignSystemText sHeading grey400 center>
          {strings.NOT_CARDS_TITLE()}
        </DesignSystemText>
        <CustomText secondary center>
          {strings.NOT_CARDS_MSG()}
        </CustomText>
      </View>
    );
  }
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <DesignSystemText sHeading textProps={{ role: 'heading' }} style={styles.title}>
          {title}
        </DesignSystemText>
        {hasCards && onDeleteCard && (
          <Touchable
            onPress={toggleEditing}
            aria-label={strings.EDIT()}
            aria-pressed={isEditing}
            hitSlop={12}
          >
            <PictureView source={pictures.cards_edit} style={styles.edit} />
          </Touchable>
        )}
      </View>
      <View style={styles.grid}>
        {items.map(method => (
          <MethodTile
            key={`${method.key}${method.addsCard ? '-new' : ''}`}
            method={method}
            onSelect={onSelect}
            onDelete={isEditing ? deleteCard : undefined}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingVertical: 12 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 32 },
  title: { flex: 1 },
  edit: { width: 22, height: 22 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6 },
  empty: {
    alignItems: 'center',
    gap: 8,
    padding: 24,
    borderRadius: 6,
    backgroundColor: colors.wildSand,
  },
  emptyPicture: { width: 60, height: 60 },
});
