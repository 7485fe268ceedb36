namespace Game;

/// <summary>Sends a picture of the game to the player's friends, with his own words.</summary>
public sealed class ControlUIShareScreen : AnimatorPanel
{
    public const int LongestMessage = 120;

    const float Width = 640, Height = 360;

    public Picture textureScreen = null!;
    public TextBox message = null!;
    public Button share = null!;

    static FBManager Friends => FBManager.Instance;

    /// <summary>During a fight, the command `open UI/ShareScreenShot` shows the picture later in the menu.</summary>
    [Command("takes a picture of what is on the screen, for the page that shares it")]
    static void TakePicture()
    {
        Friends.screenshotTexture = Application.Current.Capture();
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.TakeScreenshot);
        if (!SceneMainMenu.IsNull) Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.ShareScreenShot);
    }

    protected override void OnOpen()
    {
        textureScreen.Image = Friends.screenshotTexture;
        textureScreen.Object.On = share.Object.On = textureScreen.Image != null;
        if (textureScreen.Image is not { } picture) return;
        var size = Math.Min(Width / picture.Width, Height / picture.Height);
        (textureScreen.Width, textureScreen.Height) = (picture.Width * size, picture.Height * size);
    }

    public void Share() => FacebookManager.Instance.ShareScreenshot(Friends.screenshotTexture!, message.Value);
}
