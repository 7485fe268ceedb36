namespace Game;

/// <summary>The side of a fighter: a hero, a monster or a battle pet.</summary>
public enum TypeCharacter { Actor, Enemy, Pet }
