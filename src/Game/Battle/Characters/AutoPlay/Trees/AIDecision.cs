using Game;

namespace Kelvo.AI;

/// <summary>A question about the hero who is played, or about his target. It remembers nothing: all heroes share it. The trees don't use all of them yet.</summary>
[Asset]
public abstract class AIDecision
{
    public enum Type { Player, Enemy }

    public Type applyFor;

    public bool Decide(AIStateController controller) => Decide(controller.AI);

    protected abstract bool Decide(PlayerAI ai);

    protected bool IsAboutPlayer => applyFor == Type.Player;

    /// <summary>Whom it is about, and whom he faces.</summary>
    protected (BaseCharacterController Judged, BaseCharacterController Other) Sides(PlayerAI ai) =>
        IsAboutPlayer ? (ai.mController!, ai.eController!) : (ai.eController!, ai.mController!);
}

/// <summary>A question that only a hero can be asked: for a monster the answer is no.</summary>
public abstract class HeroDecision : AIDecision
{
    protected sealed override bool Decide(PlayerAI ai) => Sides(ai).Judged is PlayerController hero && Decide(hero);

    protected abstract bool Decide(PlayerController hero);
}

/// <summary>A question that can only be asked about the hero who is played. About his target the answer is always yes.</summary>
public abstract class OwnDecision : AIDecision
{
    protected sealed override bool Decide(PlayerAI ai) => !IsAboutPlayer || Knows(ai);

    protected abstract bool Knows(PlayerAI ai);
}
