import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { TooltipBubble } from '@components/TooltipBubble';
import { Touchable } from '@components/Touchable';
import type { MenuVariant } from '@services/models/menu';
import { useToggle } from '@utils/useToggle';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

interface Props {
  /** The product's name, for screen readers. */
  name: string;
  nutritionalInfo: Partial<NonNullable<MenuVariant['menuable']['nutritionalInfo']>>;
}

const Fact = ({ label, value = 0 }: { label: string; value?: number }) => (
  <View style={styles.row}>
    <CustomText>{`${label}${strings.PER_PORTION()}`}</CustomText>
    <CustomText bold>{value}</CustomText>
  </View>
);

/** Shows the calories and weight of a portion. */
export const NutritionalInfoButton = ({ name, nutritionalInfo: { calories, grams } }: Props) => {
  const [isTold, toggle] = useToggle();
  const anchor = useRef<View>(null);
  return (
    <View ref={anchor} collapsable={false}>
      <Touchable onPress={toggle} hitSlop={12} aria-label={strings.NUTRITIONAL_INFO(name)}>
        <PictureView source={pictures.info_small} style={styles.icon} />
      </Touchable>
      {isTold && (
        <TooltipBubble anchor={anchor} onClose={toggle}>
          <Fact label={strings.CALORIES()} value={calories} />
          <Fact label={strings.GRAMS()} value={grams} />
        </TooltipBubble>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  icon: { width: 20, height: 20 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingHorizontal: 8 },
});
