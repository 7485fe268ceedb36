namespace Game;

/// <summary>Five heads with one health. When it is used up, the head that was hit last dies, and the others go on with a new one.</summary>
public partial class Boss4Controller : EnemyController
{
    const float UntilPlaced = 0.1f, UntilReady = 4, Visit = 21;

    /// <summary>Its entrance, its way out when it only passes, and what is left when no head is.</summary>
    public string a_apear = "", a_hide = "", a_die_all = "";
    /// <summary>The marks of its clips that are heard, and what is heard at each.</summary>
    public List<string> e_sound = [];
    public List<Sound> clips = [];

    /// <summary>This point of it stands in the right gate.</summary>
    public SceneObject pointPivot = null!;

    /// <summary>Fire, frost, smoke, and those who only bite: as they stand on its object.</summary>
    public List<Boss4Child> boss4Child { get; private set; } = [];
    public List<Boss4Arm> boss4Arm { get; private set; } = [];
    public List<Boss4Child> boss4ChildLife { get; private set; } = [];

    Boss4Child dragonRed => boss4Child[0];
    Boss4Child dragonBlue => boss4Child[1];
    Boss4Child dragonSmoke => boss4Child[2];

    static PlayerController? player => ManagerModeBase.Instance?.mController;

    Routine? course;

    protected override void OnCreated()
    {
        base.OnCreated();
        boss4Child = [.. Object.GetAll<Boss4Child>()];
        boss4Arm = [.. Object.GetAll<Boss4Arm>()];
        foreach (var head in boss4Child) head.colliderGetHurt.getHurt.Add(this, () => Feel(head));
        LearnToBreathe();
    }

    protected override void OnShown()
    {
        base.OnShown();
        (lastHit, canAttack, dataLevel, boss4ChildLife) = (null, false, [], [.. boss4Child]);
        healthsToCome = boss4Child.Count - 1;
        posAttacks = [.. boss4Child.Select(head => head.colliderGetHurt.Object)];
        Restart(ref course, Apear());
    }

    IEnumerator<Wait> Apear()
    {
        yield return Wait.Seconds(UntilPlaced);
        // Only the last head counts as its death.
        CanHurt = false;
        dontCountDie = boss4ChildLife.Count > 1;
        if (!ManagerStateCamera.IsNull)
            SetPosition(Object.ScenePlace with { X = ManagerStateCamera.Instance.posRightGate - pointPivot.ScenePlace.X + positionX });
        skeletonController!.SetAnimation(Tracks.Ground, a_apear, false);
        foreach (var arm in boss4Arm) arm.On = !isSpecial;
        foreach (var head in boss4Child)
        {
            head.colliderGetHurt.Object.On = !isSpecial;
            head.Idle();
        }
        skeletonController.AddAnimation(Tracks.Ground, isSpecial ? a_hide : a_idle, loop: !isSpecial);
        yield return Wait.Seconds(isSpecial ? Visit : UntilReady);
        if (isSpecial) BossDie();
        else CanHurt = canAttack = true;
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        TakeBackBuffs();
    }
}
