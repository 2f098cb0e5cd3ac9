import { type ComponentType, lazy, Suspense } from "react";
import { Loading } from "app/components/Loading";

/** A screen whose code loads when it is first opened, so that the screens before it needn't wait for it. */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) => {
  const Loaded = lazy(async () => ({ default: await load() }));
  const LazyScreen = (props: Props) => (
    <Suspense fallback={<Loading isLoading />}>
      <Loaded {...(props as Props & React.ComponentProps<typeof Loaded>)} />
    </Suspense>
  );
  return LazyScreen;
};
