using static Content.Kit;

namespace Content;

/// <summary>The switches for what the hero and the game do by themselves. They glow while they are on.</summary>
static class AutoButtons
{
    const float Size = 54, WordWidth = 116;
    public const float TrayHeight = 170;

    /// <summary>The strip of switches, with the time that is left for automatic play.</summary>
    public static SceneObject Strip(ControlUIModeBase screen)
    {
        var time = Sheet("plate", 96, 34, Text(out screen.timeAutoRemaining, "", TextStyle.Caption.Sized(17), width: 84, height: 24));
        var strip = Beside(Near, Build(out screen.autoIcons), time);
        // In the trick rounds the board with what the wheels have given may be behind it.
        if (screen is not ControlUITrickMode) Title(screen.autoIcons);
        strip.Get<Widget>()!.Pivot = new(0, 0.5f);
        time.On = false;
        return strip;
    }

    /// <summary>One switch for modes where the hero does everything by himself, or nothing.</summary>
    public static SceneObject Single(ControlUIModeBase screen)
    {
        var auto = screen.autoIcons = new();
        var strip = Beside(Near, Switch(out auto.btnAutoAttack, out auto.effectAutoAttack, "attack", auto.OnClickAutoPVP)).With(auto);
        Title(auto);
        strip.Get<Widget>()!.Pivot = new(0, 0.5f);
        return strip;
    }

    /// <summary>In a fight there is no time for a name below each: one says what they are. It comes and goes with the first.</summary>
    static void Title(ControlUIAuto auto) =>
        auto.btnAutoAttack!.Add(Text("auto_mode_enable_short", TextStyle.Caption.Sized(18), Left, 240, 24).At(-Size / 2, -Size / 2 - 15));

    /// <summary>The switches with their names, for the pause, where there is time to read.</summary>
    public static SceneObject Tray(out ControlUIAuto auto)
    {
        var switches = Build(out auto, WordWidth + Near - Size);
        Name(auto.btnAutoAttack!, "keys_attack");
        Name(auto.btnAutoSkill!, "keys_skills");
        Name(auto.btnAutoNextMap!, "auto_next_map");
        Name(auto.btnAutoRepeat!, "auto_repeat");
        auto.tray = Sheet("panel", 520, TrayHeight,
            Text("auto_mode_enable_short", TextStyle.Heading, width: 480, height: 30).At(0, 48),
            switches.At(0, 2));
        auto.tray.On = false;
        return auto.tray;
    }

    static void Name(SceneObject button, string key)
    {
        var word = Text(out var label, key, TextStyle.Caption.Sized(18), width: WordWidth, height: 42);
        label.Align = new(Middle, 1);
        button.Add(word.At(0, -Size / 2 - 24));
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
