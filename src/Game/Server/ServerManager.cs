namespace Game;

/// <summary>The way to the game server.</summary>
public partial class ServerManager : SingletonMonoDontDestroy<ServerManager>;
