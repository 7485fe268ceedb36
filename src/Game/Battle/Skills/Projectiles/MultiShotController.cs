namespace Game;

/// <summary>Sends arrows off, one at each mark of its clip, from places of its own to places of their own.</summary>
public class MultiShotController : Component
{
    const float Depth = -7;

    public Figure skeletonAnimation = null!;
    public string eff_skill_multi_shot = "";
    public SceneObject bulletNormal = null!;
    public List<VolleyShot> shots = [];

    BaseCharacterController? controller;
    float damage;

    protected override void OnCreated()
    {
        skeletonAnimation.Marked.Add(this, HandleEvent);
        skeletonAnimation.Completed.Add(this, End);
    }

    public void PlayMultiShot(BaseCharacterController controller, float damage)
    {
        this.controller = controller;
        this.damage = damage;
        skeletonAnimation.ClearAll();
        skeletonAnimation.Play(1, eff_skill_multi_shot);
    }

    void HandleEvent(TrackEntry entry, string mark)
    {
        foreach (var shot in shots)
            if (shot.Mark == mark) Send(shot);
    }

    void Send(VolleyShot shot)
    {
        if (controller == null) return;
        // She may have turned as she began.
        Object.Turn = controller.Object.SceneTurn;
        var arrow = SmartPool.Spawn(bulletNormal, shot.From.ScenePlace with { Z = Depth }, shot.From.SceneTurn).Get<MultiShotMovement>()!;
        arrow.SetController(controller);
        arrow.Move(shot.To.ScenePlace);
        arrow.damageController.SetDamage(damage, 1, true, false, 1, false);
    }

    void End(TrackEntry entry) => Object.Destroy();
}

/// <summary>One arrow of a volley: when it leaves, from where, and where to.</summary>
public sealed class VolleyShot
{
    public string Mark = "";
    public SceneObject From = null!, To = null!;
}
