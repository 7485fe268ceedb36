namespace Game;

/// <summary>A mount: it gallops from one side of the screen to the other, and turns out of sight.</summary>
public class BossAI0Horse : BossAI0
{
    const int TimeDelayTurnEnemy = 1;
    /// <summary>It turns so far outside the picture, and never further than so far beyond the gates.</summary>
    const float OutOfSight = 2, Beyond = 4.35f;

    static ManagerStateCamera Eye => ManagerStateCamera.Instance;

    static float LeftTurn => Math.Max(Eye.posLeftGate - Beyond, Eye.LeftOfView - OutOfSight);
    static float RightTurn => Math.Min(Eye.posRightGate + Beyond, Eye.RightOfView + OutOfSight);

    /// <summary>Wherever it comes from, it runs at the hero first.</summary>
    protected override void StartAnew() => isLeftTarget = target.IsAlive() && target!.ScenePlace.X < controller.positionX;

    public override void AIEnemyNew()
    {
        if (isAttack || ManagerStateCamera.IsNull) return;
        if (isLeftTarget) RunToTheLeft();
        else RunToTheRight();
        if (isLeftTarget ? controller.positionX <= LeftTurn : controller.positionX >= RightTurn) UpdateTurn();
    }

    public void UpdateTurn()
    {
        isAttack = true;
        isLeftTarget = !isLeftTarget;
        After(TimeDelayTurnEnemy, EnableAttack);
    }

    /// <summary>The view may have followed the hero while the mount turned: it comes from just outside the view again.</summary>
    public void EnableAttack()
    {
        isAttack = false;
        var place = controller.Object.ScenePlace;
        controller.SetPosition(place with { X = isLeftTarget ? Math.Min(place.X, RightTurn) : Math.Max(place.X, LeftTurn) });
    }
}
