namespace Balance;

public static partial class Roads
{
    /// <summary>This land teaches to count the blows and jumps of monsters.</summary>
    static Road[] FrostPass =>
    [
        new("The second mitten", "w0/ww0/www0 c0/ww0/ww0 wwww0/cc0/wwc0", ">>=", Things: "mitten 5.5 12 29 36 53 60", Field: "Ice 9 15 33 39 57 63"),
        new("Three jumps", "c0/cc0/ww0 cc0/c0/ww0 cc1/wc0/cc0", Without: "3-mid", Things: "lake 12 36 60; scratch 7 17 31 41 55 65", Field: "Ice 8 16 32 40 56 64", Par: 80),
        new("The snowball fight", "h0/hh1/www0 hhh1/hhw1/cc0 hhh1/hhh1/www0", Things: "snow_fort 6 18 30 42 54 62", Field: "Snowballs 12 36 60", Par: 85),
        new("The snow has teeth", "p0/www0/p0 ww0/pp0/cc0 p0/wp0/pp0", Sky: 1, Hour: "90a0ff .4", Things: "snow_heap 6 12 18 30 36 42 54 60"),
        new("The giant's washing day", "www1/cc0 wwp1/cch1/ww0 ww1/W0", Sky: 3, Hour: "ffd0a0 .4", Things: "washing 11 35 58"),
        new("The geese go south", "g0/gg0/ww0 gggg0/ggg0/cc0 ggggg1/ggg0/ww0", ">>>", Without: "3-mid", Things: "goose_sign 8 18 32 42 56", Field: "Ice 9 14+ 19 33 38+ 43 57 62+"),
        new("Under the umbrella", "a0/www1/hh0 wwa1/caa1/gg0 aa1/wwww1/a0", Air: "Rain", Hour: "90c0d0 .5", Things: "umbrellas 7 17 31 41 55 63", Par: 75),
        new("Bells in the blizzard", "b0/www1 bww1/bbcc1/ww0 bbww1/ccc1/B0", Sky: 1, Without: "3-mid 2-far", Things: "bell_gate 11 36 58", Field: "Horn 15 39 62", Par: 75),
        new("Three lessons", "W0/ww0 C0/ccc0 H0/hh0/pp0", ">>>", Light: 2, Things: "blackboard 10 34 58; school_banner 5 18 29 42 53; chalk_ring 12 36 60"),
        new("Hoofs across the sky", "X9/ww1/cchh0 Xggg1/www0 Xccc1/Xww1/ggw0", Hour: "ffa0c0 .5", Things: "hoof_stars 12 36 58; scratch 6 10 14 30 34 38 54 58 62", Field: "Ice 8 12+ 16 32 36+ 40 56 60+ 64", Par: 70),
        new("Icicle lane", "ww1/cc1/hh0 ppp1/www0 ccc1/ww1/cc0", Hour: "80e0ff .5", Things: "icicles 4 13.5 23 32.5 42 51.5 61", Field: "Ice 7.5 11.5+ 15.5 19.5 31.5 35.5+ 39.5 43.5 55.5 59.5+ 63.5 67.5", Par: 75),
        new("Snowed in", "wwww3/ppp3/ccw3/hhh3/wwp3/wgg3/aww0 w0", Sky: 1, Things: "snowed_hut 8 18; gold_heap 36"),
        new("The avalanche", "cccc3/www0 ccccc3/wwww0 cccccc3/www0", "<<<", Air: "Blizzard", Without: "3-mid", Things: "snow_wave 3 27 51", Field: "Avalanche 36"),
        new("The giant's choir", "bbb1/wgg1/hh0 aah1/ccc1/ww0 wwww1/wW0", Traps: "2", Hour: "b080ff .5", Things: "bell_gate 17; umbrellas 36; washing 58", Par: 85),
        new("The mirror lake", "gggg1/ww0 cchh1/Xww0 x0", Things: "lake 5 14 23 32 41 50 59; sunk_boat 18.5; ice_gate 11 59; antler_marks 52; scratch 51 54 57 60 63 66", Par: 105),
    ];
}
