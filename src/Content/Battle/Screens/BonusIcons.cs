/*
 * Builds the row of bonus icons served under the template Prefabs/UIBonusIcon. Strip makes the
 * named icons, leaves each switched off, and puts one ControlUIBonusIcon on the row. That
 * component is handed no references, so the names given here are what tells one icon from another.
 */
using static Content.Kit;

namespace Content;

/// <summary>The icons of all that can help a hero in a battle.</summary>
static class BonusIcons
{
    const float Size = 44;

    /// <summary>Their slots are green.</summary>
    public const string OfPotions = "green";

    [Template("Prefabs/UIBonusIcon")]
    static SceneObject Strip()
    {
        var strip = Beside(4,
            Multiplied("XpIcon", "bonusexp"), Multiplied("GoldIcon", "gold"),
            Icon("Power1Icon", "sword", "purple"), Icon("Power2Icon", "shield", "purple"),
            Icon("Power3Icon", "health", "purple"), Icon("Power4Icon", "attack_speed", "purple"),
            Icon("DefIcon", "shield", OfPotions), Icon("AttackIcon", "sword", OfPotions), Icon("SpeedIcon", "move_speed", OfPotions),
            Accessory("Accessory1"), Accessory("Accessory2"), Accessory("Accessory3"));
        // The pivot on the left edge keeps that end in place, however wide the row is.
        strip.Get<Widget>()!.Pivot = new(0, 0.5f);
        return strip.Named("Bonus icons").With(new ControlUIBonusIcon());
    }

    static SceneObject Icon(string name, string sprite, string colour)
    {
        var icon = Icon(sprite, colour, Size).Named(name);
        icon.On = false;
        return icon;
    }

    /// <summary>
    /// The picture takes 74% of the slot, so a slot of 44 holds one of about 32.6.
    /// </summary>
    public static SceneObject Icon(string sprite, string colour, float size) =>
        Sheet("slot_" + colour, size, size, Image(sprite, size * 0.74f, size * 0.74f));

    static SceneObject Accessory(string name)
    {
        var icon = Image("", Size, Size).Named(name);
        icon.On = false;
        return icon;
    }

    static SceneObject Multiplied(string name, string sprite)
    {
        var icon = Icon(name, sprite, "orange");
        // The first child is the picture in the slot. It gets the slot's own name, so two objects
        // bear that name.
        icon.Children[0].Named(name).Add(Image("x2", 32).Named("multi").At(8, -12));
        return icon;
    }
}
