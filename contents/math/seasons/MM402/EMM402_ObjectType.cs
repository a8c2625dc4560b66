namespace Tovana.Contents.Math.MM402;

/// <summary>All that can be on the beach. Beaches are kept with these numbers.</summary>
public enum EMM402_ObjectType
{
    None,
    LifeGuard,
    Tube,
    Goggles,
    Board,
    Parasol,
    Castle1,
    Castle2,
    Castle3,
    Castle4,
    Ch1,
    Ch2,
    Ch3,
    Ch4,
    Ch5,
    Ch6,
    Ch7,
    Ch8,
    Dodu,
    Bimo,
    Vezo,
    Dozo,
}
