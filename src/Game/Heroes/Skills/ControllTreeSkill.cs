namespace Game;

/// <summary>The skills of the selected hero, and the ways between them.</summary>
public sealed class ControllTreeSkill : Component
{
    /// <summary>By skill index.</summary>
    public List<NoteUISkill> listSkill = [];

    public readonly Notice<int> onSelectedSkill = new();

    /// <summary>The player knows that ways exclude each other.</summary>
    static bool isNotiFirstBranch => Preferences.Whole(UtilityGame.FirstBranchPoint, UtilityGame.FALSE) == UtilityGame.TRUE;

    protected override void OnCreated()
    {
        foreach (var node in listSkill)
        {
            node.onClickSkill.Add(OnClickSkill);
            node.Skill.updateUI.Add(this, (_, _) => SetInfo());
        }
        foreach (var change in (EventID[])[EventID.LevelUp, EventID.ChangeGold, EventID.ChangeSoul])
            this.When(change, SetInfo);
    }

    public void SetInfo()
    {
        foreach (var node in listSkill) node.SetInfo();
    }

    void OnClickSkill(int skillIndex) => onSelectedSkill.Send(skillIndex);

    public void SelectSkill(int skillIndex)
    {
        foreach (var node in listSkill) node.Select(node.skillIndex == skillIndex);
    }

    /// <summary>Before the first choice between two ways the player is told what it means. A no changes nothing.</summary>
    public void CheckFirstBrandPoint(int skillIndex, Action callback)
    {
        var node = listSkill[skillIndex];
        if (isNotiFirstBranch || !node.isFirstBrandPoint) callback();
        else if (node.Skill.Level.Lv > 0) Accept();
        else PopupManager.Instance.OpenNotification(
            string.Join('\n', [UtilityGame.NotificationChooseSkillBranch, .. listSkill.Where(static way => way.isFirstBrandPoint).Select(WhereItLeads)]), Accept);

        void Accept()
        {
            Preferences.Set(UtilityGame.FirstBranchPoint, UtilityGame.TRUE);
            callback();
        }
    }

    /// <summary>The skills to cast that are on this way alone.</summary>
    string WhereItLeads(NoteUISkill way)
    {
        var others = listSkill.Where(other => other.isFirstBrandPoint && other != way).SelectMany(other => From(other.skillIndex));
        var casts = From(way.skillIndex).Except(others).Order().Select(index => listSkill[index].Skill.SkillBase).OfType<SkillActive>();
        return $"[FFD95E]{way.Skill.SkillBase?.Name}:[-] {string.Join(", ", casts.Select(static skill => skill.Name))}";
    }

    /// <summary>Itself, and all that comes after it.</summary>
    IEnumerable<int> From(int index) =>
        listSkill[index].Skill.Data.connectSkillIndex.SelectMany(From).Prepend(index);
}
