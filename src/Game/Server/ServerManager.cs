namespace Game;

/// The way to the game server.
public partial class ServerManager : SingletonMonoDontDestroy<ServerManager>;
