namespace Game;

/// <summary>A thing on the map that heroes who play by themselves strike when no monster is left.</summary>
public interface ITarget
{
    bool IsActive { get; }
    Vector2 GetPosition();
}
