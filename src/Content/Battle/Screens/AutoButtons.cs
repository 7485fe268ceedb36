using static Content.Kit;

namespace Content;

/// <summary>The switches for what the hero and the game do by themselves. They glow while they are on.</summary>
static class AutoButtons
{
    const float Size = 54, WordWidth = 116, ShortWidth = 84;
    public const float TrayHeight = 170;

    /// <summary>The strip of switches, with the time that is left for automatic play.</summary>
    public static SceneObject Strip(ControlUIModeBase screen)
    {
        var time = Sheet("plate", 96, 34, Text(out screen.timeAutoRemaining, "", TextStyle.Caption.Sized(17), width: 84, height: 24));
        // In the trick rounds the board with what the wheels have given may be behind it: there is no room for words.
        var isNamed = screen is not ControlUITrickMode;
        var strip = Beside(Near, Build(out screen.autoIcons, isNamed ? ShortWidth + 2 - Size : Near), time);
        if (isNamed)
        {
            Title(screen.autoIcons, 17);
            Name(screen.autoIcons, ShortWidth, 17);
        }
        strip.Get<Widget>()!.Pivot = new(0, 0.5f);
        time.On = false;
        return strip;
    }

    /// <summary>One switch for modes where the hero does everything by himself, or nothing.</summary>
    public static SceneObject Single(ControlUIModeBase screen)
    {
        var auto = screen.autoIcons = new();
        var strip = Beside(Near, Switch(out auto.btnAutoAttack, out auto.effectAutoAttack, "attack", auto.OnClickAutoPVP)).With(auto);
        Title(auto, -Size - 15);
        strip.Get<Widget>()!.Pivot = new(0, 0.5f);
        return strip;
    }

    /// <summary>Says what they are. It comes and goes with the first.</summary>
    static void Title(ControlUIAuto auto, float above) =>
        auto.btnAutoAttack!.Add(Text("auto_mode_enable_short", TextStyle.Caption.Sized(18), Left, 240, 24).At(-Size / 2, Size / 2 + above));

    /// <summary>The switches for the pause.</summary>
    public static SceneObject Tray(out ControlUIAuto auto)
    {
        var switches = Build(out auto, WordWidth + Near - Size);
        Name(auto, WordWidth, 18);
        auto.tray = Sheet("panel", 520, TrayHeight,
            Text("auto_mode_enable_short", TextStyle.Heading, width: 480, height: 30).At(0, 48),
            switches.At(0, 2));
        auto.tray.On = false;
        return auto.tray;
    }

    static void Name(ControlUIAuto auto, float width, float size)
    {
        Below(auto.btnAutoAttack!, "keys_attack");
        Below(auto.btnAutoSkill!, "keys_skills");
        Below(auto.btnAutoNextMap!, "auto_next_map");
        Below(auto.btnAutoRepeat!, "auto_repeat");

        void Below(SceneObject button, string key)
        {
            var word = Text(out var label, key, TextStyle.Caption.Sized(size), width: width, height: 42);
            label.Align = new(Middle, 1);
            button.Add(word.At(0, -Size / 2 - 28));
        }
    }

    static SceneObject Build(out ControlUIAuto auto, float gap = Near)
    {
        auto = new();
        return Beside(gap,
            Switch(out auto.btnAutoAttack, out auto.effectAutoAttack, "attack", auto.OnClickAutoAttack),
            Switch(out auto.btnAutoSkill, out auto.effectAutoSkill, "skills", auto.OnClickAutoSkill),
            Switch(out auto.btnAutoNextMap, out auto.effectAutoNextMap, "next_stage", auto.OnClickAutoNextMap),
            Switch(out auto.btnAutoRepeat, out auto.effectAutoRepeat, "repeat", auto.OnClickAutoRepeat)).With(auto);
    }

    static SceneObject Switch(out SceneObject? button, out SceneObject? lit, string icon, Action press)
    {
        lit = Sheet("panel_gold", Size, Size);
        button = Tappable(Sheet("slot_empty", Size, Size, lit, Image(icon, Size * 0.62f)), press).Named(icon);
        button.On = lit.On = false;
        return button;
    }
}
