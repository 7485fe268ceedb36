namespace Game;

/// <summary>Something that a skill or a monster's attack sends out.</summary>
public class SkillObjectController : Component
{
    /// <summary>Who sent it.</summary>
    public BaseCharacterController? characterController;

    /// <summary>What its parts do when it is sent.</summary>
    public readonly Notice eventControl = new();

    public void RunEvent() => eventControl.Send();
}
