namespace Game;

/// <summary>A mount: it gallops from one side of the screen to the other, and turns out of sight.</summary>
public class BossAI0Horse : BossAI0
{
    const int TimeDelayTurnEnemy = 1;
    /// <summary>How far beyond the gates it turns.</summary>
    const float Beyond = 4.35f;

    /// <summary>Wherever it comes from, it runs at the hero first.</summary>
    protected override void StartAnew() => isLeftTarget = target.IsAlive() && target!.ScenePlace.X < controller.positionX;

    public override void AIEnemyNew()
    {
        if (isAttack || ManagerStateCamera.IsNull) return;
        var (camera, x) = (ManagerStateCamera.Instance, controller.positionX);
        if (isLeftTarget) RunToTheLeft();
        else RunToTheRight();
        if (isLeftTarget ? x <= camera.posLeftGate - Beyond : x >= camera.posRightGate + Beyond) UpdateTurn();
    }

    public void UpdateTurn()
    {
        isAttack = true;
        isLeftTarget = !isLeftTarget;
        After(TimeDelayTurnEnemy, EnableAttack);
    }

    public void EnableAttack() => isAttack = false;
}
