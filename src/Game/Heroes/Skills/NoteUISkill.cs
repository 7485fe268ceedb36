namespace Game;

/// <summary>One skill in the tree.</summary>
public sealed class NoteUISkill : Component
{
    public int skillIndex;

    public Button btnSkill = null!;
    public Picture iconSprite = null!;

    /// <summary>What can't be learned yet looks like this.</summary>
    public Colour colorInActive = Colour.White;

    /// <summary>The golden frame of what is learned, the light behind the chosen one, and the sign that it can be raised now.</summary>
    public SceneObject learned = null!, activeNote = null!, plus = null!;
    public SceneObject badge = null!;
    public Label txtLevel = null!;

    /// <summary>The lit ways to the skills that this one opens, in their order.</summary>
    public List<SceneObject> listNoteConnect = [];

    /// <summary>The player has pressed it.</summary>
    public readonly Notice<int> onClickSkill = new();

    public SkillPlayer Skill => MainMenuController.Instance.ListSkillPlayer[skillIndex];

    public void ClickSelect() => onClickSkill.Send(skillIndex);

    public void SetInfo()
    {
        var (skill, isActive) = (Skill, Skill.CheckIsActive());
        iconSprite.Sprite = skill.SkillBase?.SpriteName ?? "";
        iconSprite.Colour = isActive ? Colour.White : colorInActive;
        learned.On = skill.IsEquip;
        badge.On = skill.Level.Lv > 0;
        txtLevel.Text = $"{skill.Level.Lv}";
        plus.On = isActive && skill.CanUpdate();
        var way = skill is { IsEquip: true, IsSelectIndex: true } ? skill.GetIndexSelectLineSkill() : -1;
        for (var i = 0; i < listNoteConnect.Count; i++) listNoteConnect[i].On = i == way;
    }

    public void Select(bool isSelect)
    {
        activeNote.On = isSelect;
        Get<TapArea>()!.Chosen = isSelect;
    }
}
