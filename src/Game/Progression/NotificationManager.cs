namespace Game;

/// <summary>Reminders on the player's machine while the game is closed.</summary>
public partial class NotificationManager : SingletonMonoDontDestroy<NotificationManager>;
