import { look } from '../dialog';

/** Striped, so that it can't be mistaken for a real payment. */
export const sheetStyle = () => `
.payment{box-sizing:border-box;width:min(480px,100vw);max-width:none;max-height:92dvh;margin:auto auto 0;padding:0;border:0;
  border-radius:16px 16px 0 0;background:light-dark(#fff,#2b3034);color:light-dark(#2b3034,#fff);
  box-shadow:0 0 0 100vmax rgb(0 0 0/45%);font:16px/1.4 ${look.fontFamily};overflow:auto}
@media(min-width:700px){.payment{margin:auto;border-radius:16px}}
.payment *{box-sizing:border-box}
.payment b,.payment h2,.payment legend,.payment .pay{font-family:${look.boldFontFamily};font-weight:400}
.payment .stripes{height:12px;background:repeating-linear-gradient(-45deg,#ffd800 0 12px,#2b3034 12px 24px)}
.payment header{display:flex;align-items:center;gap:12px;padding:16px 20px 12px;text-size-adjust:100%}
.payment h2{flex:1;margin:0;font-size:21px}
.payment b{white-space:nowrap}
.payment .close{width:44px;height:44px;margin:-8px;border:0;background:none;color:inherit;font-size:26px;line-height:1;cursor:pointer}
.payment p{margin:0 20px 12px;font-size:14px;color:light-dark(#666,#c4c8cb)}
.payment form{padding:0 20px 20px}
.payment fieldset{margin:0 0 8px;padding:0;border:0;min-width:0}
.payment legend{padding:8px 0 4px;font-size:14px}
.payment label.way{display:flex;align-items:center;gap:12px;min-height:48px;border-bottom:1px solid light-dark(#ddd,#4a5359);cursor:pointer}
.payment label.way small{margin-left:auto;white-space:nowrap;font-size:14px;text-size-adjust:100%}
.payment input[type=radio],.payment input[type=checkbox]{flex:none;width:20px;height:20px;margin:0;accent-color:#2f6bff}
.payment .card{display:flex;flex-wrap:wrap;gap:12px;padding:12px 0}
.payment .card label{flex:1 0 0;min-width:min-content;font-size:14px}
.payment .card .wide{flex-basis:100%}
.payment .card input,.payment select{display:block;width:100%;height:48px;margin-top:4px;padding:0 12px;
  border:1px solid light-dark(#767676,#9aa2a7);border-radius:8px;background:light-dark(#fff,#1e2123);color:inherit;font:inherit;font-size:16px}
.payment .pay{position:sticky;bottom:16px;display:block;width:100%;box-shadow:0 0 0 16px light-dark(#fff,#2b3034);min-height:50px;margin-top:12px;border:0;border-radius:8px;background:#ffd800;color:#2b3034;
  font-size:16px;cursor:pointer}
.payment .pay:disabled{opacity:.6;cursor:default}
.payment iframe{display:block;width:100%;height:420px;max-height:60dvh;border:0}
.payment .code{width:200px;margin:8px auto 16px;padding:12px;border-radius:8px;background:#fff}
.payment .code svg{display:block;width:100%;height:auto}
.payment :focus-visible{outline:3px solid #2f6bff;outline-offset:2px}
`;
