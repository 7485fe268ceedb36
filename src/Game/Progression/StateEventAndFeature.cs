namespace Game;

/// <summary>A feature that is offered from some moment on, and then for good.</summary>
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
