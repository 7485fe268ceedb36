using Game;

namespace Kelvo.AI;

/// <summary>A question about the hero who is played, or about his target. It remembers nothing: all heroes share it. More stand ready than the trees ask.</summary>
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

/// <summary>What only the own hero knows of himself: of others it is taken for granted.</summary>
public abstract class OwnDecision : AIDecision
{
    protected sealed override bool Decide(PlayerAI ai) => !IsAboutPlayer || Knows(ai);

    protected abstract bool Knows(PlayerAI ai);
}
