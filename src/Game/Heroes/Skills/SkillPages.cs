namespace Game;

/// <summary>The hero's skills, a page for each. Only the plain menu has it.</summary>
public sealed class SkillPages : BaseTabContent
{
    public ControlUIPage pages = null!;
    public List<SkillInfo> skills = [];

    /// <summary>One of them can be raised.</summary>
    public override bool IsNotification => Dots.Reasons[TypeWindowInMainMenu.Skill].Any(static isOn => isOn());

    public override void Init() => Refresh();

    public override void Refresh()
    {
        foreach (var skill in skills) skill.Reload();
    }

    protected override void OnShown() => pages.OpenLast();
}

/// <summary>What there is to say about a skill. Only the plain menu has it.</summary>
public sealed class SkillInfo : Component
{
    public ItemSkillCharacter icon = null!;
    public Label nameSkill = null!, txtDes = null!;

    public void Reload()
    {
        icon.Init(Hub.selectedHeroId);
        (nameSkill.Text, txtDes.Text) = (icon.skill?.Name ?? "", icon.Description);
    }
}
