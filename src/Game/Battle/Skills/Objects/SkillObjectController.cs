namespace Game;

/// Something that a skill or a monster's attack sends out.
public class SkillObjectController : Component
{
    /// Who sent it.
    public BaseCharacterController? characterController;

    /// What its parts do when it is sent.
    public readonly Notice eventControl = new();

    public void RunEvent() => eventControl.Send();
}
