namespace Game;

/// <summary>Curses the hero at a mark of its clip: for a while his blows do only a part of their damage.</summary>
public class SkillDragonImprecator : Component
{
    static readonly Vector3 AtBody = new(0, 1, 0);

    public float redureAttack = 0.7f, timeSkill = 2;
    public string e_Attack = "";
    public Figure skeletonAnimation = null!;
    /// <summary>Shows on the hero as long as it lasts.</summary>
    public SceneObject? effect;

    protected override void OnCreated() => skeletonAnimation.Marked.Add(this, HandleEvent);

    void HandleEvent(TrackEntry entry, string mark)
    {
        if (mark == e_Attack) RunSkill();
    }

    public void RunSkill()
    {
        if (ManagerModeBase.Instance?.GetPlayer() is not { isDead: false } hero) return;
        var curse = hero.Get<SkillEnemyRedureAtk>() ?? hero.Object.Add(new SkillEnemyRedureAtk());
        if (effect != null) curse.effect ??= SceneObject.Make(effect, hero.transformPosAnim, copy => copy.Place = AtBody);
        curse.Execute(timeSkill, redureAttack);
    }
}
