namespace Balance;

public static partial class Roads
{
    /// <summary>This land has fire from below, and monsters that don't come straight.</summary>
    static Road[] EmberCanyon =>
    [
        new("After the second shovel", "s0/ss0/sss0 r0/ss0/ss0 ssss0/rr0/ssr0", ">>=", Things: "coal_heap 7 17 31 41 55 63", Field: "Fire 9 15+ 33 39+ 57 63"),
        new("Rams with the wind", "r0/rr0/ss0 rrr0/rr0/ss0 rrr1/ssr0/rr0", Without: "3-mid", Things: "windsock 7 18 31 42 55", Field: "Wheels 36", Par: 90),
        new("Eyes above, fire below", "e0/ee0/sss0 ee1/ess1/rr0 eee1/sss0", Hour: "ff9060 .4", Field: "Fire 8 13 18 32 37 42 56 61 66+", Par: 95),
        new("Five heads look in", "X9/ss1/rr0 sss0/ee0 ssee1/rr0", Sky: 1, Dark: 2, Field: "Fire 9 15+ 33 39 45 57 63+", Par: 75),
        new("A stove in the road", "ss1/ss1/rr0 sse1/rr1/ss0 ssss1/o0", Sky: 1, Air: "Ashes", Things: "kitchen 9 33 57", Field: "Fire 9 15 33 39", Par: 95),
        new("Lit fuses", "f0/ff0/sss0 fff0/ssf0/rr0 ffff1/fff1/ss0", Things: "kegs 6 18 30 42 54; gold_cart 12 36 60; coins 9 15 33 39 57 63", Field: "Fire 9 15 33 39 57 63+", Par: 85),
        new("Smoke behind the line", "t0/sss0 sst1/sss1/rr0 ssst1/eess0", ">>>", Air: "Ashes", Hour: "c0a0a0 .6", Field: "Fire 9 13.5 18+ 33 37.5 42+ 57 61.5"),
        new("The night shift", "ssss2/sss0 ssss2/rr0 sssss2/Ss0", "><=", Sky: 1, Things: "mine_gate 12 36 58; thief_lantern 5 19 29 43 53"),
        new("The ash dance", "dd0/d0/ss0 dd0/dd0/ss0 ddd1/dd0", Air: "Ashes", Hour: "ffc080 .3", Without: "3-mid", Things: "burnt_tree 6 17 30 41 54 63", Field: "Fire 7 11+ 15 19 31 35+ 39 43 55 59+ 63 67", Par: 70),
        new("Two stoves", "o0/sss0 ee0/ff0/ss0 r0/o0", Sky: 3, Hour: "ff9070 .4", Things: "kitchen 11 58", Field: "Fire 31 35 39 43", Par: 90),
        new("Mind your feet", "ss1/rr0 sss1/ff0 sss1/rr1/E0", Hour: "ffb060 .5", Things: "boot_sign 8 18 32 42 56", Field: "Fire 7 11 15 19 31 35 39 43 55 59 63 67", Par: 75),
        new("Rams among the powder", "fffrr2/ffrr0 fff2/rrrr0/R0 ffffrr2/FR0", Things: "kegs 6 12 18 30 36 42 54 60; gold_heap 9 33 57"),
        new("The ash storm", "ssss3/rrrr3/sss0 rrrr3/eeee3/sss0 ssss3/rrr0", Sky: 1, Air: "Ashes", Without: "3-mid", Things: "windsock 7 31 55", Field: "Wheels 12 36 60", Par: 85),
        new("Everything smokes", "t0/tss1/ss0 tst1/rr0 ss0/to0", Air: "Ashes", Hour: "ff9070 .4", Things: "chimneys 7 17 31 41 55", Field: "Fire 9 14 33 38; Cauldron 18.5 42", Par: 90),
        new("Five bowls, one spoon", "sssss2/ee0 fffff2/ss0 x0", Things: "five_bowls 11 35 56", Par: 85),
    ];
}
