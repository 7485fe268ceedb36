namespace Game;

/// <summary>Saving marks a record: at the end of the frame it becomes a text, once, and all go to disk together.</summary>
public partial class GameManager
{
    public void SaveDataAccount()
    {
        if (dataAccount != null) UtilityGame.SaveDataAccount(dataAccount);
    }

    /// <summary>What belongs to the device, and the account.</summary>
    public void SaveDataPlayerCreated()
    {
        if (dataCreatePlayer != null) UtilityGame.SaveUserData(dataCreatePlayer);
        SaveDataAccount();
    }

    /// <summary>The hero that is played. Nothing while one is on trial.</summary>
    public void SaveDataPlayer()
    {
        if (currentDataPlayer != null) SaveSlot(selectedSlotIndex);
    }

    public void SaveDataToLocal()
    {
        SaveDataPlayerCreated();
        SaveDataPlayer();
    }

    public void SaveDataToLocalAllSlot()
    {
        SaveDataPlayerCreated();
        for (var slot = 0; slot < dataCreatePlayer?.listPlayerCreated.Count; slot++) SaveSlot(slot);
    }

    void SaveSlot(int index) => UtilityGame.SaveSlotData(index, dataCreatePlayer!.listPlayerCreated[index].indexCreate);
}
