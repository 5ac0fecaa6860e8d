// SVG files as different programs write them.
export const drawings: Record<string, string> = {
  badge: `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE svg PUBLIC "-//W3C//DTD SVG 1.1//EN" "http://www.w3.org/Graphics/SVG/1.1/DTD/svg11.dtd" [<!ENTITY ns_svg "http://www.w3.org/2000/svg">]>
<svg version="1.1" xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" x="0px" y="0px" viewBox="0 0 400 300">
<style type="text/css"><![CDATA[
  /* colours */ .st0{fill:#F5C211;} .st1{fill:none;stroke:#613583;stroke-width:12;stroke-miterlimit:10;}
  g.leaves { fill: url(#green) } #star { fill-rule: evenodd }
  @media print { .st0 { fill: black } }
]]></style>
<defs>
  <linearGradient id="base"><stop offset="0" style="stop-color:#2ec27e"/><stop offset="100%" stop-color="#0b5c3a"/></linearGradient>
  <linearGradient id="green" xlink:href="#base" x1="0" x2="1"/>
  <path id="leaf" d="M0,0 C20,-25 50,-25 70,0 C50,25 20,25 0,0 Z"/>
  <clipPath id="disc"><circle cx="200" cy="150" r="90"/></clipPath>
  <symbol id="dot" viewBox="0 0 10 10"><circle cx="5" cy="5" r="5" fill="#c01c28"/></symbol>
</defs>
<rect class="st0" x="20" y="20" width="360" height="260" rx="30"/>
<circle class="st1" cx="200" cy="150" r="100"/>
<g clip-path="url(#disc)"><rect x="100" y="140" width="200" height="100" fill="#3584e4"/><path d="M90 140 q20 -20 40 0 t40 0 t40 0 t40 0 t40 0 t40 0 v20 h-240z" fill="#99c1f1"/></g>
<path id="star" fill="#ffffff" d="M200,60 L225,135 L165,90 L235,90 L175,135 Z"/>
<g class="leaves" transform="translate(60 260)"><use xlink:href="#leaf" transform="rotate(-40)"/><use xlink:href="#leaf" x="210" transform="rotate(0)"/></g>
<use xlink:href="#dot" x="40" y="40" width="40" height="20"/><use xlink:href="#dot" x="320" y="40" width="40" height="40"/>
<svg x="300" y="200" width="60" height="60" viewBox="0 0 100 100" preserveAspectRatio="none"><path d="M-20 50 L120 20 L120 80 Z" fill="#000"/></svg>
<text x="200" y="290">Hello</text>
</svg>`,
  icon: `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="24" height="24" viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" color="#1a5fb4">
  <path d="M3 9l9-7 9 7v11a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z"/>
  <polyline points="9 22 9 12 15 12 15 22"/>
  <circle cx="12" cy="8" r="1" fill="#e01b24" stroke="none"/>
  <line x1="18" y1="5" x2="18" y2="2" stroke-width=".12"/>
</svg>`,
  strokes: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 300 200">
  <g fill="none" stroke="#222" stroke-width="10">
    <path d="M20 20 L60 80 L100 20"/>
    <path d="M120 20 L160 80 L200 20" stroke-linejoin="round" stroke-linecap="round"/>
    <path d="M220 20 L240 80 L260 20" stroke-linejoin="bevel" stroke-linecap="square"/>
    <path d="M20 130 C60 90 100 170 140 130 S220 90 260 130" stroke="#a51d2d"/>
    <path d="M20 170 H280" stroke-dasharray="20 15" stroke="#26a269"/>
    <ellipse cx="0" cy="0" rx="20" ry="20" transform="translate(270 90) scale(1 .5) rotate(20)" stroke="#e66100"/>
    <path d="M20 190 Q150 140 280 190" stroke-width="1"/>
  </g>
  <rect x="150" y="140" width="60" height="20" fill="#f6d32d" stroke="#613583" stroke-width="4"/>
</svg>`,
}
