export * from "app/platform/withoutPage";
