/*
 * Matches the battle's buttons to the input device and hands them skills and cooldowns. OnFrame
 * compares the device with byTouch, the state last shown, and ShowFor swaps the two sets of
 * objects only on a change. Skills and cooldowns arrive through the public methods.
 */
namespace Game;

/// <summary>The on-screen controls of a battle.</summary>
public class InputGameController : Component
{
    public const int MAX_SKILL = 4;

    public ButtonCoolDown btnDash = null!;
    public ButtonCoolDown[] btnSkill = [];

    /// <summary>All that can be hidden in battles that fight themselves.</summary>
    public List<SceneObject> buttonControl = [];
    /// <summary>Shown to players who touch the screen, and to those who don't.</summary>
    public List<SceneObject> touchOnly = [], keysOnly = [];

    bool byTouch;

    /// <summary>
    /// byTouch starts out false too, so OnFrame alone would not hide touchOnly before the first
    /// touch.
    /// </summary>
    protected override void OnCreated() => ShowFor(touch: false);

    protected override void OnFrame(float dt)
    {
        if (Controls.ByTouch != byTouch) ShowFor(!byTouch);
    }

    void ShowFor(bool touch)
    {
        byTouch = touch;
        foreach (var control in touchOnly) control.On = touch;
        foreach (var control in keysOnly) control.On = !touch;
    }

    public void LoadSkills()
    {
        // After DisableAllControlButton a later load changes nothing.
        if (!On) return;
        btnDash.InitButton(false);
        var skills = ManagerModeBase.Instance.GetPlayer()?.skillController;
        for (var i = 0; i < btnSkill.Length; i++)
        {
            var skill = skills?.GetSkill(i);
            // An empty slot, or a missing player, gives true and an empty sprite name.
            btnSkill[i].InitButton(skill == null, skill?.SkillBase?.SpriteName ?? "");
        }
    }

    public void SetCoolDownDash(float seconds) => btnDash.StartCoolDown(seconds);

    public void SetCoolDownSkill(int index, float seconds) => btnSkill[index].StartCoolDown(seconds);

    public void DisableAllControlButton()
    {
        On = false;
        foreach (var control in buttonControl) control.On = false;
    }
}
