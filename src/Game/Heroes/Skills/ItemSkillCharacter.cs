namespace Game;

/// <summary>A skill on the wheel.</summary>
public sealed class ItemSkillCharacter : ItemEquip
{
    public Picture avata = null!;
    public SceneObject effectSelect = null!;

    /// <summary>Its place in the hero's tree.</summary>
    public int skillIndex;

    public Skill? skill { get; private set; }

    int heroId;

    /// <summary>The plain attack is told in each hero's own words.</summary>
    public string Description => skillIndex == 0 ? Localize.Text($"basic_attack_{heroId}") : skill?.Description ?? "";

    public void Init(int heroId)
    {
        this.heroId = heroId;
        skill = ObjectDataManager.Instance.GetSkill<Skill>(heroId, skillIndex);
        avata.Sprite = skill?.SpriteName ?? "";
    }

    public override void Normal() => UnEquip();
    public override void Equip() => effectSelect.On = true;
    public override void UnEquip() => effectSelect.On = false;
}
