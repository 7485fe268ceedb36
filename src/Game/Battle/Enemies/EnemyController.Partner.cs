namespace Game;

/// <summary>Two bodies that are one monster: the parent has the health, each has its own blows.</summary>
public partial class EnemyController
{
    public bool isParent, isChild;
    /// <summary>The other body.</summary>
    public EnemyController? controlerParent;
    /// <summary>The other one vanishes along with it.</summary>
    public bool isDieWithChild;
    /// <summary>Strikes with the other one's strength.</summary>
    public bool isUseDamageParent;

    /// <summary>A second body can be hurt whenever the first one can.</summary>
    public override bool CanHurt
    {
        get => isChild && Partner is { } parent ? parent.CanHurt : field;
        set;
    }

    EnemyController? Partner => controlerParent.IsAlive() ? controlerParent : null;

    void WakePartner()
    {
        if (!isParent || Partner is not { } partner) return;
        partner.Object.On = true;
        partner.StopCallFunctions();
        partner.StartLife();
    }
}
