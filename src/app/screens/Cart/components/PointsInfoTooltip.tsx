import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { TooltipBubble } from '@components/TooltipBubble';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { useToggle } from '@utils/useToggle';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

/** An icon that shows an explanation when it is pressed. */
export const PointsInfoTooltip = ({ info }: { info: string }) => {
  const [isTold, toggle] = useToggle();
  const anchor = useRef<View>(null);
  return (
    <>
      <View ref={anchor} collapsable={false}>
        <Touchable onPress={toggle} hitSlop={12} aria-label={info}>
          <PictureView source={pictures.info_small} style={styles.mark} />
        </Touchable>
      </View>
      {isTold && (
        <TooltipBubble dark anchor={anchor} onClose={toggle}>
          <CustomText center style={styles.text}>
            {info}
          </CustomText>
        </TooltipBubble>
      )}
    </>
  );
};

const styles = StyleSheet.create({
  mark: { width: 16, height: 16 },
  text: { maxWidth: scale(184), color: colors.white },
});
