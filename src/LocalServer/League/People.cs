/*
 * Holds the fixed list of league names and decides which heroes may bear each. A name's index is
 * the member's Number, from which Member builds his id and draws his lots, so a name put in or
 * taken out before others would give all later ones new ids and new favourites. Member.In makes
 * one member for each name and places four at each distance: the 200 names fill -25 to 24 exactly,
 * and with 204 the last four would stand at 25, above Member.Strongest. Fighter asks Fits when it
 * picks a member's hero, and NameService keeps players from taking any of these names.
 */
using System.Collections.Immutable;

namespace LocalServer;

/// <summary>
/// The names of the league. The weakest come first, four for each distance to the player's level. A name keeps its place for good.
/// </summary>
public static class People
{
    /// <summary>
    /// The sign has to be the last character of an entry, as Fits looks only at the end and Names
    /// cuts only from there. Anywhere else it would be shown as part of the name and restrict
    /// nothing.
    /// </summary>
    const char Woman = '♀', Man = '♂';

    /// <summary>Those without a sign can be anybody's.</summary>
    static readonly ImmutableArray<string> Signed =
    [
        "Pip Puddle", "Little Ness ♀", "Crumbs", "Hobble Tom ♂",
        "Wee Agnes ♀", "Late Larry ♂", "Sniffles", "Odd Sock",
        "Mole Muriel ♀", "Nap Norbert ♂", "Tiny Bert ♂", "Lost Lottie ♀",
        "Damp Dora ♀", "Spill Will ♂", "Button Bea ♀", "Yawning Yan ♂",
        "Slow Cooper", "Half Hat Hal ♂", "Mumble Meg ♀", "Turnip Ted ♂",
        "Soggy Sid ♂", "Tangle Tess ♀", "Wobble Win", "Patchy Pat",
        "Penny Wick ♀", "Loose Lace", "Hiccup Hugh ♂", "Muddy Maud ♀",
        "Twice Lost Ida ♀", "Snore Oskar ♂", "Bent Spoon", "Pickle Polly ♀",
        "Cold Feet Karl ♂", "Drip Dinah ♀", "Thimble", "Shy Shirley ♀",
        "Grumble Gus ♂", "Tin Hat Tilda ♀", "Plum Peter ♂", "Lazy Lamp",
        "Dusty Dot ♀", "Rags Rupert ♂", "Fiddle Fay ♀", "Bread Bernard ♂",
        "Kettle Kit", "Moss Molly ♀", "Two Left Feet", "Barrel Basil ♂",
        "Candle Clara ♀", "Stub Stanley ♂", "Owl Ottoline ♀", "Ditch Dirk ♂",
        "Porridge Pia ♀", "Wandering Wim ♂", "Needle Nan ♀", "Fog Felix ♂",
        "Bramble Bo", "Rusty Ruth ♀", "Marble Max ♂", "Teapot Thea ♀",
        "Hedge Henry ♂", "Lantern Lil ♀", "Crooked Kurt ♂", "Quiet Queenie ♀",
        "Copper Cleo ♀", "Barefoot Bram ♂", "Pepper Pru ♀", "Uncle Moth ♂",
        "Gravel Greg ♂", "Minnow Mina ♀", "Fast Asleep", "Chalk Charlie ♂",
        "Roadside Rosa ♀", "Ash Albert ♂", "Birdie Bolt", "Sly Simon ♂",
        "Wick Wendell ♂", "Nettle Nora ♀", "Broom Bruno ♂", "Velvet Vera ♀",
        "Ember Emil ♂", "Sparrow Sue ♀", "Knots Konrad ♂", "Lady Puddle ♀",
        "Flint Frida ♀", "Copper Colm ♂", "Magpie Mags ♀", "Stout Stefan ♂",
        "Tinder Tim ♂", "Harvest Hope ♀", "Rook Roland ♂", "Cinder Cissy ♀",
        "Signpost Saul ♂", "Lark Lavinia ♀", "Anvil Anton ♂", "Dusk Delia ♀",
        "Milestone Mo", "Fern Fergus ♂", "Brass Bettina ♀", "Evening Ed ♂",
        "Thorn Theo ♂", "Gale Gretel ♀", "Puzzle Paul ♂", "Marigold ♀",
        "Lamp Leopold ♂", "Swift Saskia ♀", "Iron Ignaz ♂", "Night Nelly ♀",
        "Raven Rita ♀", "Storm Stellan ♂", "Honest Hanna ♀", "Bell Benno ♂",
        "Tall Tamara ♀", "Hatchet Hans ♂", "Silver Selma ♀", "Moon Moritz ♂",
        "Sharp Sheila ♀", "Duke of Crumbs ♂", "Falcon Fanny ♀", "Oak Olaf ♂",
        "Wolf Wanda ♀", "Thunder Thilo ♂", "Crow Corinna ♀", "Anchor Abel ♂",
        "Steady Stine ♀", "Blaze Blasius ♂", "Frost Frauke ♀", "Spade Sepp ♂",
        "Mirror Mia ♀", "Bear Bertram ♂", "Lightning Liv ♀", "Grey Gideon ♂",
        "Captain Cobble", "Tempest Tea ♀", "Rapid Rolf ♂", "Scarlet Sky",
        "Baron Bramble ♂", "Hawk Helene ♀", "Granite Gil ♂", "Dancing Dag ♂",
        "Comet Cosima ♀", "Shield Sheba ♀", "Riddle Rufus ♂", "Dame Dagger ♀",
        "Keeper Kaspar ♂", "Ivy Ironfoot ♀", "Quick Quentin ♂", "Vesper Vi ♀",
        "Wildcat Willa ♀", "Judge Juniper ♀", "Tower Till ♂", "Star Stella ♀",
        "Countess Coal ♀", "Bolt Balthasar ♂", "Gentle Gwen ♀", "Ox Oswin ♂",
        "Sir Sunday ♂", "Nightjar Nina ♀", "Tusk Tiberius ♂", "Saffron Sol",
        "Old Lamplight", "Sword Svenja ♀", "Boulder Bob ♂", "Miss Midnight ♀",
        "Red Rosalind ♀", "Count Candle ♂", "Spire Sibyl ♀", "Quake Quinn",
        "Aunt Avalanche ♀", "Hunter Hobb ♂", "Amber Amalia ♀", "Duke Dudley ♂",
        "Winter Wilma ♀", "Last Lantern", "Giant George ♂", "Crown Carla ♀",
        "Judge Jasper ♂", "Sable Simone ♀", "Mountain May ♀", "Earl Eclipse ♂",
        "Lady Longroad ♀", "Titan Titus ♂", "Queen Quill ♀", "Grim Gregor ♂",
        "Princess Pike ♀", "Ancient Alma ♀", "Hammer Hera ♀", "Lord Lull ♂",
        "Marshal Mole", "Saint Sooty", "Iron Granny ♀", "King Kerosene ♂",
        "Duchess Dawn ♀", "The Ferryman ♂", "Grand Gustav ♂", "Old Horizon",
        "First Light", "Mother Noon ♀", "The Lamplighter", "Sunrise Sam",
    ];

    /// <summary>
    /// The names as players see them: "Little Ness ♀" becomes "Little Ness", and "Crumbs" stays as
    /// it is. This has to stand below Signed, because static fields are set in the order of the
    /// text, and Signed would still be an uninitialized array here. Both lists keep the same order
    /// and length, so one number fits both. NameService compares with these, since a player would
    /// type the name without its sign.
    /// </summary>
    public static readonly ImmutableArray<string> Names = [.. Signed.Select(static name => name.TrimEnd(' ', Woman, Man))];

    /// <summary>Whether this hero can bear the name.</summary>
    public static bool Fits(int number, Hero hero) => !Signed[number].EndsWith(hero.IsWoman ? Man : Woman);
}
