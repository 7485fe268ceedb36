using static Content.Kit;

namespace Content;

/// <summary>The icons of all that can help a hero in a battle.</summary>
static class BonusIcons
{
    const float Size = 44;

    [Template("Prefabs/UIBonusIcon")]
    static SceneObject Strip()
    {
        var strip = Beside(4,
            Multiplied("XpIcon", "bonusexp"), Multiplied("GoldIcon", "gold"),
            Icon("Power1Icon", "magic_damage", "purple"), Icon("Power2Icon", "defence", "purple"),
            Icon("Power3Icon", "health", "purple"), Icon("Power4Icon", "attack_speed", "purple"),
            Icon("DefIcon", "defence", "green"), Icon("AttackIcon", "magic_damage", "green"), Icon("SpeedIcon", "move_speed", "green"),
            Accessory("Accessory1"), Accessory("Accessory2"), Accessory("Accessory3"));
        strip.Get<Widget>()!.Pivot = new(0, 0.5f);
        return strip.Named("Bonus icons").With(new ControlUIBonusIcon());
    }

    static SceneObject Icon(string name, string sprite, string colour)
    {
        var icon = Sheet("slot_" + colour, Size, Size, Image(sprite, Size * 0.74f, Size * 0.74f)).Named(name);
        icon.On = false;
        return icon;
    }

    static SceneObject Accessory(string name)
    {
        var icon = Image("", Size, Size).Named(name);
        icon.On = false;
        return icon;
    }

    static SceneObject Multiplied(string name, string sprite)
    {
        var icon = Icon(name, sprite, "orange");
        icon.Children[0].Named(name).Add(Image("x2", 32).Named("multi").At(8, -12));
        return icon;
    }
}
