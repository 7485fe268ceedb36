namespace Game;

/// <summary>Lets a fighter act by itself, through the AI that suits the battle.</summary>
public abstract class AutoController
{
    protected AIBase? _aiBase;

    /// <summary>Keeps the one that is there.</summary>
    public abstract void AddAI();

    public abstract void Update(float deltaTime);

    public void RemoveAI() => _aiBase = null;
}
