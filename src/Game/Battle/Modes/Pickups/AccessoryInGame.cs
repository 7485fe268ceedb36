namespace Game;

/// A material, a recipe or a chest on the field.
public partial class AccessoryInGame : Component
{
    public TypeResources type;
    public int id, quantity;

    public void ThrowAccessory(TypeResources type, int id, int quantity) => (this.type, this.id, this.quantity) = (type, id, quantity);
}
