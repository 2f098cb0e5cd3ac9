export const appendFile: typeof import("./appendFile").appendFile = (form, field, { file }) =>
  form.append(field, file as File);
