namespace Game;

/// Reminders on the player's machine while the game is closed.
public partial class NotificationManager : SingletonMonoDontDestroy<NotificationManager>;
