namespace Game;

/// <summary>A companion on its card.</summary>
public sealed class ItemPetSupport : Component
{
    public Label txtName = null!, txtDescribe = null!;
    public Picture spritePetSupport = null!;
    public PetSupportButtons buttons = null!;

    /// <summary>Around the one that the arrows have come to.</summary>
    public SceneObject chosen = null!;

    public ControlPetSupport controlPetSupport { get; set; } = null!;
    public PetSupportData petSupportData { get; private set; } = null!;

    /// <summary>What the page is for.</summary>
    DetailPetType Type => (DetailPetType)controlPetSupport.curTab;

    public void SetValue(PetSupportData pet)
    {
        petSupportData = pet;
        txtName.Text = pet.NameLocalize;
        txtDescribe.Text = pet.Story;
        spritePetSupport.Sprite = $"{pet.id}";
        buttons.Show(pet, Type);
    }

    public void ShowDetail()
    {
        var pets = controlPetSupport.Pets;
        Menu.controlPetSupportDetail?.Show(pets, pets.IndexOf(petSupportData), Type);
    }
}
