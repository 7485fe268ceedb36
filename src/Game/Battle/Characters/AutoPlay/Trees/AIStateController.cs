using Game;

namespace Kelvo.AI;

/// <summary>Walks one hero's tree.</summary>
public sealed class AIStateController(PlayerAI ai, AIState? startState)
{
    public PlayerAI AI => ai;

    public AIState? currentState { get; private set; } = startState;

    public void UpdateAI() => currentState?.UpdateState(this);
}
