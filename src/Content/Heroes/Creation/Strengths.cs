/*
 * Makes the five strength bars used by the create card, the costume preview and the unlock offer,
 * and hands out a StatsCreateCharacter holding the fills and their width limits.
 */
using static Content.Kit;

namespace Content;

/// <summary>How strong a kind of hero is, in bars.</summary>
static class Strengths
{
    const float BarWidth = 160, BarHeight = 18;

    public static SceneObject Build(out StatsCreateCharacter stats)
    {
        stats = new StatsCreateCharacter { minWidth = BarHeight, maxWidth = BarWidth };
        return Column(2, Strength("damage", out stats.damage), Strength("defence", out stats.defense), Strength("health", out stats.hp),
            Strength("attack_speed", out stats.attackSpeed), Strength("move_speed", out stats.moveSpeed));
    }

    static SceneObject Strength(string key, out Widget fill)
    {
        var inside = Sheet("fill_gold", BarWidth, BarHeight).At(-BarWidth / 2, 0);
        fill = inside.Get<Widget>()!;
        // The fill hangs by its left edge at -80, so a change of width moves only its right end.
        fill.Pivot = new(0, 0.5f);
        return new SceneObject(key,
            Text(key, TextStyle.Body.Sized(19), Left, 160, 26).At(-165, 0),
            Sheet("bar", BarWidth + 8, BarHeight + 8, inside).At(165 - BarWidth / 2 - 4, 0)).With(new Widget { Width = 330, Height = 28 });
    }
}
