namespace Game;

/// The way to the social network.
public partial class FacebookManager : SingletonMonoDontDestroy<FacebookManager>;
