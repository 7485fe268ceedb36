/*
 * Builds the battle's row of buttons: attack, jump and dash from the lower left corner, the skills
 * up to the lower right one. Panel makes each through Slot, which adds the key's cap and hands
 * back a ButtonCoolDown. The dash, the skills and the whole list then go into one
 * InputGameController, which the caller receives and which also sits on the panel.
 */
namespace Content;

/// The buttons at the foot of the battle's screen, each with the key that does the same.
static class BattleControls
{
    const float Size = 92, Step = 104, Edge = 58;
    static readonly Colour Night = Colour.Of(0x0a1130, 0.78f);

    public static SceneObject Panel(out InputGameController controls)
    {
        var skills = new ButtonCoolDown[InputGameController.MAX_SKILL];
        List<SceneObject> buttons =
        [
            Slot(out _, InputHandler.AttackActionName, "attack", "J").AtScreen(0, 0, Edge, Edge),
            Slot(out _, InputHandler.JumpActionName, "jump", "Space").AtScreen(0, 0, Edge + Step, Edge),
            Slot(out var dash, InputHandler.DashActionName, "dash", "K").AtScreen(0, 0, Edge + 2 * Step, Edge),
        ];
        // The row ends at the right edge: the last skill lies at -58, the one before it at -162.
        for (var i = 0; i < skills.Length; i++)
            buttons.Add(Slot(out skills[i], $"Skill{i + 1}", "", (i + 1).ToString()).AtScreen(1, 0, (i - skills.Length + 1) * Step - Edge, Edge));
        controls = new() { btnDash = dash, btnSkill = skills, buttonControl = buttons };
        return new SceneObject("Controls", [.. buttons]).With(controls);
    }

    static SceneObject Slot(out ButtonCoolDown coolDown, string control, string icon, string key)
    {
        var picture = Kit.Image(out var look, icon, Size * 0.7f, Size * 0.7f);
        var shade = new SceneObject("CoolDown") { On = false }
            .With(new Picture { Image = Image.White, Width = Size - 10, Height = Size - 10, Colour = Night, Way = FillWay.CounterClockwise });
        var left = Kit.Text(out var time, "", TextStyle.Clock with { Edge = 3 });
        left.On = false;
        var button = Kit.Tappable(out _, Kit.Sheet("slot_back", Size, Size, Kit.Image("slot_frame", Size), picture, shade, left)).With(new ControlButton { control = control });
        var locked = Kit.Sheet("slot_empty", Size, Size, Kit.Image("lock", 36));
        locked.On = false;
        coolDown = new() { button = button, lockImage = locked, icon = look, fill = shade.Get<Picture>()!, time = time };
        return new SceneObject(control, button, locked, Cap(key)).With(coolDown);
    }

    /// The key's cap, on the upper left corner.
    static SceneObject Cap(string key)
    {
        var text = Kit.Text(out var name, "", TextStyle.Count);
        name.Text = key;
        // The text has to be set before it is measured. The cap's left edge stays at -52 for any
        // width, 6 outside the slot, so a long name such as "Space" grows to the right.
        var width = Math.Max(26, Kit.SizeOf(text).X + 16);
        return Kit.Sheet("plate", width, 26, text).At(width / 2 - Size / 2 - 6, Size / 2 - 4);
    }
}
