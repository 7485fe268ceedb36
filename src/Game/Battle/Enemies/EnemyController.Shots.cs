namespace Game;

public partial class EnemyController
{
    /// <summary>Of the arcs that it throws in, in degrees.</summary>
    const float Flattest = 15, Steepest = 85, Lift = 15;

    /// <summary>How many it throws at once, and how far apart they come down.</summary>
    public int shots = 1;
    public float shotsApart = 1.2f;

    /// <summary>Where the present shot goes.</summary>
    public Vector3 targetShoot;

    /// <summary>The mark of a shot. Turns to the target first; a second body looks where the first one does.</summary>
    public void ShootAction()
    {
        if (!targetTransform.IsAlive()) return;
        targetShoot = targetTransform!.ScenePlace;
        if (!isChild) FaceTo(targetShoot.X);
        for (var i = 0; i < shots; i++) ShootAttackEleva(targetShoot + new Vector3((i - (shots - 1) / 2f) * shotsApart, 0, 0));
    }

    /// <summary>The deeper a target lies, the higher the arc.</summary>
    public override void ShootAttackEleva(Vector3 target) =>
        Throw(target, Math.Clamp(ElevationAngle(target) + Lift, Flattest, Steepest), (posToShoot ?? Object).SceneTurn);

    /// <summary>How far below the muzzle the target lies, in degrees; above it the angle is negative.</summary>
    public float ElevationAngle(Vector3 target)
    {
        var way = (posToShoot ?? Object).ScenePlace - target;
        return way.X == 0 ? 0 : MathF.Atan(way.Y / MathF.Abs(way.X)) * 180 / MathF.PI;
    }
}
