namespace Game;

public partial class GameManager
{
    /// <summary>Tells others how strong the hero is.</summary>
    public ControlUpdatePlayerData controlUpdatePlayerData { get; } = new();
}
