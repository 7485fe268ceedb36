namespace Game;

/// <summary>The level of a fighter, over a table of what it is worth at each. Only heroes gain experience.</summary>
public class CharacterLevel : LevelBase
{
    public List<DataLevel> ListDataLevel { get; set; } = [];

    public virtual double ExpCurrent { get; set; }

    /// <summary>The share of the way to the next level.</summary>
    public virtual float GetPercentExp() => 0;

    public virtual void ModifyExp(long amount) { }

    public virtual void SetCurrentExp(double value) { }

    public virtual void OnChangeExp() { }
}
