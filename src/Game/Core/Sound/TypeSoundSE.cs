namespace Game;

/// <summary>The sounds of the interface.</summary>
public enum TypeSoundSE
{
    StartGame, ClickButton, ShowPopUp, HidePopUp, Unlock, DeleteChar, UpdateGold, UpdateSoul, BuyPackage, Victory, Defeat,
    Deined, SkipBattle, TakeScreenshot, TutorialComplete, TutorialClickOutSide, PVPReady, PVPFight, PVPOpenGate, PVPCloseGate,
    PVPKiemDat, OpenChest,
}

/// <summary>One of the interface's sounds: any of its clips, drawn anew each time.</summary>
public sealed class SoundInfoSE
{
    public TypeSoundSE typeSound;
    public Sound[] audio = [];
}
