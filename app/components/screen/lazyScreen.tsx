import { type ComponentType, type FunctionComponent, useEffect, useState } from "react";
import { LoadFailure } from "app/components/screen/LoadFailure";
import { Loading } from "app/components/screen/Loading";
import { consoleDev } from "app/core/helpers/consoleDev";
import { isConnected } from "app/platform/network";
import { getPageAddress, goToPage } from "app/platform/page";

type Source<Props> = { load: () => Promise<ComponentType<Props>>; Loaded?: ComponentType<Props> };

const useSource = <Props,>(source: Source<Props>) => {
  const [outcome, setOutcome] = useState({ Screen: source.Loaded, hasFailed: false, failures: 0 });
  const { Screen, hasFailed, failures } = outcome;
  useEffect(() => {
    if (Screen || hasFailed) return;
    const keep = (Loaded: ComponentType<Props>) => {
      source.Loaded = Loaded;
      setOutcome({ Screen: Loaded, hasFailed: false, failures: 0 });
    };
    source.load().then(keep, (error) => {
      consoleDev("Load a screen", error);
      setOutcome({ Screen: undefined, hasFailed: true, failures: failures + 1 });
    });
  }, [source, Screen, hasFailed, failures]);

  const retry = async () => {
    // Once a new version of the web app is out, the files of the old one are gone.
    if (failures > 1 && (await isConnected())) goToPage(getPageAddress() ?? "");
    setOutcome({ ...outcome, hasFailed: false });
  };
  return { Screen, retry: hasFailed && retry };
};

/**
 * A screen whose code loads when it is first opened, so that the screens before it needn't wait for it.
 * React's own `lazy` would keep what has arrived hidden for up to 300 ms, lest its spinner flash.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): FunctionComponent<Props> => {
  const source: Source<Props> = { load };
  return (props) => {
    const { Screen, retry } = useSource(source);
    if (retry) return <LoadFailure onRetry={retry} />;
    return Screen ? <Screen {...props} /> : <Loading isLoading />;
  };
};
