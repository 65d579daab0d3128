import { type PropsWithChildren, useCallback, useRef, useState } from 'react';
import { type PlainRequest, useNetworkContext } from '@/api/network/networkContext';
import { useLocale } from '@/core/locale/intlContext';
import { useStableCallback } from '@/core/utils/useStableCallback';
import { CustomizableContentContext } from '../customizableContentContext';
import { getLiftTheLidContent, getLoyaltyCustomizableContent } from '../model/loyaltyRequests';

function useRequestedDocument<Answer, Document>(getRequest: () => PlainRequest<Answer, Partial<Document>>) {
  const { query, defaultErrorHandler } = useNetworkContext();
  const { locale } = useLocale();
  const [state, setState] = useState<{ document: Partial<Document>; isLoading: boolean }>({
    document: {},
    isLoading: true,
  });
  const latestLocale = useRef(locale);

  const load = useStableCallback((askedLocale: typeof locale) => {
    latestLocale.current = askedLocale;
    query(getRequest()).then(
      // A late answer in the language before must not replace the new one.
      (document) => askedLocale === latestLocale.current && setState({ document, isLoading: false }),
      (error) => {
        defaultErrorHandler(error);
        setState((last) => ({ ...last, isLoading: false }));
      },
    );
  });
  const request = useCallback(() => load(locale), [load, locale]);
  return { ...state, request };
}

// Functions, so that the documents are loaded with the first request instead of with this provider.
const loyaltyRequest = () => getLoyaltyCustomizableContent();
const campaignRequest = () => getLiftTheLidContent();

/** Loads the texts of the loyalty programme and of the prize campaign when a reader asks for them. */
export function CustomizableContentProvider({ children }: PropsWithChildren) {
  const loyalty = useRequestedDocument(loyaltyRequest);
  const campaign = useRequestedDocument(campaignRequest);
  const value = {
    loyaltyContent: loyalty.document,
    isLoadingLoyalty: loyalty.isLoading,
    requestLoyaltyCustomizableContent: loyalty.request,
    liftTheLid: campaign.document,
    isLoadingLiftTheLid: campaign.isLoading,
    requestLiftTheLidContent: campaign.request,
  };
  return <CustomizableContentContext value={value}>{children}</CustomizableContentContext>;
}
