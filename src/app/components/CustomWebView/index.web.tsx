import { pictures } from '@assets';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { useNavigationHandle } from '@components/NavigationContext';
import { DOUBLE_PRESS } from '@constants/device';
import { openTab } from '@platform/webPage/ownTab';
import { ownTexts } from '@translations/tables';
import { retry, wait } from '@utils/retry';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useEffect, useRef, useState } from 'react';
import type { CustomWebViewProps } from './types';

const strings = ownTexts(
  {
    title: 'Continúa en otra pestaña',
    description: 'No cierres esta. Cuando termines, seguirá sola. Si algo falla, vuelve atrás y repite.',
    blocked: 'El navegador no abrió la pestaña. Permite las ventanas emergentes e inténtalo de nuevo.',
    open: 'Continuar',
    back: 'Volver',
  },
  {
    title: 'Continua noutro separador',
    description: 'Não feches este. Quando terminares, avança sozinho. Se algo falhar, volta atrás e repete.',
    blocked: 'O navegador não abriu o separador. Permite as janelas pop-up e tenta de novo.',
    open: 'Continuar',
    back: 'Voltar',
  },
);

/**
 * Leads to an outside page in a tab of its own, because banks' pages refuse to be shown inside another page. A page is
 * opened once: by the second time it may have ended, so the customer goes back and gets a new one. Only banks' pages have
 * an end to find.
 */
export const CustomWebView = ({ source, title, loading, findEnd }: CustomWebViewProps) => {
  const { goBack } = useNavigationHandle();
  const [state, setState] = useState<'new' | 'open' | 'blocked'>('new');
  const closeTab = useRef(() => {});
  const look = useLatestCallback(async () => findEnd?.(state === 'open'));
  const mustLook = !loading && source !== undefined && findEnd !== undefined;

  useEffect(() => () => closeTab.current(), []);

  useEffect(() => {
    if (!mustLook) return undefined;
    let isLeft = false;
    // The bank may take any time.
    retry(async () => isLeft || look(), { isEnough: () => isLeft, patience: Infinity });
    return () => {
      isLeft = true;
    };
  }, [mustLook, look]);

  const open = () => {
    const close = source && openTab(source);
    setState(close ? 'open' : 'blocked');
    if (!close) return undefined;
    closeTab.current = close;
    // The button now leads back, which a quick second press doesn't mean.
    return wait(DOUBLE_PRESS);
  };

  if (loading || !source) return <Loader pizzaBox />;
  const advice = findEnd ? strings.DESCRIPTION() : title && strings.TITLE();
  return (
    <ErrorState
      asset={findEnd ? pictures.secure_purchase : pictures.slightly_smiling_face}
      title={title || strings.TITLE()}
      description={state === 'blocked' ? strings.BLOCKED() : advice}
      acceptText={state === 'open' ? strings.BACK() : strings.OPEN()}
      handleError={state === 'open' ? goBack : open}
    />
  );
};
