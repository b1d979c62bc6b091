/*
 * Renders the page that explains the points programme: a header, then the sections on how it
 * works, the benefits and the questions, all in one scrolling column. On mounting it requests the
 * loyalty levels through the store, without waiting for them before it renders. The toast's state
 * lives here, and the invitation card only gets the function that shows it.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { PointsLogo } from '@components/PointsLogo';
import { useToast } from '@components/Toast';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { loyaltyActions } from '@state/loyalties/actions';
import { shouldShowMemberGetMember } from '@state/settings/switches';
import { fonts } from '@theme/fonts';
import { scale } from '@theme/scaling';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BenefitsByLevel } from './BenefitsByLevel';
import { FrequentQuestions } from './FrequentQuestions';
import { HowItWorks } from './HowItWorks';
import { InviteAndWinCard } from './InviteAndWinCard';
import { strings } from './strings';

/** Explains the points programme. */
export const LandingLoyalty = () => {
  const dispatch = useAppDispatch();
  // When this is false, the card isn't mounted at all, so the column's `gap` leaves no empty space
  // in its place.
  const canInvite = useAppSelector(shouldShowMemberGetMember);
  // `toast` is rendered after the ScrollView and not inside it, so that it doesn't scroll away
  // with the content.
  const { toast, showToast } = useToast();

  // `dispatch` keeps its identity between renders, so this runs once per mount and not on each
  // render.
  useEffect(() => {
    dispatch(loyaltyActions.getLoyaltyLevels());
  }, [dispatch]);

  return (
    <View style={styles.page}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <PictureView source={pictures.landing_head} style={styles.picture} />
          <CustomText center style={fonts.dialogTitleFont} textProps={{ role: 'heading' }}>
            {strings.HEADER_TITLE()}
          </CustomText>
          <PointsLogo style={styles.logo} />
          <CustomText center>{strings.HEADER_INFO()}</CustomText>
        </View>
        <HowItWorks />
        <BenefitsByLevel />
        {canInvite && <InviteAndWinCard showToast={showToast} />}
        <FrequentQuestions />
      </ScrollView>
      {toast}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 40, padding: 20 },
  header: { alignItems: 'center', gap: 16 },
  picture: { width: scale(150), height: scale(157) },
  logo: { width: 166, height: 30 },
});
