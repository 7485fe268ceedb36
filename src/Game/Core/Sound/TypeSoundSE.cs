namespace Game;

/// The sounds of the interface.
public enum TypeSoundSE
{
    StartGame, ClickButton, ShowPopUp, HidePopUp, Unlock, DeleteChar, UpdateGold, UpdateSoul, BuyPackage, Victory, Defeat,
    Deined, SkipBattle, TakeScreenshot, TutorialComplete, TutorialClickOutSide, PVPReady, PVPFight, PVPOpenGate, PVPCloseGate,
    PVPKiemDat, OpenChest,
}

/// One of the interface's sounds: any of its clips, drawn anew each time.
public sealed class SoundInfoSE
{
    public TypeSoundSE typeSound;
    public Sound[] audio = [];
}
