import { type ComponentType, useEffect, useState } from "react";
import { Loading } from "app/components/Loading";

type Source<Props> = { load: () => Promise<ComponentType<Props>>; Loaded?: ComponentType<Props> };

const useSource = <Props,>(source: Source<Props>) => {
  const [outcome, setOutcome] = useState<{ Screen?: ComponentType<Props>; error?: unknown }>({ Screen: source.Loaded });
  const isLoaded = outcome.Screen !== undefined;
  useEffect(() => {
    if (isLoaded) return;
    const keep = (Screen: ComponentType<Props>) => {
      source.Loaded = Screen;
      setOutcome({ Screen });
    };
    source.load().then(keep, (error) => setOutcome({ error }));
  }, [source, isLoaded]);
  if (outcome.error) throw outcome.error;
  return outcome.Screen;
};

/**
 * A screen whose code loads when it is first opened, so that the screens before it needn't wait for it.
 * React's own `lazy` would keep what has arrived hidden for up to 300 ms, lest its spinner flash.
 */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> => {
  const source: Source<Props> = { load };
  return (props) => {
    const Screen = useSource(source);
    return Screen ? <Screen {...props} /> : <Loading isLoading />;
  };
};
