namespace Game;

/// <summary>Music that turns the hero's head: while he is near it, and a little longer, left is right.</summary>
public class NagaHarpController : Component
{
    const float Echo = 2;

    sealed class Heard
    {
        public readonly List<NagaHarpController> Harps = [];
    }

    /// <summary>The harps that the hero hears now.</summary>
    static List<NagaHarpController> nagaHarpControllerStun => Application.State<Heard>().Harps;

    /// <summary>How far it is heard.</summary>
    public Shape collider = null!;

    Subscription? triggerEnter, triggerExit;

    protected override void OnShown()
    {
        triggerEnter = collider.Touched.Add(this, Enter);
        triggerExit = collider.TouchEnded.Add(this, Exit);
    }

    protected override void OnHidden()
    {
        triggerEnter?.Dispose();
        triggerExit?.Dispose();
        Leave();
    }

    void Enter(Shape own, Shape other)
    {
        if (other.Tag != "Player" || other.Object.Get<PlayerController>() is not { isDead: false } hero) return;
        hero.buffController.buffStuning?.Add(0);
        if (!nagaHarpControllerStun.Contains(this)) nagaHarpControllerStun.Add(this);
    }

    void Exit(Shape own, Shape other)
    {
        if (other.Tag == "Player") Leave();
    }

    void Leave()
    {
        if (!nagaHarpControllerStun.Remove(this) || nagaHarpControllerStun.Count > 0) return;
        // Not on the hero himself: what he has begun ends when he stands up again.
        if (ManagerModeBase.Instance?.GetPlayer() is { } hero && hero.IsAlive())
            hero.buffController.buffStuning?.StartDelayMethod(Echo, () => Release(hero));
    }

    static void Release(PlayerController hero)
    {
        if (nagaHarpControllerStun.Count == 0) hero.buffController.buffStuning?.Remove();
    }
}
