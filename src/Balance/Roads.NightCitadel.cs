namespace Balance;

public static partial class Roads
{
    /// <summary>This land's monsters come in groups, and teach whom to strike first.</summary>
    static Road[] NightCitadel =>
    [
        new("Halberds at the gate", "g0/gg0/gg0 h0/gg0/gg0 gggg0/hh0/ggg0", ">>=", Things: "sentry_box 5 19 29 43 53 63; weapon_rack 12 36 58", Field: "Spears 8 16 32 40 56 64"),
        new("Carpets that bite", "h0/hh0/gg0 h0/gg0/hh0 hh0/gg0/hh0", Things: "runner 12 36 60; vase 5 19 29 43 53 67", Field: "Web 15 39 63", Par: 75),
        new("Rain from the gutters", "y0/yy0/gg0 yy0/ghy0/gg0 yyy1/hhh0/yy0", Sky: 1, Air: "Rain", Without: "3-mid", Things: "waterspout 6 16 30 40 54 62"),
        new("Silence in the library", "b0/ggbb0/bbb0 bbb1/ggbbb1 ggbb1/bbbb1", Hour: "ffc090 .6", Things: "bookcase 5 10 15 20 29 34 39 44 53 58 63", Field: "Horn 12 60; Spears 8 16+ 32 36 40+ 56 64+", Par: 75),
        new("The captain himself", "gggg1/hh0 ggb1/hhy1/gg0 gg1/G0", Sky: 3, Hour: "ff7090 .5", Things: "portrait 7 17 31 41 55", Field: "Drum 12 36 64"),
        new("Don't shake the sack", "s0/gg1/ss0 ss1/hhh1/gg0 sss1/ggss1/S0", Things: "sacks 6 12 18 30 36 42 54 60 66", Par: 80),
        new("The fool behind the guards", "f0/gggg1/hh0 ggf1/ggfgf1/bb0 gggff1/hhhh1/ggF0", ">>>", Hour: "80b0ff .5", Things: "puppet_stage 8 33 57", Field: "Spears 9 13.5 33 37.5 57 61.5"),
        new("The thieves' ball", "gg1/hh1/bb0 yy1/ss1/ff0 gghh1/bb1/G0", Light: 2, Things: "chandelier 6 18 30 42 54 64; feast_table 12 36 59; runner 12 36 60", Field: "Spears 8 16+ 36 40+ 56 60+", Par: 85),
        new("The nursery", "wwwww0/wwwww0 wwwwwwww0/wwww0/ss0 wwwwwwwwww1/WS0", Without: "3-mid", Things: "cocoons 12 36 60; silk 7 17 31 41 55 65", Field: "Web 8 32 56"),
        new("She only looks in", "X9/gg1/hhbb0 Xggg1/yy0 Xhh1/Xgg1/bgg0", Sky: 1, Things: "cocoons 10 58; silk 6 14 30 36 42 54 62", Field: "Web 39; Spears 9+ 15 33 57 64+", Par: 80),
        new("Touch nothing", "gg1/hh1/bb0 gg1/yy1/ss0 hh1/gg1/H0", Hour: "ffb060 .5", Things: "no_hands 5.4 21.4 29.4 45.4 53.4; vase 12 36 60; crown_dome 16 40", Field: "Spears 7 11+ 15 19 31 35+ 39 43 55 59+ 63", Par: 85),
        new("The treasury", "G0/ggg0 yy0/ygg0 hhh0/G0", Hour: "ffd080 .6", Things: "gold_heap 6 18 30 42 54 66; crown_dome 12 36 60", Field: "Spears 9 18+ 33 42+ 57 66+"),
        new("The changing of the guard", "gggg2/hhh1/gggg0 gggg1/hhh0/gg0 gggg1/hhhh0/gg0", Light: 3, Things: "sentry_box 4 8 16 20 28 32 40 44 52 56 62", Field: "Spears 12 36 60", Par: 90),
        new("The last joke", "ff0/ggh1/hh0 ssyy1/ffgg0 ggg1/ffgG0", Sky: 2, Traps: "2", Hour: "ff90c0 .5", Things: "puppet_stage 12 36 58", Field: "Horn 12 36 60", Par: 80),
        new("The sun in its web", "wwwww1/gghhss0 ffg1/Xg0 x0", Things: "great_web 12 36 57; cocoons 6 30 52; silk 6 14 18 29 37 42 52 55 58 61 64", Par: 95),
    ];
}
