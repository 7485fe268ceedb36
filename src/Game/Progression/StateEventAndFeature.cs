namespace Game;

/// <summary>A feature that stays on offer for good once it was.</summary>
public abstract class StateEventAndFeature
{
    public StateFeatureAndEvent state;

    public bool Enable => state == StateFeatureAndEvent.VALID;

    public void SetState(bool enable)
    {
        if (enable) state = StateFeatureAndEvent.VALID;
    }
}

public enum StateFeatureAndEvent { NONE, INVALID, VALID }
