namespace Game;

/// <summary>The hero who pays with his own health.</summary>
public class ZudivodovController : PlayerController
{
    /// <summary>The lunge that leaves images of him behind.</summary>
    const string Lunge = "attack_f";

    /// <summary>The reaches of skills that daze whom they touch.</summary>
    public List<Shape> colliderSkill = [];
    /// <summary>Flames, for as long as the price of his power is paid.</summary>
    public AnimatorEffect effectPower = new();
    /// <summary>His blade on its way out and back, as fast as he strikes. It wears what he wears.</summary>
    public SceneObject effectAttackE = null!;
    /// <summary>The mark at which he lets it go.</summary>
    public string e_AttackE = "";

    readonly List<Subscription> triggerEnterSkill = [];

    public ZudivodovSkillController zudivodovSkills => (ZudivodovSkillController)skillController;

    protected internal override SkillController MakeSkills() => new ZudivodovSkillController();

    protected override void OnStarted()
    {
        base.OnStarted();
        skeletonAnimation!.Began.Add(this, OnStatAnim);
        skeletonAnimation.Ended.Add(this, OnEndAnim);
        skeletonAnimation.Marked.Add(this, HandleEvent);
    }

    protected override void OnShown()
    {
        base.OnShown();
        foreach (var reach in colliderSkill) triggerEnterSkill.Add(reach.Touched.Add(Daze));
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        foreach (var subscription in triggerEnterSkill) subscription.Dispose();
        triggerEnterSkill.Clear();
    }

    void Daze(Shape reach, Shape other)
    {
        if (other.Object.Get<BaseCharacterController>() is not { } victim || victim == this || victim is EnemyController { isBoss: true })
            return;
        if (skillController.currentSkillActive is { TypeName: SkillTypeName.MeteorFalls or SkillTypeName.RegalPresence } skill)
            victim.Stun(skill.DataLevel.timeStun);
    }

    void OnStatAnim(TrackEntry entry)
    {
        if (entry.Clip == Lunge) StartGhost(ghostSpeedColor);
    }

    void OnEndAnim(TrackEntry entry)
    {
        if (entry.Clip == Lunge && !inputHandler.isDash) EndGhost();
    }

    void HandleEvent(TrackEntry entry, string mark)
    {
        if (mark != e_AttackE) return;
        effectAttackE.On = false;
        effectAttackE.Get<Motion>()!.Speed = skeletonAnimation!.Speed;
        effectAttackE.On = true;
    }

    public override void LoadDataHero(DataPlayerInGamePlay data, bool enemy)
    {
        base.LoadDataHero(data, enemy);
        effectAttackE.Below<SkinPlayer>(hidden: true)?.Dress(data);
    }

    public override void ShowPlayer()
    {
        zudivodovSkills.EndPower();
        effectAttackE.On = false;
        base.ShowPlayer();
    }

    public override void OnDead()
    {
        base.OnDead();
        if (isDead) zudivodovSkills.EndPower();
    }
}
