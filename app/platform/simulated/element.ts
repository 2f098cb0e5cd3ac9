type Options = { style?: string; text?: string; children?: Node[]; onClick?: () => void };

/** The simulated phone's own surface is plain DOM, apart from the app that runs on it. */
export const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  { style = "", text, children = [], onClick }: Options = {},
) => {
  const node = document.createElement(tag);
  node.style.cssText = style;
  if (text !== undefined) node.textContent = text;
  node.append(...children);
  if (onClick) node.addEventListener("click", onClick);
  return node;
};

export const SYSTEM_FONT = "font:16px/1.45 system-ui,sans-serif;color:#1f1f1f;";
export const SYSTEM_BUTTON = `${SYSTEM_FONT}color:#0b57d0;font-weight:600;background:none;border:0;border-radius:20px;padding:10px 16px;cursor:pointer;`;
