/*
 * PartFrom opens the same short window on both heroes, if both are on the ground. While it lasts,
 * each hero's own Part moves only that hero, until they stand Room apart.
 */
namespace Game;

/// <summary>Two heroes in one place can't be told apart: after a blow both give way a little.</summary>
public partial class PlayerController
{
    const float Room = 1.7f, PartingTime = 0.3f, PartingSpeed = 2.5f;

    double partsUntil;

    public void PartFrom(PlayerController other)
    {
        if (grounded && other.grounded) partsUntil = other.partsUntil = Clock.Game + PartingTime;
    }

    void Part(float deltaTime)
    {
        if (Clock.Game >= partsUntil || ManagerStateCamera.IsNull) return;
        if ((isEnemy ? ManagerModeBase.Instance.GetPlayer() : ManagerModeBase.Instance.GetEnemy()) is not { } other) return;
        var way = positionX - other.positionX;
        if (MathF.Abs(way) >= Room) return;
        // In exactly the same place the difference has no sign: the enemy goes right and the other
        // left, or both would move in step.
        var away = way == 0 ? isEnemy : way > 0;
        var camera = ManagerStateCamera.Instance;
        var x = positionX + (away ? PartingSpeed : -PartingSpeed) * deltaTime;
        Object.ScenePlace = Object.ScenePlace with { X = Math.Clamp(x, camera.posLeftGate, camera.posRightGate) };
    }
}
