/*
 * Shows a scrolling list of toppings inside a sheet, with a button that opens it. The sheet's
 * visibility and its presence in the tree are controlled apart, by one state with three values.
 * Closing passes through a middle state, which gives the slide-out time to finish.
 */
import { inSheet, type SheetScrolling } from '@components/ConnectedDialog/inSheet';
import type { DialogProps } from '@components/ConnectedDialog/types';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { useState } from 'react';
import { View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

const toppings = Array.from({ length: 40 }, (_, index) => `Ingrediente ${index + 1}`);

/**
 * The ref and the scroll handler that come with SheetScrolling both go to the inner ScrollView,
 * the part that moves; the heading and the button stay outside it. Forty rows don't fit into a
 * height of 500, so there is something to scroll.
 */
const Toppings = ({ scrollRef, onScroll, onCloseDialog }: DialogProps<'loading'> & SheetScrolling) => (
  <View style={{ height: 500, padding: 20, gap: 10 }}>
    <DesignSystemText mHeading center>
      Modifica tu pizza
    </DesignSystemText>
    <ScrollView ref={scrollRef} onScroll={onScroll} scrollEventThrottle={16}>
      {toppings.map(name => (
        <DesignSystemText key={name}>{name}</DesignSystemText>
      ))}
    </ScrollView>
    <DesignSystemButton large primary title="Listo" onPress={onCloseDialog} />
  </View>
);

const ToppingsInSheet = inSheet<'loading'>('Modifica tu pizza', Toppings);

/** Hides it first and takes it away once it has slid out, as the queue does. */
const Example = () => {
  const [state, setState] = useState<'closed' | 'open' | 'leaving'>('closed');
  const close = () => {
    // Keeps the sheet mounted with visible set to false. Going straight to 'closed' would unmount
    // it before it could slide out, so that step waits for the sheet's own closeDelay.
    setState('leaving');
    setTimeout(() => setState('closed'), ToppingsInSheet.closeDelay);
  };
  return (
    <>
      <DesignSystemButton small secondary title="Abrir" onPress={() => setState('open')} />
      {state !== 'closed' && (
        <ToppingsInSheet visible={state === 'open'} dialogContent={undefined} onCloseDialog={close} />
      )}
    </>
  );
};

export const examples = { 'Swiped away, scrolled inside': Example };
