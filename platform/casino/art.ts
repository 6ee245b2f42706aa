/** Where a name puts its picture: 120 by 90, as all pictures of games. */
export const scenes: ReadonlyMap<string, string> = new Map([
  [
    'midnight',
    '<path fill="#1c2447" d="M0 0h120v90H0z"/><circle cx="97" cy="20" r="11" fill="#ffe7a3"/><circle cx="102" cy="17" r="10" fill="#1c2447"/><path fill="none" stroke="#fff" stroke-dasharray="0 23" stroke-linecap="round" stroke-width="2" d="M12 14h78M22 34h14M8 54h28M98 48h1m10 18h1"/><path fill="#131a36" d="M0 80q30-10 60-2t60-4v16H0z"/>',
  ],
  [
    'winter',
    '<path fill="#2f7399" d="M0 0h120v90H0z"/><path fill="none" stroke="#cfeaf7" stroke-dasharray="0 19" stroke-linecap="round" stroke-width="4" d="M8 10h110M16 28h96M6 46h112M14 64h98"/><path fill="#eef8fd" d="M0 78q30-12 60-4t60-6v22H0z"/>',
  ],
  [
    'tidal',
    '<path fill="#0d4f8b" d="M0 0h120v90H0z"/><path fill="#1f6dac" d="M0 62q10-8 20 0 10-8 20 0 10-8 20 0 10-8 20 0 10-8 20 0 10-8 20 0v28H0z"/><path fill="#3fa7d6" d="M-10 76q10-8 20 0 10-8 20 0 10-8 20 0 10-8 20 0 10-8 20 0 10-8 20 0 10-8 20 0v14H-10z"/>',
  ],
  [
    'desert',
    '<path fill="#a8432a" d="M0 0h120v90H0z"/><circle cx="22" cy="24" r="13" fill="#ffb26b"/><path fill="#c75d38" d="M0 68q30-18 60-4t60-8v34H0z"/><path fill="#e0834f" d="M0 82q34-14 64-2t56-4v14H0z"/>',
  ],
  [
    'royal',
    '<path fill="#4b2a6b" d="M0 0h120v90H0z"/><path fill="#613a88" d="M60 45 45-30h30zM60 45l65-55 30 40zM60 45l85 15v30zM60 45l15 75H45zM60 45-5 100l-30-40zM60 45-25 30V0z"/>',
  ],
  [
    'velvet',
    '<path fill="#7a1526" d="M0 0h120v90H0z"/><path fill="none" stroke="#93243a" stroke-dasharray="10 10" stroke-width="90" d="M5 45h120"/><path fill="#ffb43a" d="M0 0h120v5q-10 9-20 0-10 9-20 0-10 9-20 0-10 9-20 0-10 9-20 0-10 9-20 0z"/>',
  ],
  [
    'garden',
    '<path fill="#1d6b4f" d="M0 0h120v90H0z"/><path fill="#2c8a66" d="M0 62q28-20 58-2t62-8v38H0z"/><path fill="#46a87c" d="M0 80q34-14 62-3t58-5v18H0z"/><path fill="none" stroke="#ffe08a" stroke-dasharray="0 27" stroke-linecap="round" stroke-width="5" d="M9 84h108"/>',
  ],
  [
    'sugar',
    '<path fill="#b8436f" d="M0 0h120v90H0z"/><g fill="none" stroke-linecap="round" stroke-width="5"><path stroke="#ffd1de" stroke-dasharray="5 27" d="m4 8 8 8M36 6l110 2M6 76l110 5"/><path stroke="#ffe08a" stroke-dasharray="5 31" d="m10 34 6-5M104 28l9 6M20 88l96-22"/><path stroke="#8fe0cd" stroke-dasharray="5 40" d="m8 58 8 4M102 54l10-5M22 16l96 4"/></g>',
  ],
  [
    'rooftop',
    '<path fill="#34518c" d="M0 0h120v90H0z"/><path fill="#22366a" d="M0 90V48h14V34h16v20h10V40h14v18h14V30h16v22h10V42h14v14h12v34z"/><path fill="none" stroke="#ffd166" stroke-dasharray="3 11" stroke-width="4" d="M4 58h24M18 44h10M72 40h10M72 54h10M4 72h110M46 62h6M98 62h16"/>',
  ],
  [
    'forest',
    '<path fill="#22605a" d="M0 0h120v90H0z"/><path fill="#174843" d="m0 90 0-28 12-28 12 28 10-38 14 42 12-30 12 30 12-40 14 38 10-28 12 30v24z"/><path fill="#0f3532" d="M0 82q40-8 120 0v8H0z"/>',
  ],
  [
    'sunrise',
    '<path fill="#e8745f" d="M0 0h120v90H0z"/><path fill="#f08d73" d="M60 78-20 40V10zM60 78 10-10h26zM60 78V-10h26zM60 78l64-70 16 26zM60 78l80-12v20z"/><circle cx="60" cy="78" r="30" fill="#ffc98a"/><path fill="#8a3550" d="M0 78h120v12H0z"/>',
  ],
  [
    'thunder',
    '<path fill="#3b4a66" d="M0 0h120v90H0z"/><path fill="none" stroke="#6f86ad" stroke-dasharray="9 13" stroke-linecap="round" stroke-width="2.5" d="M16 22 2 80M40 22 24 90M64 22 46 90M88 22 70 90M112 22 94 90M128 30l-14 60"/><path fill="#56698c" d="M-4 0h128v14a12 12 0 0 1-22 6 16 16 0 0 1-28 0 14 14 0 0 1-26 0 16 16 0 0 1-28 0A13 13 0 0 1-4 14z"/>',
  ],
  [
    'paper',
    '<path fill="#a9d9c4" d="M0 0h120v90H0z"/><path fill="#c3e8d8" d="m0 0 40 30L0 60zM120 0 80 30l40 30zM0 90l60-30 60 30z"/><path fill="#97cbb4" d="M0 0h120L60 24z"/>',
  ],
  [
    'orbit',
    '<path fill="#2a1a4a" d="M0 0h120v90H0z"/><g fill="none" stroke="#4f3a8a" stroke-width="2"><ellipse cx="60" cy="45" rx="46" ry="20" transform="rotate(-20 60 45)"/><ellipse cx="60" cy="45" rx="66" ry="36" transform="rotate(-20 60 45)"/></g><circle cx="103" cy="29" r="5" fill="#ff8fa3"/><circle cx="10" cy="74" r="7" fill="#7be0c9"/><circle cx="20" cy="16" r="2" fill="#fff"/><circle cx="92" cy="78" r="2" fill="#fff"/>',
  ],
  [
    'copper',
    '<path fill="#7d421b" d="M0 0h120v90H0z"/><g fill="none" stroke="#96552a" stroke-width="7"><circle cx="60" cy="45" r="36"/><circle cx="60" cy="45" r="52"/><circle cx="60" cy="45" r="68"/></g>',
  ],
  [
    'summit',
    '<path fill="#5a86b8" d="M0 0h120v90H0z"/><path fill="#3d6595" d="m-6 90 34-56 20 28 24-40 54 68z"/><path fill="#fff" d="m28 34 8 11-6 4-6-5-4 4zM72 22l10 13-8 5-6-6-6 5z"/><path fill="#2a4a72" d="M0 80q40-14 120-2v12H0z"/>',
  ],
]);

/** What a name tells of, in the middle of its scene. */
export const things: ReadonlyMap<string, string> = new Map([
  [
    'anchor',
    '<g fill="none" stroke="#fff" stroke-linecap="round" stroke-width="6"><circle cx="60" cy="20" r="6"/><path d="M60 26v46M48 36h24M36 54q2 18 24 18t24-18"/></g>',
  ],
  [
    'owl',
    '<path fill="#b9793f" d="m38 14 12 7h20l12-7v40a22 22 0 0 1-44 0z"/><path fill="#e8c08a" d="M48 52h24v9a12 12 0 0 1-24 0z"/><circle cx="50" cy="36" r="10" fill="#fff"/><circle cx="70" cy="36" r="10" fill="#fff"/><circle cx="50" cy="36" r="5" fill="#1b2433"/><circle cx="70" cy="36" r="5" fill="#1b2433"/><path fill="#ffb43a" d="M55 42h10l-5 9z"/>',
  ],
  [
    'whale',
    '<path fill="#7fd0f2" d="M24 52q0-26 32-26 22 0 28 16 8 0 7-14 6 5 12 1-1 36-31 37H44q-20 0-20-14"/><path fill="#fff" d="M25 56q16 6 38 1-4 11-19 9-15 0-19-10"/><circle cx="42" cy="45" r="3" fill="#1b2433"/><path fill="none" stroke="#fff" stroke-linecap="round" stroke-width="3" d="M54 21q-1-8-9-9m9 9q1-8 9-9"/>',
  ],
  [
    'cactus',
    '<g fill="none" stroke="#58c285" stroke-linecap="round" stroke-linejoin="round"><path stroke-width="14" d="M60 66V24"/><path stroke-width="9" d="M60 52H40V38m20 8h20V30"/></g><circle cx="60" cy="15" r="5" fill="#ff7a93"/><path fill="#ffd166" d="M43 62h34l-4 18H47z"/>',
  ],
  [
    'teapot',
    '<path fill="none" stroke="#fff0d0" stroke-width="5" d="M40 44q-18-2-15 11t17 9"/><path fill="#fff0d0" d="M38 38h44q3 8 2 12l13-16 5 3-20 30q-4 8-10 8H48q-16-4-10-37"/><path fill="#4f9fd0" d="M36 51h48v7H35zM42 36q18-18 36 0z"/><circle cx="60" cy="22" r="5" fill="#4f9fd0"/>',
  ],
  [
    'key',
    '<g fill="none" stroke="#ffd166" stroke-width="8"><circle cx="40" cy="45" r="13"/><path d="M53 45h42M76 45v14m14-14v12"/></g>',
  ],
  [
    'balloon',
    '<path fill="#ff6f59" d="M60 8a26 26 0 0 1 26 26q0 14-18 27H52Q34 48 34 34A26 26 0 0 1 60 8"/><path fill="#fff0d0" d="M60 8q15 8 15 26 0 14-9 27H54q-9-13-9-27Q45 16 60 8"/><path fill="#ff6f59" d="M60 8q6 8 6 26 0 14-3 27h-6q-3-13-3-27 0-18 6-26"/><path fill="none" stroke="#fff0d0" stroke-width="1.5" d="m53 61 2 9m12-9-2 9"/><path fill="#8a5a34" d="M53 69h14v10H53z"/>',
  ],
  [
    'umbrella',
    '<path fill="none" stroke="#fff" stroke-linecap="round" stroke-width="4" d="M60 14V9m0 34v25q0 8-8 8t-8-7"/><path fill="#ffd166" d="M28 47a32 33 0 0 1 64 0q-5-6-11 0-5-6-10 0-6-6-11 0-5-6-11 0-5-6-10 0-6-6-11 0"/><path fill="#ff7a5c" d="M60 14q11 11 11 33-6-6-11 0-5-6-11 0 0-22 11-33"/>',
  ],
  [
    'mushroom',
    '<path fill="#fff0d0" d="M50 44h20l5 32H45z"/><path fill="#ff5a5f" d="M26 50a34 36 0 0 1 68 0z"/><g fill="#fff"><circle cx="60" cy="26" r="6"/><circle cx="43" cy="38" r="5"/><circle cx="77" cy="38" r="5"/></g>',
  ],
  [
    'lemon',
    '<path fill="#ffe14d" d="M24 47q5-1 8-6 10-18 30-18 18 0 26 15 4 1 8 3v10q-5 2-8 3-9 17-28 17-18 0-27-15-4-4-9-5z"/><path fill="#fff3a0" d="M42 40q7-10 20-10v5q-10 0-15 8z"/><path fill="#5fc27e" d="M62 23q4-14 20-14-2 14-20 14"/>',
  ],
  [
    'melon',
    '<g transform="rotate(-12 60 45)"><path fill="#2f9e5b" d="M24 32h72a36 36 0 0 1-72 0"/><path fill="#eafbe0" d="M29 32h62a31 31 0 0 1-62 0"/><path fill="#ff5a67" d="M34 32h52a26 26 0 0 1-52 0"/><path fill="none" stroke="#3a1016" stroke-dasharray="0 11" stroke-linecap="round" stroke-width="4" d="M44 40h34m-27 9h20"/></g>',
  ],
  [
    'grape',
    '<path fill="none" stroke="#8a5a34" stroke-width="4" d="M60 26V12"/><path fill="#5fc27e" d="M60 22q8-14 26-8-8 14-26 8"/><g fill="#b58cff"><circle cx="42" cy="34" r="9"/><circle cx="78" cy="34" r="9"/><circle cx="51" cy="49" r="9"/><circle cx="69" cy="49" r="9"/><circle cx="60" cy="66" r="9"/></g><circle cx="60" cy="33" r="9" fill="#d5bcff"/>',
  ],
  [
    'bell',
    '<circle cx="60" cy="70" r="7" fill="#fff0d0"/><path fill="#ffd83d" d="M60 12q21 0 21 28v14l9 10H30l9-10V40q0-28 21-28"/><path fill="#e8ac26" d="M60 12q21 0 21 28v14l9 10H70q7-30-10-52"/>',
  ],
  [
    'horseshoe',
    '<path fill="none" stroke="#e4ebf7" stroke-width="13" d="M43 76Q22 17 60 17t17 59"/><path fill="none" stroke="#5b6a85" stroke-dasharray="0 15" stroke-linecap="round" stroke-width="4" d="M42 70Q24 17 60 17t18 53"/>',
  ],
  [
    'clover',
    '<path fill="none" stroke="#9be08f" stroke-linecap="round" stroke-width="5" d="M60 46q2 20 14 30"/><g fill="#7ddb7a"><circle cx="49" cy="30" r="12"/><circle cx="71" cy="30" r="12"/><circle cx="49" cy="52" r="12"/><circle cx="71" cy="52" r="12"/></g><path fill="none" stroke="#c4f3b4" stroke-linecap="round" stroke-width="3" d="m51 32 18 18m0-18L51 50"/>',
  ],
  [
    'gem',
    '<path fill="#58cfe0" d="M38 20h44l16 20-38 38-38-38z"/><path fill="#c9f5f8" d="m38 20 8 20h28l8-20z"/><path fill="#8fe5ee" d="M22 40h24l14 38zM82 20l16 20H74z"/><path fill="#2fa8bd" d="M98 40H74L60 78z"/>',
  ],
  [
    'star',
    '<path fill="#ffd83d" d="m60 10 10 24 26 2-20 17 7 25-23-14-23 14 7-25-20-17 26-2z"/><path fill="#ffeb99" d="m60 10 10 24 26 2-36 12z"/>',
  ],
  [
    'rocket',
    '<path fill="#ffb43a" d="M50 62h20L60 84z"/><path fill="#ff5a5f" d="M46 42 32 58v14l14-8zm28 0 14 16v14l-14-8z"/><path fill="#fff" d="M60 6q15 14 15 36v22H45V42Q45 20 60 6"/><path fill="#ff5a5f" d="M60 6q8 7 12 18H48Q52 13 60 6"/><circle cx="60" cy="38" r="7" fill="#3fa7d6"/>',
  ],
  [
    'planet',
    '<g transform="rotate(-18 60 45)"><circle cx="60" cy="45" r="24" fill="#ffb26b"/><path fill="#f08a4b" d="M37 39h46q1 6 0 12H37q-2-6 0-12"/><path fill="none" stroke="#fff0d0" stroke-linecap="round" stroke-width="5" d="M38 38Q16 44 22 53q12 8 38 7t38-9q5-8-16-13"/></g>',
  ],
  [
    'clock',
    '<path fill="none" stroke="#ffd166" stroke-width="5" d="M60 18a6 6 0 1 0-.1 0"/><circle cx="60" cy="48" r="29" fill="#ffd166"/><circle cx="60" cy="48" r="23" fill="#fff"/><path fill="none" stroke="#1b2433" stroke-linecap="round" stroke-width="4" d="M60 34v14l10 7"/>',
  ],
  [
    'compass',
    '<circle cx="60" cy="45" r="33" fill="#fff0d0"/><circle cx="60" cy="45" r="27" fill="#2b5f86"/><path fill="#ff5a5f" d="m77 24-10 26-14-10z"/><path fill="#fff" d="m43 66 10-26 14 10z"/>',
  ],
  [
    'drum',
    '<path fill="none" stroke="#fff0d0" stroke-linecap="round" stroke-width="4" d="M28 10l22 20m42-20L70 30"/><path fill="#ff5a5f" d="M30 38h60v28q-30 18-60 0z"/><path fill="none" stroke="#ffd166" stroke-width="3" d="m30 46 12 24 12-20 12 22 12-22 12 18"/><ellipse cx="60" cy="37" fill="#fff" rx="30" ry="10"/>',
  ],
  [
    'mask',
    '<path fill="#ffd166" d="M76 30Q80 8 100 8q-2 20-16 28zM66 28q0-20 14-24 4 16-6 28z"/><path fill="#7be0c9" d="M24 34q18-10 36 3 18-13 36-3 1 32-19 32-11 0-17-13-6 13-17 13-20 0-19-32"/><path fill="#1b2433" d="M34 44q10-7 18 3-11 8-18-3m52 0q-10-7-18 3 11 8 18-3"/>',
  ],
  [
    'hat',
    '<path fill="#fff0d0" d="M42 14q18-5 36 0l-3 46H45z"/><path fill="#ff5a5f" d="m43.5 44 33 0-1 14h-31z"/><path fill="#fff0d0" d="M24 56q36 14 72 0-2 16-36 16T24 56"/>',
  ],
  [
    'fish',
    '<path fill="#ff9f43" d="M22 45q24-34 52-8l22-15q-8 23 0 46L74 53q-28 26-52-8"/><path fill="#fff" d="M46 27q8 18 0 36l9 1q7-19 0-38zM66 31q5 14 0 28l6-5q3-9 0-18z"/><circle cx="36" cy="41" r="3.5" fill="#1b2433"/>',
  ],
  [
    'crab',
    '<g fill="none" stroke="#ff6b57" stroke-linecap="round" stroke-width="5"><path d="M40 52 24 40m56 12 16-12M38 62l-14 8m58-8 14 8M50 38V28m20 10V28"/></g><path fill="#ff6b57" d="M22 42a12 12 0 1 1 6-22l-4 10 10-4a12 12 0 0 1-12 16m76 0a12 12 0 1 0-6-22l4 10-10-4a12 12 0 0 0 12 16"/><ellipse cx="60" cy="56" fill="#ff6b57" rx="27" ry="19"/><circle cx="50" cy="26" r="5" fill="#fff"/><circle cx="70" cy="26" r="5" fill="#fff"/><circle cx="50" cy="26" r="2.5" fill="#1b2433"/><circle cx="70" cy="26" r="2.5" fill="#1b2433"/>',
  ],
  [
    'shell',
    '<path fill="#ffc2b0" d="M50 70 26 44a34 34 0 0 1 68 0L70 70l6 8H44z"/><path fill="none" stroke="#f08a7a" stroke-linecap="round" stroke-width="3" d="M60 68V18m-6 50L40 24m26 44 14-44M48 66 30 38m42 28 18-28"/>',
  ],
  [
    'turtle',
    '<path fill="#a8e07a" d="M84 50q2-16 14-14 10 3 6 14-4 8-16 8zM32 58h14l-4 16H30zm36 0h14l2 16H72zM26 56l-10 6 14 2z"/><path fill="#ffd166" d="M24 60a32 34 0 0 1 64 0z"/><path fill="#e58f3a" d="m56 30 11 8-4 13H49l-4-13zM31 52l8-9 5 2 4 13H26zm50 0-8-9-5 2-4 13h22z"/><circle cx="97" cy="44" r="2.5" fill="#1b2433"/>',
  ],
  [
    'bee',
    '<g transform="rotate(-12 60 48)"><path fill="#dff4ff" d="M56 38Q34 22 40 12t22 26M66 38q8-28 22-24 10 10-14 26"/><ellipse cx="60" cy="53" fill="#ffd83d" rx="30" ry="19"/><path fill="#1b2433" d="M46 36h9v34h-9q-4-17 0-34m18-2h9q7 19 0 37h-9q5-18 0-37"/><circle cx="37" cy="49" r="3" fill="#1b2433"/></g>',
  ],
  [
    'butterfly',
    '<path fill="#ff9f43" d="M58 42Q44 6 24 16q-10 22 14 32-10 20 2 26 14 2 18-24m4-8q14-36 34-26 10 22-14 32 10 20-2 26-14 2-18-24"/><g fill="#fff0d0"><circle cx="36" cy="28" r="6"/><circle cx="84" cy="28" r="6"/><circle cx="45" cy="62" r="4"/><circle cx="75" cy="62" r="4"/></g><path fill="none" stroke="#1b2433" stroke-linecap="round" stroke-width="5" d="M60 34v34"/><path fill="none" stroke="#1b2433" stroke-linecap="round" stroke-width="2" d="m60 34-7-15m7 15 7-15"/>',
  ],
  [
    'candle',
    '<path fill="#ffb43a" d="M60 8q13 13 0 26-13-13 0-26"/><path fill="#fff0d0" d="M50 36q10-5 20 0v34H50z"/><path fill="#fff" d="M50 36q10-5 20 0v8q-4 8-7 0-3 10-6 1-4 6-7 0z"/><path fill="none" stroke="#ffd166" stroke-width="5" d="M84 66a8 8 0 1 0 8-8"/><path fill="#ffd166" d="M32 66h56l-8 12H40z"/>',
  ],
  [
    'acorn',
    '<path fill="#e0a25a" d="M40 42h40q2 24-20 36-22-12-20-36"/><path fill="#f2c78a" d="M46 44h9q-2 18 3 30-14-10-12-30"/><path fill="#7a4a25" d="M34 44q0-22 26-22t26 22zM57 22q0-9 7-13l4 3q-5 4-4 10z"/>',
  ],
  [
    'tulip',
    '<path fill="none" stroke="#7ddb7a" stroke-linecap="round" stroke-width="5" d="M60 46v34"/><path fill="#7ddb7a" d="M58 78Q34 74 34 54q20 4 24 24m4 0q24-4 24-24-20 4-24 24"/><path fill="#ff5a7a" d="m40 14 10 9 10-13 10 13 10-9q6 38-20 38T40 14"/><path fill="#ff8fa3" d="M60 10q14 20 0 42-14-22 0-42"/>',
  ],
  [
    'coin',
    '<g fill="#e0a02a"><ellipse cx="44" cy="70" rx="22" ry="8"/><ellipse cx="44" cy="60" rx="22" ry="8"/></g><ellipse cx="44" cy="64" fill="#ffd83d" rx="22" ry="8"/><ellipse cx="44" cy="54" fill="#ffd83d" rx="22" ry="8"/><circle cx="72" cy="38" r="26" fill="#e0a02a"/><circle cx="69" cy="38" r="26" fill="#ffd83d"/><circle cx="69" cy="38" r="19" fill="#f2b731"/><path fill="#fff3a0" d="m69 24 4 9 10 1-7.5 6.5 2 9.5-8.5-5-8.5 5 2-9.5L55 34l10-1z"/>',
  ],
  [
    'cat',
    '<path fill="#f2b56b" d="m32 12 18 12h20l18-12v38q0 26-28 26T32 50z"/><path fill="#fff" d="M60 52q16 0 14 12-6 10-14 10t-14-10q-2-12 14-12"/><path fill="#1b2433" d="M44 36q5 0 5 6t-5 6-5-6 5-6m32 0q5 0 5 6t-5 6-5-6 5-6M55 55h10l-5 6z"/><path fill="none" stroke="#8a4b1f" stroke-linecap="round" stroke-width="4" d="M60 26v9m-9-8v6m18-6v6"/>',
  ],
  [
    'rabbit',
    '<path fill="#fff" d="M44 40Q30 4 44 4t11 32h10Q62 4 76 4t0 36q10 8 8 20-4 18-24 18T36 60q-2-12 8-20"/><path fill="#ffb3c4" d="M47 32q-8-22-2-22t6 22m22 0q8-22 2-22t-6 22M55 56h10l-5 6z"/><circle cx="48" cy="51" r="4" fill="#1b2433"/><circle cx="72" cy="51" r="4" fill="#1b2433"/><path fill="#e3e9f2" d="M55 66h10v9H55z"/>',
  ],
  [
    'bear',
    '<g fill="#a5673f"><circle cx="38" cy="24" r="12"/><circle cx="82" cy="24" r="12"/><ellipse cx="60" cy="46" rx="32" ry="30"/></g><g fill="#e8c08a"><circle cx="38" cy="24" r="6"/><circle cx="82" cy="24" r="6"/><ellipse cx="60" cy="58" rx="16" ry="13"/></g><path fill="#1b2433" d="M52 50h16q-2 9-8 9t-8-9"/><circle cx="46" cy="40" r="4" fill="#1b2433"/><circle cx="74" cy="40" r="4" fill="#1b2433"/>',
  ],
  [
    'duck',
    '<path fill="#ffd83d" d="M32 50q6 4 16 0-8-6-8-16 0-20 20-20t20 20q0 8-6 14 12 4 18-4 4 34-32 34-30 0-28-28"/><path fill="#ff8a3a" d="M42 30q-16 0-20 6 8 8 20 4z"/><circle cx="54" cy="29" r="4" fill="#1b2433"/><path fill="#e8ac26" d="M58 56q14 4 26-2-4 16-16 14-10-2-10-12"/>',
  ],
  [
    'robot',
    '<path fill="none" stroke="#cfd9ea" stroke-width="4" d="M60 22V12"/><circle cx="60" cy="10" r="5" fill="#ff5a5f"/><rect width="56" height="46" x="32" y="22" fill="#cfd9ea" rx="8"/><rect width="44" height="20" x="38" y="30" fill="#1b2433" rx="5"/><circle cx="49" cy="40" r="5" fill="#7be0c9"/><circle cx="71" cy="40" r="5" fill="#7be0c9"/><path fill="none" stroke="#6f7f9c" stroke-dasharray="5 3" stroke-width="6" d="M44 59h32"/><path fill="#9aa9c4" d="M24 36h8v18h-8zm64 0h8v18h-8zM50 68h20v8H50z"/>',
  ],
  [
    'donut',
    '<circle cx="60" cy="46" r="23" fill="none" stroke="#d99a52" stroke-width="20"/><path fill="none" stroke="#ff8fb3" stroke-width="16" d="M60 22q24-2 24 22t-22 22-26-18 24-26"/><path fill="none" stroke="#fff" stroke-dasharray="4 12" stroke-linecap="round" stroke-width="3" d="M60 20a24 24 0 1 1-.1 0"/><path fill="none" stroke="#ffe14d" stroke-dasharray="4 14" stroke-linecap="round" stroke-width="3" d="M50 29a20 20 0 1 0 10-3"/>',
  ],
  [
    'pepper',
    '<path fill="#ff5a4a" d="M72 22q16 6 12 24-8 30-50 30 26-10 26-34-2-16 12-20"/><path fill="#ff9a82" d="M75 30q6 6 3 16-5 12-16 18 12-14 10-32z"/><path fill="#5fc27e" d="M58 30q2-12 14-12 0-8 8-10l3 4q-5 2-5 8 10 4 10 14-10-8-16-2-4-6-14-2"/>',
  ],
  [
    'football',
    '<circle cx="60" cy="45" r="31" fill="#fff"/><path fill="#1b2433" d="m60 32 13 9-5 15H52l-5-15zM60 14l10 5-10 6-10-6zM31 38l8 6-3 11-6-4q-1-6 1-13m58 0-8 6 3 11 6-4q1-6-1-13M46 73l3-10h-9l-2 5zm28 0-3-10h9l2 5z"/><path fill="none" stroke="#1b2433" stroke-width="2.5" d="M60 24v8m13 9 8 3m-13 12 4 8M52 56l-4 8m-1-23-8 3"/>',
  ],
  [
    'derby',
    '<path fill="#3a2413" d="M54 14q34-4 38 40l2 26H74z"/><path fill="#b9763f" d="m50 22 2-14 10 9q22 8 20 36 0 14 4 27H44q-2-18 12-28-8 8-16 8-12 2-12-8z"/><path fill="#fff" d="m49 24 6-2-16 26q-7 4-11 4z"/><circle cx="57" cy="31" r="3.5" fill="#1b2433"/><path fill="none" stroke="#ff5a5f" stroke-linecap="round" stroke-width="3" d="m41 34 14 16m-6-7 24-2"/>',
  ],
  [
    'hound',
    '<path fill="#e8c08a" d="M40 16h40v34q0 26-20 26T40 50z"/><path fill="#8a5a34" d="M42 16Q24 16 22 50q14 10 20-6zm36 0q18 0 20 34-14 10-20-6z"/><path fill="#fff" d="M54 16h12l4 40q-2 18-10 18t-10-18z"/><circle cx="48" cy="38" r="4" fill="#1b2433"/><circle cx="72" cy="38" r="4" fill="#1b2433"/><path fill="#1b2433" d="M52 52h16q-2 10-8 10t-8-10"/>',
  ],
  [
    'velodrome',
    '<g fill="none" stroke="#fff" stroke-width="5"><circle cx="36" cy="56" r="17"/><circle cx="84" cy="56" r="17"/></g><path fill="none" stroke="#ffd166" stroke-linecap="round" stroke-linejoin="round" stroke-width="5" d="m36 56 13-26h25l10 26M49 30l12 26 13-26-3-10h11M61 56H36m7-34h12"/>',
  ],
  [
    'lighthouse',
    '<path fill="#ffe7a3" d="M66 22 120 6v34zM54 22 0 6v34z" opacity=".5"/><path fill="#fff" d="M50 30h20l6 50H44z"/><path fill="#ff5a5f" d="M48.5 42h23l1.5 12H47zm-3 25h29l1.5 13H44z"/><path fill="#ffd83d" d="M52 16h16v14H52z"/><path fill="#ff5a5f" d="m48 16 12-10 12 10z"/>',
  ],
  [
    'train',
    '<path fill="#ff6f59" d="M38 20q0-10 22-10t22 10v46H38z"/><path fill="#dff4ff" d="M44 24h32v16H44z"/><path fill="#fff0d0" d="M38 46h44v6H38z"/><circle cx="47" cy="59" r="4" fill="#ffe14d"/><circle cx="73" cy="59" r="4" fill="#ffe14d"/><path fill="none" stroke="#c9d3e6" stroke-linecap="round" stroke-width="4" d="m48 68-12 16m36-16 12 16M42 76h36"/>',
  ],
  [
    'ladybird',
    '<path fill="none" stroke="#1b2433" stroke-linecap="round" stroke-width="3" d="m52 16-8-8m24 8 8-8"/><circle cx="60" cy="24" r="13" fill="#1b2433"/><circle cx="60" cy="49" r="28" fill="#ff4f4f"/><path fill="none" stroke="#1b2433" stroke-width="3" d="M60 21v56"/><g fill="#1b2433"><circle cx="46" cy="42" r="5"/><circle cx="74" cy="42" r="5"/><circle cx="47" cy="60" r="5"/><circle cx="73" cy="60" r="5"/></g><circle cx="54" cy="19" r="2.5" fill="#fff"/><circle cx="66" cy="19" r="2.5" fill="#fff"/>',
  ],
  [
    'chest',
    '<path fill="#ffd83d" d="M34 42q6-14 12-6 4-14 14-6 8-12 14 2 10-4 12 10z"/><path fill="#a5673f" d="M28 42h64v34H28z"/><path fill="#7a4a25" d="M28 42h64v6H28z"/><path fill="#ffd166" d="M36 42h7v34h-7zm41 0h7v34h-7zM53 46h14v14H53z"/><path fill="#7a4a25" d="M58 50h4v7h-4z"/><path fill="#c07f4f" d="M26 34Q28 10 60 10t34 24l-6-2Q84 18 60 18T32 32z"/>',
  ],
  [
    'windmill',
    '<path fill="#fff0d0" d="M49 34h22l7 46H42z"/><path fill="#ff7a5c" d="M46 36q0-16 14-16t14 16z"/><path fill="#8a5a34" d="M54 66h12v14H54z"/><g fill="#fff" stroke="#b8c4d9" stroke-width="1.5"><path d="m60 33 25-25 7 7-27 22zM60 33l25 25-7 7-22-27zM60 33 35 58l-7-7 27-22zM60 33 35 8l7-7 22 27z"/></g><circle cx="60" cy="33" r="4" fill="#8a5a34"/>',
  ],
  [
    'snail',
    '<path fill="#ffe0a8" d="M18 76q-2-8 8-8 10-4 10-22 2-12 12-10 8 4 4 16l4 16h44v8z"/><path fill="none" stroke="#ffe0a8" stroke-linecap="round" stroke-width="3" d="m40 38-6-14m13 13 2-15"/><circle cx="71" cy="47" r="26" fill="#ff8f6b"/><path fill="none" stroke="#c2503c" stroke-linecap="round" stroke-width="5" d="M71 47q-7-2-5-8t12-3 5 17-22 1-1-29"/>',
  ],
  [
    'octopus',
    '<path fill="none" stroke="#ff8fa3" stroke-linecap="round" stroke-width="8" d="M42 48q0 20-14 20m24-16q0 22-8 24m24-24q0 22 8 24m2-28q0 20 14 20"/><path fill="#ff8fa3" d="M34 40a26 28 0 0 1 52 0q0 20-26 20T34 40"/><circle cx="50" cy="40" r="6" fill="#fff"/><circle cx="70" cy="40" r="6" fill="#fff"/><circle cx="51" cy="41" r="3" fill="#1b2433"/><circle cx="69" cy="41" r="3" fill="#1b2433"/><path fill="#ffc2cd" d="M48 20q4-4 10-4v4q-6 0-8 4z"/>',
  ],
  [
    'ghost',
    '<path fill="#f4f7fd" d="M34 78V38a26 28 0 0 1 52 0v40l-9-8-8 8-9-8-9 8-8-8z"/><ellipse cx="50" cy="38" fill="#1b2433" rx="4" ry="6"/><ellipse cx="70" cy="38" fill="#1b2433" rx="4" ry="6"/><path fill="#1b2433" d="M54 50h12q-1 8-6 8t-6-8"/><circle cx="42" cy="48" r="4" fill="#ffb3c4"/><circle cx="78" cy="48" r="4" fill="#ffb3c4"/>',
  ],
  [
    'shot',
    '<circle cx="54" cy="47" r="31" fill="#fff"/><circle cx="54" cy="47" r="24" fill="#ff5a5f"/><circle cx="54" cy="47" r="16" fill="#fff"/><circle cx="54" cy="47" r="8" fill="#ff5a5f"/><path fill="none" stroke="#1b2433" stroke-linecap="round" stroke-width="4" d="m54 47 36-32"/><path fill="#ffd166" d="m84 20 2-12 12-6v11l11 1-8 11z"/>',
  ],
  [
    'river',
    '<path fill="#2c8a66" d="M0 36q30-14 60-4t60-2v60H0z"/><path fill="#7fd0f2" d="M58 32q-18 6 4 12 22 8-6 16-26 8-22 30h52q-18-14 6-26 26-16-10-24-22-4-16-9z"/><path fill="none" stroke="#fff" stroke-linecap="round" stroke-width="2.5" d="M64 47q6 3 2 7m-16 17q-7 5-6 11m18-9q-4 4-3 10"/><circle cx="88" cy="18" r="10" fill="#ffe7a3"/>',
  ],
  [
    'penguin',
    '<path fill="#ff9f43" d="M44 72h14v7H40zm18 0h14l4 7H62z"/><path fill="#1b2433" d="M60 8q24 0 24 34 10 12 8 24l-10-6q-4 15-22 15t-22-15l-10 6q-2-12 8-24Q36 8 60 8"/><path fill="#fff" d="M60 32q6-10 13-8t5 12q5 32-18 32T42 36q-2-10 5-12t13 8"/><circle cx="51" cy="31" r="3" fill="#1b2433"/><circle cx="69" cy="31" r="3" fill="#1b2433"/><path fill="#ff9f43" d="M53 38h14l-7 8z"/>',
  ],
  [
    'frog',
    '<g fill="#7ddb7a"><circle cx="42" cy="26" r="12"/><circle cx="78" cy="26" r="12"/><ellipse cx="60" cy="48" rx="36" ry="26"/></g><path fill="#c4f3b4" d="M30 56q30 14 60 0-6 18-30 18T30 56"/><path fill="none" stroke="#1f6b3f" stroke-linecap="round" stroke-width="3" d="M34 50q26 14 52 0M56 40h1m6 0h1"/><circle cx="42" cy="25" r="7" fill="#fff"/><circle cx="78" cy="25" r="7" fill="#fff"/><circle cx="43" cy="26" r="4" fill="#1b2433"/><circle cx="77" cy="26" r="4" fill="#1b2433"/>',
  ],
  [
    'submarine',
    '<path fill="none" stroke="#fff0d0" stroke-linecap="round" stroke-linejoin="round" stroke-width="4" d="M62 26V11h11"/><path fill="#e8ac26" d="M46 34q0-10 10-10h16q8 0 10 10zM94 38l12-10v42L94 60z"/><rect width="78" height="38" x="20" y="32" fill="#ffd83d" rx="19"/><path fill="#e8ac26" d="M22 56h74q-5 14-17 14H39q-13 0-17-14"/><g fill="#2b5f86" stroke="#fff" stroke-width="3"><circle cx="40" cy="48" r="6"/><circle cx="59" cy="48" r="6"/><circle cx="78" cy="48" r="6"/></g>',
  ],
  [
    'pineapple',
    '<path fill="#5fc27e" d="M60 34Q42 30 38 14q12 2 17 10-2-12 5-20 7 8 5 20 5-8 17-10-4 16-22 20"/><rect width="40" height="50" x="40" y="30" fill="#ffc23d" rx="19"/><path fill="none" stroke="#d98f1f" stroke-width="2.5" d="m42 42 30 34M48 32l32 34M58 30l21 22M41 56l20 23M78 42 48 76M72 32 40 66M62 30 41 52m38 4L60 79"/>',
  ],
  [
    'volcano',
    '<path fill="none" stroke="#ffb43a" stroke-linecap="round" stroke-width="5" d="M60 28V8m-8 18-10-13m26 13 10-13M44 28 30 24m46 4 14-4"/><path fill="#6b4256" d="m46 32 28 0 26 48H20z"/><path fill="#ff6b4a" d="M46 32h28l6 11q-3 8-7 1-3 22-9 4-4 12-8 0-6 10-8-4-4 6-8-1z"/>',
  ],
  [
    'cake',
    '<path fill="#ffb43a" d="M60 6q8 9 0 16-8-7 0-16"/><path fill="#7be0c9" d="M57 21h6v14h-6z"/><path fill="#a5673f" d="M30 50h60v26H30z"/><path fill="#fff0d0" d="M30 61h60v5H30z"/><path fill="#ff8fb3" d="M30 42q0-9 10-9h40q10 0 10 9v11q-5 8-10 0-5 7-10 0-5 9-10 0-5 7-10 0-5 8-10 0-5 7-10 0z"/><path fill="#fff" d="M22 76h76v4H22z"/>',
  ],
  [
    'sailboat',
    '<path fill="#fff" d="M64 8q22 20 24 44H64z"/><path fill="#ff6f59" d="M57 16v36H32q10-22 25-36"/><path fill="none" stroke="#8a5a34" stroke-width="4" d="M60 6v52"/><path fill="#a5673f" d="M24 56h72q-4 20-18 20H44q-14 0-20-20"/><path fill="#ffd166" d="M25 60h70l-2 5H27z"/>',
  ],
  [
    'saucer',
    '<path fill="#fff3a0" d="M46 54h28l16 30H30z" opacity=".6"/><path fill="#c9f5f8" d="M40 36q0-22 20-22t20 22z"/><circle cx="60" cy="30" r="7" fill="#7ddb7a"/><circle cx="57" cy="29" r="2" fill="#1b2433"/><circle cx="63" cy="29" r="2" fill="#1b2433"/><ellipse cx="60" cy="44" fill="#b9c6dd" rx="38" ry="13"/><path fill="#8293b3" d="M24 48q36 12 72 0-8 9-36 9t-36-9"/><path fill="none" stroke="#ff5a7a" stroke-dasharray="0 17" stroke-linecap="round" stroke-width="6" d="M34 43q26 7 54 0"/>',
  ],
  [
    'blackjack',
    '<g transform="rotate(-10 46 48)"><rect width="38" height="54" x="26" y="18" fill="#fff" rx="4"/><path fill="#1a1f2b" d="M45 30c8 9 14 12 14 19 0 6-7 8-11 4l2 8H40l2-8c-4 4-11 2-11-4 0-7 6-10 14-19"/></g><g transform="rotate(8 76 48)"><rect width="38" height="54" x="58" y="20" fill="#fff" rx="4"/><path fill="#d8434e" d="M77 62c-9-9-14-13-14-19 0-7 10-9 14-2 4-7 14-5 14 2 0 6-5 10-14 19"/></g>',
  ],
  [
    'roulette',
    '<circle cx="60" cy="45" r="36" fill="#c9963f"/><circle cx="60" cy="45" r="24" fill="none" stroke="#c22f3a" stroke-width="16"/><circle cx="60" cy="45" r="24" fill="none" stroke="#1a1f2b" stroke-dasharray="9.42 9.42" stroke-width="16"/><circle cx="60" cy="45" r="14" fill="#c9963f"/><path fill="none" stroke="#fff0d0" stroke-linecap="round" stroke-width="3" d="M52 45h16m-8-8v16"/><circle cx="78" cy="27" r="4" fill="#fff"/>',
  ],
  [
    'baccarat',
    '<g transform="rotate(-16 40 50)"><rect width="36" height="52" x="24" y="20" fill="#fff" rx="4"/><path fill="#d8434e" d="m42 30 12 16-12 16-12-16z"/></g><rect width="36" height="52" x="42" y="15" fill="#fff" stroke="#c9d3e6" rx="4"/><path fill="#1a1f2b" d="M60 27a7 7 0 0 1 6 11 7 7 0 1 1-4 11l2 8h-8l2-8a7 7 0 1 1-4-11 7 7 0 0 1 6-11"/><g transform="rotate(16 80 50)"><rect width="36" height="52" x="62" y="20" fill="#2b5f86" stroke="#fff" stroke-width="3" rx="4"/><path fill="none" stroke="#7fd0f2" stroke-width="2" d="m70 30 20 32m0-32L70 62"/></g>',
  ],
  [
    'dice',
    '<g transform="rotate(-12 42 50)"><rect width="36" height="36" x="24" y="32" fill="#ff5a5f" rx="7"/><path fill="none" stroke="#fff" stroke-dasharray="0 16" stroke-linecap="round" stroke-width="7" d="M34 42h17M34 58h17"/></g><g transform="rotate(14 78 36)"><rect width="36" height="36" x="60" y="18" fill="#fff" rx="7"/><path fill="none" stroke="#1b2433" stroke-dasharray="0 10" stroke-linecap="round" stroke-width="7" d="m68 26 21 21"/></g>',
  ],
  [
    'wheel',
    '<path fill="#8a5a34" d="M54 60h12l6 22H48z"/><circle cx="60" cy="43" r="34" fill="#fff0d0"/><g fill="none" stroke-width="28"><circle cx="60" cy="43" r="14" stroke="#3fa7d6"/><circle cx="60" cy="43" r="14" stroke="#ff5a5f" stroke-dasharray="11 33"/><circle cx="60" cy="43" r="14" stroke="#ffd166" stroke-dasharray="11 33" stroke-dashoffset="-22"/></g><circle cx="60" cy="43" r="6" fill="#fff"/><path fill="#1b2433" d="M54 4h12l-6 14z"/>',
  ],
  [
    'chip',
    '<circle cx="60" cy="45" r="27" fill="#fff"/><circle cx="60" cy="45" r="27" fill="none" stroke="#ff5a5f" stroke-dasharray="14.14 14.14" stroke-width="12"/><circle cx="60" cy="45" r="18" fill="#ff5a5f"/><path fill="#fff" d="m60 33 9 12-9 12-9-12z"/>',
  ],
]);
