/*
 * Builds the controls of a fight and gathers them in an InputGameController. Panel places a row of
 * slots along the lower right edge, adds the stick and two thumb buttons for touch, and sorts the
 * parts into lists by the kind of input they are for. Slot and Press tie each button to a named
 * control instead of a callback, so keys and touches meet in the same action.
 */
using System.Collections.Immutable;

namespace Content;

/// <summary>
/// The buttons for skills and dash, each with its key. On touch screens there are a stick and buttons
/// for all else, too.
/// </summary>
static class BattleControls
{
    const float Size = 92, Step = 104, Edge = 60, Apart = 22, Thumb = 128, Finger = 108;
    static readonly Colour Night = Colour.Of(0x0a1130, 0.72f);
    /// <summary>
    /// Indexed by skill, so there must be at least MAX_SKILL colours.
    /// </summary>
    static readonly ImmutableArray<string> SkillColours = ["orange", "blue", "purple", "red"];

    /// <summary>The battle's screen shows the hero's own pictures on them.</summary>
    public static SceneObject Panel(ControlUIModeBase screen, out InputGameController controls)
    {
        List<SceneObject> caps = [];
        var skills = new ButtonCoolDown[InputGameController.MAX_SKILL];
        // Counted from the right edge, so that the last skill ends up at -60 however many there
        // are. With four skills the first is at -372 and the dash, one step and a gap further
        // left, at -498.
        var first = -Edge - (skills.Length - 1) * Step;
        var dash = Slot(out var dashButton, InputHandler.DashActionName, "white", "dash", "K", caps);
        dash.AtScreen(1, 0, first - Step - Apart, Edge);
        List<SceneObject> buttons = [dash];
        for (var i = 0; i < skills.Length; i++)
        {
            // Counting starts at 1 for both the control and the key: index 0 becomes Skill1 on key
            // 1.
            var skill = Slot(out skills[i], $"Skill{i + 1}", SkillColours[i], "", $"{i + 1}", caps);
            buttons.Add(skill.AtScreen(1, 0, first + i * Step, Edge));
        }

        screen.btnIconDash = dashButton.icon;
        SceneObject[] touch =
        [
            Stick().AtScreen(0, 0, 0, 0),
            Press(out screen.btnIconAttack, InputHandler.AttackActionName, "red", "attack", Thumb).AtScreen(1, 0, -Edge - 20, Edge + 134),
            Press(out screen.btnIconJump, InputHandler.JumpActionName, "green", "jump", Finger).AtScreen(1, 0, -Edge - 156, Edge + 124),
        ];
        // The touch parts share one parent in buttonControl but are listed singly in touchOnly.
        // The list of caps is handed over itself, not copied, and BattleScreen adds the pause key
        // to it later.
        controls = new()
        {
            btnDash = dashButton,
            btnSkill = skills,
            buttonControl = [.. buttons, new SceneObject("Touch", touch)],
            touchOnly = [.. touch],
            keysOnly = caps,
        };
        return new SceneObject("Controls", [.. controls.buttonControl]).With(controls);
    }

    static SceneObject Slot(out ButtonCoolDown coolDown, string control, string colour, string icon, string key, List<SceneObject> caps)
    {
        // Skills pass an empty icon here; the picture is handed out as coolDown.icon so that it
        // can be set later.
        var picture = Kit.Image(out var look, icon, Size * 0.74f, Size * 0.74f);
        const float inside = Size - 12;
        // The dark cover is 12 smaller than the slot, which leaves the frame visible, and its fill
        // runs counter-clockwise.
        var night = new Picture { Image = Image.White, Width = inside, Height = inside, Colour = Night, Way = FillWay.CounterClockwise };
        var shade = new SceneObject("CoolDown") { On = false }.With(night);
        var left = Kit.Text(out var time, "", TextStyle.Clock with { Edge = 4 }, width: Size - 10, height: 48);
        left.On = false;
        // Puts the cap near the upper left corner, at (-38, 38) for a slot of 92.
        var cap = KeyCap.Of(control, key).At(8 - Size / 2, Size / 2 - 8);
        caps.Add(cap);
        var face = Kit.Sheet("slot_" + colour, Size, Size, picture, shade, left, cap);
        var button = Kit.Tappable(face, null).With(new ControlButton { control = control });
        // The lock is a sibling of the button, not a child, so either can be shown without the
        // other.
        var locked = Kit.Sheet("slot_empty", Size, Size, Kit.Image("lock", 40));
        locked.On = false;
        coolDown = new() { btnSkill = button, imgLockBtn = locked, icon = look, imgCoolDown = night, txtTimeCoolDown = time };
        return new SceneObject(control, button, locked).With(coolDown);
    }

    /// <summary>A button that lets the fight shine through.</summary>
    static SceneObject Press(out Picture? icon, string control, string colour, string mark, float size)
    {
        var face = Kit.Sheet("slot_" + colour, size, size, Kit.Image(out icon, mark, size * 0.66f));
        var button = Kit.Tappable(face, null).With(new ControlButton { control = control });
        // Fetched from the finished button, so it changes the face and not the icon.
        button.Get<Picture>()!.Alpha = 0.85f;
        return button.Named(control);
    }

    /// <summary>The stick takes touches in the whole corner of the left thumb.</summary>
    static SceneObject Stick()
    {
        // The touch area is 480 by 430, far larger than the ring of 176. The knob is a child of
        // the ring and moves along with it; its reach is 88 - 20 = 68, so its middle stays within
        // the ring.
        const float wide = 480, high = 430, ring = 176, knob = 84;
        var middle = Kit.Image("knob", knob);
        var around = Kit.Image(out var look, "portrait", ring).At(150, 140);
        look.Alpha = 0.75f;
        around.Add(middle);
        return new SceneObject("Stick", around).With(
            new Widget { Width = wide, Height = high, Pivot = default },
            new TapArea(),
            new ControlStick { ring = around, knob = middle, reach = ring / 2 - 20 });
    }
}
