/*
 * Builds the row of doors in the menu and keeps their light in step with the open window. Build
 * calls Add for each door, and Add gives it a DoorLight, which from then on compares windows every
 * frame.
 */
using static Content.Kit;
using static Game.TypeWindowInMainMenu;

namespace Content;

/// <summary>The doors to gear, skills and shop. They stay visible while one of these is open.</summary>
static class Doors
{
    const float Gap = 10, Edge = 20;

    public static SceneObject Build(ControlUIPanelBottom ways)
    {
        var doors = new List<SceneObject>();
        ways.notiUpdate = Add(doors, Update, "armour", "gear", ways.UpgradeOnclick);
        ways.notiSkill = Add(doors, TypeWindowInMainMenu.Skill, "fire_slash", "skills", ways.SkillOnClick);
        Add(doors, Shop, "stall", "shop", ways.ShopOnClick);
        var row = Row(Gap, [.. doors]);
        // Half the row's width is added because the row is placed by its middle: one 398 wide goes
        // to 219, so its left end is at 20.
        return row.With(new TabRow()).AtScreen(0, 0, Edge + row.Get<Widget>()!.Width / 2, 62);
    }

    /// <summary>
    /// Returns the door's dot, which Build stores for the notices. It is null, and no door is
    /// added, if the window isn't built yet.
    /// </summary>
    static SceneObject? Add(List<SceneObject> doors, TypeWindowInMainMenu window, string icon, string key, Action enter)
    {
        if (!Built.Has(window)) return null;
        doors.Add(Door(out var way, out var open, icon, key, enter).With(new DoorLight { window = window, open = open }));
        return way.Dot;
    }
}

/// <summary>Lights a door while its window is open.</summary>
sealed class DoorLight : Component
{
    public TypeWindowInMainMenu window;
    public Toggle open = null!;

    protected override void OnFrameLate(float dt) => open.Value = Navigator.currentWindow == window;
}
