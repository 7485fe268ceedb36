/*
 * Fills the panel with the texts, prices and buttons of one chosen skill. A click comes in through
 * the tree's onSelectedSkill and a move by keys or pad through OnFrameLate; both end in Choose,
 * which also plays the skill. Opening the panel and Refresh go straight to SetInfoSelectedSkill,
 * so they redraw without playing anything. All of them share selectedSkillIndex, through which
 * Selected finds the skill.
 */
using static Game.UtilityGame;

namespace Game;

/// <summary>The skill tree: what each skill does, what its next level changes, and what that costs.</summary>
public sealed partial class ControlUISKillUpPlayer : AnimatorPanel
{
    const string CorlorGreen = "[45FF6DFF]", CorlorRed = "[FF3131FF]", Warning = "[FFA25E]";

    public ControllTreeSkill controlTreeSkill = null!;
    public Focus focus = null!;

    /// <summary>Of the chosen skill. The last one says why it can't be raised.</summary>
    public Label txtNameSkill = null!, txtDesSkill = null!, txtLevelSkill = null!, txtNextLevelSkill = null!;
    public Price txtGoldBuySkill = null!, txtGemBuySkill = null!;
    public Button btnGoldButton = null!, btnGemButton = null!, btnResetButton = null!;
    public Picture imgIconSelect = null!;
    public ProgressNode slUpdateSkills = null!;

    /// <summary>Plays a chosen skill.</summary>
    public SkillShow show = null!;

    public int selectedSkillIndex;

    SkillPlayer Selected => MainMenuController.Instance.ListSkillPlayer[selectedSkillIndex];

    protected override void OnCreated()
    {
        controlTreeSkill.onSelectedSkill.Add(Choose);
        // Listens to each skill, not just the chosen one, since raising a parent can open the
        // skill on show. The index and level sent are dropped, because Refresh redraws whatever is
        // selected.
        foreach (var skill in MainMenuController.Instance.ListSkillPlayer) skill.updateUI.Add(this, (_, _) => Refresh());
        this.When(EventID.LevelUp, Refresh);
    }

    protected override void OnOpen()
    {
        controlTreeSkill.SetInfo();
        SetInfoSelectedSkill(0);
        Focus.GoTo(controlTreeSkill.listSkill[0].btnSkill);
        GoOn();
    }

    /// <summary>Keys that come to a skill choose it; the mouse doesn't.</summary>
    protected override void OnFrameLate(float dt)
    {
        if (!IsOpened || Controls.Device is not (Device.Keys or Device.Pad)) return;
        // This is asked each frame, so the comparison keeps a focus resting on one node from
        // starting the show again and again.
        if (focus.Target?.Get<NoteUISkill>() is { } node && node.skillIndex != selectedSkillIndex) Choose(node.skillIndex);
    }

    void Choose(int skillIndex)
    {
        SetInfoSelectedSkill(skillIndex);
        show.Play(MainMenuController.Instance.MyController?.skeletonAnimation, Selected.SkillBase as SkillActive);
    }

    void Refresh()
    {
        if (IsOpened) SetInfoSelectedSkill(selectedSkillIndex);
    }

    public void SetInfoSelectedSkill(int skillIndex)
    {
        // Must be set before Selected is read, or the previous skill would be shown.
        selectedSkillIndex = skillIndex;
        var (skill, level) = (Selected, Selected.Level.Lv);
        imgIconSelect.Sprite = skill.SkillBase?.SpriteName ?? "";
        txtNameSkill.Text = skill.SkillBase?.Name ?? "";
        txtDesSkill.Text = SkillGrowth.Text(skill) + (skill.IsChoice ? $"\n{Warning}{NotificationChooseSkillBranch}" : "");
        txtLevelSkill.Text = (level > 0 ? CorlorGreen : CorlorRed) + NumberText.LevelOf(level, MAX_SKILL_LEVEL);
        txtNextLevelSkill.Text = Obstacle(skill);
        slUpdateSkills.SetProgress(level);
        var canGrow = level < MAX_SKILL_LEVEL;
        // A learned skill counts as active whatever the hero's level, so each button asks for the
        // level as well. At the highest level both prices go in as 0, which makes Show hide both
        // buttons.
        var canRaise = canGrow && skill.CheckIsActive();
        Show(txtGoldBuySkill, btnGoldButton, TypeResourcesValue.Gold, canGrow ? skill.GoldUpgrade : 0, canRaise && skill.CheckLevelUpdateByGold());
        Show(txtGemBuySkill, btnGemButton, TypeResourcesValue.Soul, canGrow ? skill.SoulUpgrade : 0, canRaise && skill.CheckLevelUpdateBySoul());
        btnResetButton.Object.On = btnResetButton.On = skill.CanReset;
        controlTreeSkill.SelectSkill(skillIndex);
    }

    static void Show(Price text, Button button, TypeResourcesValue currency, int price, bool allowed)
    {
        text.Show(currency, price);
        button.Object.On = price > 0;
        button.On = allowed;
    }

    /// <summary>
    /// The first reason that holds wins. If the next step needs hero level 12 and the hero is at
    /// 10, the text names 12, even when no parent is learned yet.
    /// </summary>
    static string Obstacle(SkillPlayer skill)
    {
        if (skill.Level.Lv >= MAX_SKILL_LEVEL) return Localize.Text("string_max_level");
        // No level opens what lies on the other path.
        if (skill.IsPassedBy) return Localize.Text("skill_other_way");
        if (skill.GetDataSkillCurrentLevel() is { } row && !skill.CheckLevelUpdateByGold())
            return Localize.Text("string_need_level_to_upgrade", row.nextlv);
        return skill.CheckIsActive() ? "" : Localize.Text("skill_later");
    }
}
