/*
 * Ties the mage's clips to what they let loose, and builds her stars and short effects. Send hangs
 * named places on her body and bones, then fills the hero's tables, in which an entry joins a mark
 * in a clip to a thing and the place where it appears. The things are looked up by name among the
 * templates, so a name in Send and the one in a Template attribute have to agree. Star and Ember
 * share Flying, while the brief effects are put together with Burst. Dyed comes last on most of
 * them and adds the part that holds the two atlases.
 */
namespace Content;

/// <summary>The mage's stars and spirits: their hit boxes, their looks, and when they come.</summary>
static partial class SpiritSkills
{
    /// <summary>
    /// Used for the trail behind flying stars and for the stars that drop from the staff.
    /// </summary>
    const int Sky = 0xbfefff;

    /// <summary>The hit boxes of her staff.</summary>
    public static SceneObject[] Reaches(PlayerController hero, Figure figure) =>
        [Fighters.Reach(hero, figure, 0.1f, 3.4f, 0, "e_ripple").Weighs(0.6f), Fighters.Reach(hero, figure, 0, 3.6f, 0, "e_lands")];

    /// <summary>
    /// Adds new places to the hero's body and replaces her three tables. Calling it again would
    /// leave a second set of places on the body.
    /// </summary>
    public static void Send(MageController hero, Figure figure)
    {
        var body = hero.Object;
        // These two become children of the tip below, so their offsets count from the staff's end
        // and follow it as it swings.
        var (above, ahead) = (new SceneObject("Above").At(0, 0.35f), new SceneObject("Ahead").At(0.3f, -0.2f));
        var (tip, hat) = (Pinned("Tip", "weapon"), Pinned("Hat", "hair"));
        tip.Add(above);
        tip.Add(ahead);
        var spirit = Place("Spirit", 1.1f, 1.5f);
        var hole = Place("Hole", 2.8f, 1.4f);
        var middle = Place("Middle", 0, 1);
        // The first three stars leave from the tip itself, the fourth from 0.35 above it and the
        // fifth from ahead of it and a little lower.
        hero.dataPosEventShots = [Star("e_star_1", tip), Star("e_star_2", tip), Star("e_star_3", tip), Star("e_star_4", above),
            Star("e_star_5", ahead)];
        // The marks e_ripple and e_lands are also those of the hit boxes in Reaches, so the wave
        // is seen when the box strikes. Renaming a mark means changing both.
        hero.attackEffects =
        [
            At("e_flick", "Flick", tip), At("e_backhand", "Backhand", tip), At("e_ripple", "Ripple", body), At("e_lands", "Ripple", body),
            At("e_match", "Match", hat), At("e_quarrel", "Quarrel", body), At("e_ride", "StarTail", middle),
        ];
        // Earth and wind start at the body's own origin, while the others get places in the air,
        // such as the hole at 2.8 ahead and 1.4 up.
        hero.spells = [At("e_fire", "FireSpirit", spirit), At("e_earth", "EarthSpirit", body), At("e_wind", "WindSpirit", body),
            At("e_hole", "BlackHole", hole), At("e_chaos", "Chaos", middle)];
        hero.Shows("dash", "e_gone", "StarRow");

        // The place is added to the body first and then pinned to a bone. Only the weapon asks for
        // the bone's tip; the hat is pinned without it.
        SceneObject Pinned(string name, string bone)
        {
            var place = Place(name, 0, 0);
            figure.Pin(place, bone, tip: bone == "weapon");
            return place;
        }

        SceneObject Place(string name, float x, float y)
        {
            var place = new SceneObject(name).At(x, y);
            body.Add(place);
            return place;
        }

        static DataPosEventShot Star(string mark, SceneObject from) => new() { e_shot = mark, pos = from };

        // The thing is looked up while Send runs and not when the mark comes, so its template has
        // to be available by then.
        static MageMark At(string mark, string thing, SceneObject place) =>
            new() { mark = mark, thing = Assets.Get<SceneObject>("Effect/" + thing)!, pos = place };
    }

    /// <summary>
    /// The spells' sounds have marks of their own, beginning with sfx, and so can come at another
    /// moment than the spell. Only e_lands serves both a sound and an effect. The list is built
    /// anew at each reading.
    /// </summary>
    public static IReadOnlyList<(string Mark, string Sound)> Sounds =>
        [("e_lands", "Ripple"), ("sfx_fire", "Fire"), ("sfx_earth", "Earth"), ("sfx_wind", "Wind"), ("sfx_hole", "Hole"),
            ("sfx_chaos", "Chaos")];

    [Template("Shot/Star")]
    static SceneObject Star() => Flying("Star", "star", 52);

    [Template("Shot/Ember")]
    static SceneObject Ember() => Flying("Ember", "match", 34);

    /// <summary>
    /// Makes two objects: the outer one carries the rules, and the inner one, which the rules know
    /// as their bullet, has the drawing, the body, the hit box and the trail. The width changes
    /// only the drawing; the box stays 0.7 square.
    /// </summary>
    static SceneObject Flying(string name, string sprite, float width)
    {
        // All three paths start at (0, 0) and end at (1, 0), so any of them can be taken for the
        // same flight. The points of the first two arch once, while those of the third come down
        // to 0 at 0.7 and rise again before the end.
        var rules = new MageBulletController
        {
            speedCurve = 9,
            speedTarget = 3,
            gains = 8,
            effectExpo = Assets.Get<SceneObject>("Effect/StarHit")!,
            damageController = new() { typePlayer = TypeCharacter.Actor },
            splines =
            [
                new(new(0, 0), new(0.2f, 0.3f), new(0.7f, 0.24f), new(1, 0)),
                new(new(0, 0), new(0.3f, 0.12f), new(0.6f, 0.34f), new(1, 0)),
                new(new(0, 0), new(0.1f, 0.16f), new(0.3f, 0.16f), new(0.5f, 0.08f), new(0.7f, 0), new(0.85f, 0.1f), new(1, 0)),
            ],
        };
        // Set after the rules exist, because the bullet shares their damage controller.
        rules.bullet = new SceneObject("Flies", Effects.Look(sprite, width)) { Tag = PlayerController.TagPlayerAttack }.With(
            new Body { Led = true }, new BoxShape { Trigger = true, Size = new(0.7f, 0.7f) }, rules.damageController,
            new Trail { Width = 22, Seconds = 0.18f, Colour = Colour.Of(Sky, 0.8f) });
        return new SceneObject(name, rules.bullet).With(rules).Dyed();
    }

    [Template("Effect/StarHit")]
    static SceneObject StarHit() => new Burst("StarHit").Add("star_hit", 105, 0, 0.16f, from: 0.5f, to: 1.15f).Make().Dyed();

    [Template("Effect/Flick")]
    static SceneObject Flick() => new Burst("Flick").Add("flick", 130, 0, 0.18f, -0.2f, 0, from: 0.6f, to: 1.1f).Make().Dyed();

    /// <summary>
    /// The same drawing as the flick, turned by -80 for the returning stroke.
    /// </summary>
    [Template("Effect/Backhand")]
    static SceneObject Backhand() =>
        new Burst("Backhand").Add("flick", 130, 0, 0.18f, -0.1f, 0.1f, from: 0.6f, to: 1.1f, turn: -80).Make().Dyed();

    /// <summary>A wave that runs out to both sides.</summary>
    [Template("Effect/Ripple")]
    static SceneObject Ripple() => new Burst("Ripple")
        .Add("ripple", 170, 0, 0.2f, 0.4f, 0, from: 0.4f, to: 1.05f, goX: 0.5f)
        .Add("ripple", 170, 0, 0.2f, -0.4f, 0, from: 0.4f, to: 1.05f, goX: -0.5f, mirrored: true)
        .Make().Dyed();

    [Template("Effect/Match")]
    static SceneObject Match() =>
        new Burst("Match").Add("match", 46, 0, 0.24f, 0.1f, 0.2f, from: 0.3f, to: 1.1f).Sparks(6, 0xffd95e, 0, 0.1f, 0.3f, 0.1f, 300).Make()
            .Dyed();

    /// <summary>A row of stars between her old place and the new one.</summary>
    [Template("Effect/StarRow")]
    static SceneObject StarRow()
    {
        var row = new Burst("StarRow");
        // Nine stars from x 0.3 to 4.62, 0.018 s apart, so the row seems to run forward. Even ones
        // are 64 wide at height 0.75, odd ones 44 wide at 1.25, which gives a zigzag. The last
        // begins at 0.144 s and is gone at 0.444 s.
        for (var i = 0; i < 9; i++)
            row.Add("star", 64 - i % 2 * 20, i * 0.018f, 0.3f, 0.3f + i * 0.54f, 1 + (i % 2 - 0.5f) * 0.5f, from: 0.2f, to: 0.5f,
                turn: i * 25);
        return row.Make();
    }

    /// <summary>Stars that fall from the flying staff.</summary>
    [Template("Effect/StarTail")]
    static SceneObject StarTail() => new Burst("StarTail").Sparks(20, Sky, 0, -3, 1.6f, 3, 200, 180, "spells", "star", 30).Make();

    /// <summary>The three spirits, quarrelling about who goes first.</summary>
    [Template("Effect/Quarrel")]
    static SceneObject Quarrel()
    {
        // The keys below are partly fixed numbers: the last wobble is at 0.42 s and the scale has
        // a key at 0.44 s. A shorter time would put them out of order.
        const float lasts = 0.5f;
        var quarrel = new Burst("Quarrel");
        (string Sprite, float Width, float X, float Y)[] spirits = [("fire_spirit", 70, -0.85f, 1.5f), ("stone_back", 90, 0.95f, 1.4f),
            ("gust_ring", 130, 0, 2.5f)];
        foreach (var (sprite, width, x, y) in spirits)
        {
            var spirit = Effects.Look(sprite, width).At(x, y);
            // The spirits wobble by 12 to either side and come back upright. They stay opaque
            // until 0.49 s, since shrinking already takes them away.
            quarrel.With(spirit, motion => motion
                .Scale(spirit, (0, 0.1f), (0.08f, 1.1f), (lasts - 0.06f, 1), (lasts, 0.1f))
                .Turn(spirit, (0, 0), (0.1f, 12), (0.18f, -12), (0.26f, 12), (0.34f, -12), (0.42f, 12), (lasts, 0))
                .Fade(spirit.Get<Picture>()!, (0, 1), (lasts - 0.01f, 1), (lasts, 0)), lasts);
        }
        return quarrel.Make().Dyed();
    }

    /// <summary>The spell's colour changes with her costume.</summary>
    static SceneObject Dyed(this SceneObject spell) =>
        spell.With(new SpellLook { plain = Assets.Get<Atlas>("Effects/spells")!, god = Assets.Get<Atlas>("Effects/spells/skin_god")! });
}
