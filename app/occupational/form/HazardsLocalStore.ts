import { makeAutoObservable } from "mobx";
import type { ExposureSection } from "app/core/entities/occupational";
import { digitsOnlyRegex } from "app/core/helpers/patterns";
import { wordFinder } from "app/core/helpers/wordFinder";

/** What the patient ticks of the harmful factors, which may come later than the screen. */
export class HazardsLocalStore {
  searchQuery = "";
  /** As typed: digits only. */
  hazardCount = "";
  private expandedSections: ReadonlySet<string> = new Set();
  private selectedIds: ReadonlySet<number> = new Set();

  constructor(private readonly dictionary: { value: ExposureSection[] }) {
    makeAutoObservable<this, "dictionary">(this, { dictionary: false }, { autoBind: true, deep: false });
  }

  /** Each section with the entries that are shown of it. */
  get filteredData() {
    const isMatch = wordFinder(this.searchQuery);
    return this.dictionary.value.flatMap(({ title, data }) => {
      const matches = data.filter(({ name }) => isMatch(name));
      if (this.searchQuery && matches.length === 0) return [];
      return { title, data: this.isOpen(title) ? matches : [] };
    });
  }

  get selectedHazards() {
    const all = this.dictionary.value.flatMap(({ data }) => data);
    return all.filter(({ id }) => this.selectedIds.has(id));
  }

  get typedCount() {
    return Number(this.hazardCount);
  }

  /** A search opens what it finds something in. */
  isOpen(title: string) {
    return this.searchQuery !== "" || this.expandedSections.has(title);
  }

  isSelected(id: number) {
    return this.selectedIds.has(id);
  }

  setSearchQuery(text: string) {
    this.searchQuery = text;
  }

  setHazardCount(text: string) {
    this.hazardCount = text.replace(digitsOnlyRegex, "");
  }

  toggleSection(title: string) {
    if (!this.searchQuery) this.expandedSections = toggled(this.expandedSections, title);
  }

  handleCheckChange(id: number) {
    this.selectedIds = toggled(this.selectedIds, id);
  }
}

const toggled = <Value>(values: ReadonlySet<Value>, value: Value): ReadonlySet<Value> => {
  const changed = new Set(values);
  if (!changed.delete(value)) changed.add(value);
  return changed;
};
