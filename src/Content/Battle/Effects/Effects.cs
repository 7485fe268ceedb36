/*
 * Builds short battle effects as small trees of scene objects. Look finds a sprite in the effect
 * sheets and wraps it in an object; Flash scales and fades that object and has it destroyed when
 * its time is up. The slashes, landings and gathering lights are Flash with other numbers. Stun
 * and Spark carry a motion but no timer, so whoever shows them must also take them away.
 */
using System.Collections.Immutable;

namespace Content;

/// <summary>Short flashes that come and go by themselves.</summary>
static class Effects
{
    static readonly ImmutableArray<string> Sheets =
        ["hits", "ground", "glows", "fire", "storm", "missiles", "curses", "tells", "loot", "traps", "bosses", "guns", "wind", "rings",
            "spells", "road"];

    [Template("Effect/SlashDown")]
    static SceneObject SlashDown() => Arc("slash");

    [Template("Effect/SlashUp")]
    static SceneObject SlashUp() => FromBelow(SlashDown());

    [Template("Effect/SlashGreat")]
    static SceneObject SlashGreat() => GreatArc("slash");

    [Template("Effect/SlashDownStorm")]
    static SceneObject SlashDownStorm() => Arc("storm_slash");

    [Template("Effect/SlashUpStorm")]
    static SceneObject SlashUpStorm() => FromBelow(SlashDownStorm());

    [Template("Effect/SlashGreatStorm")]
    static SceneObject SlashGreatStorm() => GreatArc("storm_slash");

    public static SceneObject Arc(string sprite) => Flash(sprite, 330, 0.2f, 0.75f, 1.12f);

    static SceneObject GreatArc(string sprite) => Flash(sprite, 410, 0.26f, 0.7f, 1.15f);

    /// <summary>
    /// Mirrors the first child top to bottom in the very object it is given, and returns that same
    /// object. Pass a freshly built arc with at least one child, as SlashUp does; a shared one
    /// would be flipped for its other users too.
    /// </summary>
    public static SceneObject FromBelow(SceneObject arc)
    {
        arc.Children[0].Scale = new(1, -1, 1);
        return arc;
    }

    [Template("Effect/Landing")]
    static SceneObject Landing() => Flash("landing", 190, 0.34f, 0.5f, 1.25f);

    [Template("Effect/Slam")]
    static SceneObject Slam() => Flash("landing", 230, 0.36f, 0.5f, 1.25f);

    [Template("Effect/Dust")]
    static SceneObject Dust() => Flash("dust", 80, 0.36f, 0.5f, 1.3f);

    /// <summary>Stars around the head of a dazed fighter.</summary>
    [Template("Effect/Stun")]
    static SceneObject Stun()
    {
        var stars = new SceneObject[3];
        for (var i = 0; i < stars.Length; i++) stars[i] = Kit.Image("star_full", 34).At(35 * (i - 1) / 100f, i == 1 ? 0.12f : 0);
        var motion = new MotionState("Round", 0.8f, loop: true);
        // The keys of each star come 0.1 s after those of the star before it, so they bob in turn.
        // The last key falls at 0.7 s, still inside the loop of 0.8 s.
        for (var i = 0; i < stars.Length; i++)
            motion.Move(stars[i], (0, 0, 0), (0.2f + i * 0.1f, 0.05f, 0.1f), (0.5f + i * 0.1f, -0.05f, -0.04f));
        return new SceneObject("Stun", stars) { DrawLayer = DrawLayer.Front }.With(new Motion(motion) { Begin = "Round" });
    }

    /// <summary>A light for a hero who has reached a new level.</summary>
    [Template("Effect/LevelUp")]
    static SceneObject LevelUp() => new Burst("LevelUp")
        .Add("level_up", 360, lasts: 1, from: 0.4f, to: 1.1f, order: -1)
        .Sparks(26, 0xffd95e, high: 900, spread: 25)
        .Make().With(new Speaker { Clip = Assets.Get<Sound>("Sounds/Battle/Hero/LevelUp"), AutoPlay = true });

    /// <summary>The spark of a hit.</summary>
    public static SceneObject Spark(out Motion motion, float width = 170)
    {
        var look = Look("hit", width);
        motion = new Motion(new MotionState("Hurt", 0.18f)
            .Scale(look, (0, 0.4f), (0.05f, 1.1f), (0.18f, 0.85f))
            .Fade(look.Get<Picture>()!, (0, 1), (0.09f, 1), (0.18f, 0)));
        // Starts switched off, and its motion names no clip to begin with: the caller keeps
        // `motion` to play "Hurt" when a hit lands.
        return new SceneObject("Spark", look) { On = false }.With(motion);
    }

    /// <summary>A light that gathers on a weapon before a great blow.</summary>
    [Template("Effect/Gather")]
    static SceneObject Gather() => Flash("sparks", 210, 0.3f, 1.5f, 0.3f);

    [Template("Effect/GatherStorm")]
    static SceneObject GatherStorm() => Flash("shock", 190, 0.3f, 1.5f, 0.3f);

    /// <summary>A drawing that changes its size quickly, and fades.</summary>
    static SceneObject Flash(string sprite, float width, float seconds, float from, float to)
    {
        var look = Look(sprite, width);
        // Full size comes at 40% of the time, and only then does the fade start: Arc, with 0.2 s,
        // grows from 0.75 to 1 in 0.08 s, then swells to 1.12 while it vanishes.
        var full = seconds * 0.4f;
        return new SceneObject(sprite, look).With(
            new Motion(new MotionState("Show", seconds)
                .Scale(look, (0, from), (full, 1), (seconds, to))
                .Fade(look.Get<Picture>()!, (0, 1), (full, 1), (seconds, 0))) { Begin = "Show" },
            new DestroyObjectInTime { time = seconds });
    }

    /// <summary>A drawing from the sheets of effects, with the pivot that it was drawn with.</summary>
    public static SceneObject Look(string sprite, float width)
    {
        // The sheets are asked in their order and only up to the first match, so an earlier sheet
        // wins. A sprite that is in none of them makes First throw.
        var drawn = Sheets.Select(sheet => Assets.Get<Atlas>("Effects/" + sheet)!.Find(sprite)).First(found => found != null)!;
        // The height keeps the sprite's proportions: 100 by 50 at width 190 becomes 95 high. The
        // pivot is a fraction of the size with y turned over, so an origin y of 10 in 50 gives
        // 0.8.
        return new SceneObject("Look").With(new Picture
        {
            Atlas = drawn.Atlas, Sprite = sprite, Width = width, Height = width * drawn.Size.Y / drawn.Size.X, Order = 1,
            Pivot = new(drawn.Origin.X / drawn.Size.X, 1 - drawn.Origin.Y / drawn.Size.Y),
        });
    }
}
