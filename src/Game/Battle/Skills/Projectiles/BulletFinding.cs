namespace Game;

/// <summary>Feels for monsters in a beat: its shape is on until it has met one. Nothing uses it yet.</summary>
public class BulletFinding : Component
{
    const float Beat = 0.2f;

    public PlayerController? shooterController;

    Shape findCollider => field ??= Get<Shape>()!;

    protected override void OnShown()
    {
        CheckEnemy();
        Every(Beat, Beat, CheckEnemy);
    }

    protected override void OnHidden() => Cancel(CheckEnemy);

    void CheckEnemy()
    {
        findCollider.On = false;
        findCollider.On = shooterController is { isControl: true };
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (other.Tag != "Enemy") return;
        var monster = other.Object.Get<EnemyController>() ?? other.Object.Get<ColliderChildEnemy>()?.controler;
        if (monster is { CanHurt: true }) findCollider.On = false;
    }
}
