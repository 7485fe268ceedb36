namespace Game;

/// <summary>What a kind of hero may do in a way of its own.</summary>
public partial class PlayerController
{
    protected internal virtual SkillController MakeSkills() => new SlashSkillController();

    protected internal virtual PlayerSkeletonController MakeSkeleton(Figure figure, PlayerSkeletonView view) => new(this, figure, view);

    protected internal virtual Attack MakeAttack(InputHandler input) => new(input);

    protected internal virtual JumpAttack MakeJumpAttack(InputHandler input) => new(input);

    protected internal virtual NormalMove MakeNormalMove(InputHandler input) => new(input);

    protected internal virtual SkillMove MakeSkillMove(InputHandler input) => new(input);
}
