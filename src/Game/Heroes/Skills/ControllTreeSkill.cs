namespace Game;

/// <summary>The skills of the selected hero, and the ways between them.</summary>
public sealed class ControllTreeSkill : Component
{
    /// <summary>By skill index.</summary>
    public List<NoteUISkill> listSkill = [];

    public readonly Notice<int> onSelectedSkill = new();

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

    /// <summary>Before each choice between two ways the player is told what it means, first of the one that he takes. A no changes nothing.</summary>
    public void AskAtFork(int skillIndex, Action callback)
    {
        if (listSkill[skillIndex].Skill.Ways is { Length: > 0 } ways)
        {
            var others = ways.Where(way => way != skillIndex).Select(way => XMathf.ToLabelColorFormat(WhereItLeads(way, ways), Tints.NotForYou));
            PopupManager.Instance.OpenNotification(
                string.Join('\n', [UtilityGame.NotificationChooseSkillBranch, $"[FFD95E]{WhereItLeads(skillIndex, ways)}[-]", .. others]), callback);
        }
        else callback();
    }

    /// <summary>The skills to cast that are on this way alone. Without any, what it begins with.</summary>
    string WhereItLeads(int way, int[] ways)
    {
        var skill = listSkill[way].Skill;
        var casts = From(way).Except(ways.Where(other => other != way).SelectMany(From)).Order().Select(index => listSkill[index].Skill.SkillBase).OfType<SkillActive>();
        return $"{skill.SkillBase?.Name}: {(casts.Any() ? string.Join(", ", casts.Select(static cast => cast.Name)) : SkillGrowth.WhatItDoes(skill))}";
    }

    /// <summary>Itself, and all that comes after it.</summary>
    IEnumerable<int> From(int index) =>
        listSkill[index].Skill.Data.connectSkillIndex.SelectMany(From).Prepend(index);
}
