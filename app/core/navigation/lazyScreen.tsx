import { type ComponentProps, type ComponentType, lazy, Suspense } from "react";
import { Loading } from "app/components/Loading";

/** A screen whose code loads when it is first opened, so that the screens before it needn't wait for it. */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> => {
  const Loaded = lazy(async () => ({ default: await load() }));
  return (props) => (
    <Suspense fallback={<Loading isLoading />}>
      <Loaded {...(props as ComponentProps<typeof Loaded>)} />
    </Suspense>
  );
};
