import { type ReactNode, useEffect, useState } from "react";
import type { SearchHint } from "app/components/lists/ListItemSearchHint";
import { ListSearchHints } from "app/components/lists/ListSearchHints";
import { MapSearchbar } from "app/components/map/MapSearchbar";
import { Heading } from "app/components/texts/Heading";
import { debounce } from "app/core/helpers/timing";
import { useAppForm } from "app/core/helpers/useAppForm";
import { goBack } from "app/core/navigation/navigationService";

const TYPING_PAUSE = 250;

type MapSearchProps<Hint extends SearchHint> = {
  hints: Hint[];
  /** The search has ended: without hints there is nothing to be found. */
  isReady: boolean;
  areHintsShown: boolean;
  onFocus: () => void;
  /** Follows when the typing pauses. */
  onSearch: (text: string) => unknown;
  onPressHint: (hint: Hint) => void;
  /** Lies under the hints. */
  children?: ReactNode;
};

/** Finds facilities by their names over a map, beside the way back. */
export const MapSearch = <Hint extends SearchHint>({
  hints,
  isReady,
  areHintsShown,
  onFocus,
  onSearch,
  onPressHint,
  children,
}: MapSearchProps<Hint>) => {
  const { control, reset } = useAppForm({ defaultValues: { facilityName: "" } });
  const [searchLater] = useState(() => debounce(onSearch, TYPING_PAUSE));
  useEffect(() => searchLater.cancel, [searchLater]);

  const keepText = (text: string) => {
    searchLater(text);
    return text;
  };
  const pressHint = (hint: Hint) => {
    reset();
    onPressHint(hint);
  };
  return (
    <>
      <Heading isHidden level={1} tx="map.title" />
      <MapSearchbar control={control} onChangeText={keepText} onFocus={onFocus} onIconPress={goBack} />
      {children}
      <ListSearchHints show={areHintsShown} hints={hints} isReady={isReady} onPressHint={pressHint} />
    </>
  );
};
