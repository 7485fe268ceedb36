namespace Game;

/// <summary>The way to the social network.</summary>
public partial class FacebookManager : SingletonMonoDontDestroy<FacebookManager>;
