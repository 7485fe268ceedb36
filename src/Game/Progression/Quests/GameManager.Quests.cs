namespace Game;

public partial class GameManager
{
    /// <summary>A new one for each account.</summary>
    public QuestManager? questManager { get; private set; }
}
