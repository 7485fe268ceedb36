namespace Game;

/// <summary>Feels for the first in the archer's way: her slide ends there.</summary>
public class SlideCombo : Component
{
    public ArcherController characterController = null!;

    protected override void OnTouch(Shape own, Shape other)
    {
        if (characterController.archerSkeletonController is not { IsSliding: true }) return;
        if (other.Object.Get<EnemyController>() is { isDead: false, CanHurt: true }
            || other.Object.Get<PlayerController>() is { } hero && hero != characterController)
            characterController.PlaySkillSlideComboEnd();
    }
}
