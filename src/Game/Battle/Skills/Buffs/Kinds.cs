namespace Game;

// Pickups and traps look for these, whoever carries them.

public abstract class BuffAttack : ShownBuff;

public abstract class BuffDefend : ShownBuff;

public abstract class BuffPoison : ShownBuff;

public abstract class BuffSpeed : Buff
{
    public abstract void ClearEffect();
}

/// <summary>Heals at once.</summary>
public abstract class BuffHealth : Buff;

public abstract class BuffStuning : ShownBuff
{
    /// <summary>The fighter takes left for right.</summary>
    public bool isEffecting { get; protected set; }
}
