namespace Game;

/// <summary>One of the skill buttons; the last one calls the ultimate.</summary>
public class UseSkill(InputHandler input, int index) : PlayerAction(input)
{
    public const int Ultimate = 3;

    public bool CanExecute => IsAllowed && !control.isSkill && !control.isAttack;

    public override void Execute()
    {
        if (!CanExecute) return;
        if (index == Ultimate) control.skillController.UseUltiSkill();
        else control.skillController.UseSkillIndex(index);
    }
}
