export { icons } from "app/core/icons/images.web";
