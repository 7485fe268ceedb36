using Game;

namespace Kelvo.AI;

/// <summary>Walks one hero's tree.</summary>
public sealed class AIStateController(PlayerAI ai, AIState? startState)
{
    public PlayerAI AI => ai;

    public AIState? currentState { get; private set; } = startState;

    /// <summary>Goes on from another state, unless that is where everything ends.</summary>
    public void TransitionToState(AIState nextState)
    {
        if (nextState.name == AIState.EndState || nextState == currentState) return;
        currentState = nextState;
        UpdateAI();
    }

    public void UpdateAI() => currentState?.UpdateState(this);
}
