namespace Game;

/// <summary>The player's friends and his account with the platform.</summary>
public partial class SocialManager : SingletonMonoDontDestroy<SocialManager>;
