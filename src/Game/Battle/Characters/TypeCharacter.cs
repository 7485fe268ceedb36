namespace Game;

/// The side of a fighter: a hero, a monster or a battle pet.
public enum TypeCharacter { Actor, Enemy, Pet }
