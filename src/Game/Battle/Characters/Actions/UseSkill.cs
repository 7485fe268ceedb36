namespace Game;

/// <summary>One of the skill buttons; the last one calls the ultimate.</summary>
public class UseSkill(InputHandler input, int index) : PlayerAction(input)
{
    public const int Ultimate = 3;

    /// <summary>While the picture stands still, nothing would be seen of it, and it would have to be waited for again.</summary>
    public bool CanExecute => IsAllowed && Clock.Scale > 0 && !control.isSkill && !control.isAttack;

    public override void Execute()
    {
        if (!CanExecute) return;
        if (index == Ultimate) control.skillController.UseUltiSkill();
        else control.skillController.UseSkillIndex(index);
    }
}
