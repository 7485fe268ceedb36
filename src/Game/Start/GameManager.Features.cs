namespace Game;

/// <summary>What lives as long as the account, and knows more than it.</summary>
public partial class GameManager
{
    public SceneObject? debug;

    public QuestManager? questManager { get; private set; }

    public ManagerFeatureMain managerFeatureMain { get; } = new();

    /// <summary>Tells others how strong the hero is.</summary>
    public ControlUpdatePlayerData controlUpdatePlayerData { get; } = new();

    public SceneMainMenu? sceneMainMenu => Scenes.Find<SceneMainMenu>();

    public void TurnOnDebug(bool on)
    {
        if (on) debug ??= ShowFPS.Instance.Object;
        debug?.On = on;
    }
}
