using Game;

namespace Kelvo.AI;

/// <summary>
/// A knot in the tree by which a hero plays: what to do here, then where to go on. The whole tree is walked in each tick;
/// the last word counts.
/// </summary>
[Asset]
public sealed class AIState
{
    public const string EndState = "EndState";

    public string name = "";
    public AIAction? action;
    public AITransition[] transitions = [];

    public void UpdateState(AIStateController controller)
    {
        DoActions(controller);
        CheckTransitions(controller);
    }

    public void DoActions(AIStateController controller) => action?.Act(controller);

    /// <summary>Walks on along the transitions. The first that leads nowhere ends the state, and so does a question about somebody who isn't there.</summary>
    public void CheckTransitions(AIStateController controller)
    {
        try
        {
            foreach (var transition in transitions)
            {
                var next = transition.decision.Decide(controller) ? transition.trueState : transition.falseState;
                if (next == null) return;
                next.UpdateState(controller);
            }
        }
        catch (NullReferenceException) { }
    }
}

public sealed record AITransition(AIDecision decision, AIState? trueState, AIState? falseState = null);
