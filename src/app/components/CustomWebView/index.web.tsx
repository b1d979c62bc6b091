import { pictures } from '@assets';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { openTab } from '@platform/webPage/ownTab';
import { ownTexts } from '@translations/tables';
import { retry } from '@utils/retry';
import { useEffect, useRef, useState } from 'react';
import type { CustomWebViewProps } from './types';

const strings = ownTexts(
  {
    title: 'Continúa en otra pestaña',
    description: 'No cierres esta. Cuando termines, seguirá sola. Si algo falla, vuelve atrás.',
    blocked: 'El navegador no abrió la pestaña. Permite las ventanas emergentes e inténtalo de nuevo.',
    open: 'Continuar',
    openAgain: 'Abrir de nuevo',
  },
  {
    title: 'Continua noutro separador',
    description: 'Não feches este. Quando terminares, avança sozinho. Se algo falhar, volta atrás.',
    blocked: 'O navegador não abriu o separador. Permite as janelas pop-up e tenta de novo.',
    open: 'Continuar',
    openAgain: 'Abrir de novo',
  },
);

/**
 * Leads to an outside page in a tab of its own, and closes that when the screen is left. Banks' pages refuse to be shown
 * inside another page.
 */
export const CustomWebView = ({ source, loading, findEnd }: CustomWebViewProps) => {
  const [closeTab, setCloseTab] = useState<() => void>();
  const [isBlocked, setIsBlocked] = useState(false);
  const latest = useRef(findEnd);
  latest.current = findEnd;

  useEffect(() => {
    if (!closeTab) return;
    let isLeft = false;
    retry(async () => latest.current?.(), { isEnough: () => isLeft, patience: Infinity });
    return () => {
      isLeft = true;
      closeTab();
    };
  }, [closeTab]);

  const open = () => {
    const close = source && openTab(source);
    setIsBlocked(!close);
    if (close) setCloseTab(() => close);
  };

  if (loading || !source) return <Loader pizzaBox />;
  return (
    <ErrorState
      asset={pictures.secure_purchase}
      title={strings.TITLE()}
      description={isBlocked ? strings.BLOCKED() : findEnd && strings.DESCRIPTION()}
      acceptText={closeTab ? strings.OPEN_AGAIN() : strings.OPEN()}
      handleError={open}
    />
  );
};
