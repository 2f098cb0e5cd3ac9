export const toFormFile: typeof import("./toFormFile").toFormFile = ({ file }) => file as File;
