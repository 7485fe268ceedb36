namespace Game;

/// The player's friends and his account with the platform.
public partial class SocialManager : SingletonMonoDontDestroy<SocialManager>;
