namespace Game;

/// <summary>
/// A wheel of a hero's skills around his plain attack. It turns until the chosen one is at its foot, and then tells about it.
/// </summary>
public sealed class ControlUISkillCharacter : Component
{
    const float Foot = -90, Near = 2;

    /// <summary>What turns: the skills, the plain attack first.</summary>
    public SceneObject content = null!;
    public Label nameSkill = null!, descriptionSkill = null!;

    /// <summary>The share of the remaining way that it turns in each frame.</summary>
    public float timeRotate = 1;

    /// <summary>The chosen place on the wheel.</summary>
    public DataIndex skillDataIndex = null!;

    /// <summary>Plays the chosen skill.</summary>
    public Figure? figure;
    public SkillShow show = null!;

    int heroId;
    Routine? turning;

    public List<ItemSkillCharacter> ItemSkill => field ??= content.AllBelow<ItemSkillCharacter>(hidden: true);

    ItemSkillCharacter Chosen => ItemSkill[skillDataIndex.Index];

    protected override void OnCreated()
    {
        for (var i = 0; i < ItemSkill.Count; i++) ItemSkill[i].InitEquip(skillDataIndex, i);
        skillDataIndex.changeIndex.Add(ChangeSkill);
    }

    /// <summary>Hiding the wheel breaks off its turn: the rest is made up here.</summary>
    protected override void OnShown()
    {
        if (skillDataIndex.Index > 0) Settle();
    }

    public void Init(int heroId)
    {
        this.heroId = heroId;
        foreach (var item in ItemSkill) item.Init(heroId);
        skillDataIndex.Index = 0;
        ResetSkillTree();
        UpdateInfo();
    }

    void ResetSkillTree()
    {
        turning?.Stop();
        Turn(-content.Turn.Z);
    }

    void ChangeSkill()
    {
        if (skillDataIndex.Index == 0) UpdateInfo();
        else Restart(ref turning, Rotate());
        show.Play(figure, Chosen.skill as SkillActive);
    }

    IEnumerator<Wait> Rotate()
    {
        while (Math.Abs(Left()) > Near)
        {
            Turn(Left() * timeRotate);
            yield return Wait.Frame;
        }
        Settle();
    }

    void Settle()
    {
        Turn(Left());
        UpdateInfo();
    }

    /// <summary>Degrees between the chosen one and the foot, the short way round.</summary>
    float Left()
    {
        var place = Chosen.Object.Place;
        return MathF.IEEERemainder(Foot - MathF.Atan2(place.Y, place.X) * 180 / MathF.PI - content.Turn.Z, 360);
    }

    /// <summary>The pictures stay upright.</summary>
    void Turn(float angle)
    {
        content.Turn += new Vector3(0, 0, angle);
        foreach (var item in ItemSkill) item.Object.Turn = -content.Turn;
    }

    void UpdateInfo()
    {
        if (Chosen.skill is not { } skill)
        {
            Log.Error($"Skill null man: {heroId} {skillDataIndex.Index}");
            return;
        }
        nameSkill.Text = skill.Name;
        descriptionSkill.Text = Chosen.Description;
    }
}
