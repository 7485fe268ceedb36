/*
 * Builds the level-up popup: a sun with the old medal on the left, the new one on the right and
 * the cheering hero, and with it three stat gains and the reward. BonusLevelUp fills the fields of
 * ControlUIBonusLevelUp through out parameters; the level, stat and reward texts start empty. Gain
 * makes one stat block and hands out a StatPowerUp that holds its two labels.
 */
using static Content.Kit;

namespace Content;

/// <summary>The hero cheers before the sun, between his old level and the new one.</summary>
static class LevelUp
{
    const float Width = 714, Height = 214, Medals = 250;

    [Template("UI/Popup/BonusLevelUp")]
    static SceneObject BonusLevelUp()
    {
        var popup = new ControlUIBonusLevelUp { hero = new() };
        popup.reward = Well(300, 52, Beside(Far,
            Beside(Near, Image("soul", 42), Text(out popup.gem, "", TextStyle.Reward)),
            Beside(Near, Image("stamina", 42), Text(out popup.stamina, "", TextStyle.Reward))));
        var medal = new SceneObject("Medal",
            Image("medal", 176),
            Text(out popup.levelAfter, "", TextStyle.Title.Sized(58), width: 104, height: 70).At(0, 20));
        var sun = Sun(
            Image("medal_old", 112).At(-Medals, -8),
            Text(out popup.levelBefore, "", TextStyle.Clock.In(0xc8d6f5), width: 70, height: 44).At(-Medals, -8),
            medal.At(Medals, -20),
            PrizeSuns.Cheering(popup.hero));
        // The sun slides into place by 0.3 seconds. The medal stays at scale 0 until 0.4, then
        // overshoots to 1.2 at 0.6, dips to 0.94 and settles at 1, so the two movements do not
        // overlap.
        var rise = new MotionState("Rise", 0.8f)
            .Move(sun, (0, 0, SunRibbon - SunAt), (0.3f, 0, 0))
            .Scale(medal, (0, 0), (0.4f, 0), (0.6f, 1.2f), (0.7f, 0.94f), (0.8f, 1));
        sun.With(new Motion(rise) { Begin = "Rise" });
        return SunFeast(popup, sun, Ribbon("level_up", 400), Width, Height,
            BigButton("ok", "", popup.CloseWithButton, width: 256, height: 78),
            Gain(out popup.atk, "sword", "attack").At(-226, 22),
            Gain(out popup.def, "shield", "defence").At(0, 22),
            Gain(out popup.hp, "health", "health").At(226, 22),
            popup.reward.At(0, -64),
            Cross(popup, Width, Height));
    }

    /// <summary>A value as it was and as it is, and below it what it is.</summary>
    public static SceneObject Gain(out StatPowerUp stat, string icon, string key)
    {
        const float width = 216;
        stat = new();
        var values = Beside(Near,
            Image(icon, 42),
            Text(out stat.before, "", TextStyle.Number.In(0xa9c4f5)),
            Image("arrow", 24),
            Text(out stat.after, "", TextStyle.Gain.Sized(30)));
        // The line is held to 216 because the popup sets the gains 226 apart, which leaves 10
        // between them.
        values.Get<Line>()!.Most = width;
        return new("Gain",
            values,
            Text(key, TextStyle.Small, width: width, height: 24).At(0, -32));
    }
}
