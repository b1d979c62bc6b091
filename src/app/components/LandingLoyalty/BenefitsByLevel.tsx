/*
 * Shows the loyalty levels as a row of medals, with a card below for the benefits of the selected
 * one. The levels come from the store, and only the number of the pressed level is kept here. The
 * selection is derived from both on each render, so the medals and the card agree.
 */
import { pictures } from '@assets';
import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { LevelMedal } from '@components/LevelMedal';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { useAppSelector } from '@state/hooks';
import { loyaltyLevelWithBenefitsSelector } from '@state/loyalties/levels';
import { fonts } from '@theme/fonts';
import { scale } from '@theme/scaling';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** Shows the benefits of one level. The customer can select another. */
export const BenefitsByLevel = () => {
  const levels = useAppSelector(loyaltyLevelWithBenefitsSelector);
  // Holds the number and not the level itself, so the card shows the new benefits if the store
  // replaces its levels.
  const [pressed, setPressed] = useState<number>();
  // Before the first press nothing matches, so the first level is selected. The same happens if
  // the pressed level is no longer in the list. An empty list leaves this undefined, and the card
  // is left out.
  const selected = levels.find(({ level }) => level === pressed) ?? levels[0];
  return (
    <View style={styles.section}>
      <CustomText bold center style={fonts.dialogHeaderTitleFont}>
        {strings.ACCUMULATE_POINTS()}
      </CustomText>
      <CustomText center style={fonts.dialogTitleFont}>
        {strings.BENEFITS_FOR_LEVEL()}
      </CustomText>
      <View style={styles.levels}>
        {levels.map(({ level, name }) => {
          const isSelected = level === selected?.level;
          return (
            <Touchable
              key={level}
              role="tab"
              aria-selected={isSelected}
              activeOpacity={1}
              onPress={() => setPressed(level)}
            >
              <LevelMedal level={level} name={name} size={scale(60)} faded={!isSelected} />
            </Touchable>
          );
        })}
      </View>
      {selected && (
        <Card style={styles.card}>
          {selected.loyaltyBenefits.map(({ description }) => (
            <View key={description} style={styles.benefit}>
              <PictureView source={pictures.pizza_bullet} style={styles.pizza} />
              <CustomText style={styles.text}>{description.trim()}</CustomText>
            </View>
          ))}
        </Card>
      )}
    </View>
  );
};

/**
 * The card's minimum height keeps it from shrinking much when a level has few benefits.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  levels: { flexDirection: 'row', justifyContent: 'space-evenly' },
  card: { gap: 12, minHeight: 200, padding: 16 },
  benefit: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  pizza: { width: 18, height: 18 },
  text: { flex: 1 },
});
