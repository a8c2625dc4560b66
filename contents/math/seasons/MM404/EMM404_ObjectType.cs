namespace Tovana.Contents.Math.MM404;

/// <summary>All that can stand in the snow, and all that a snowman can wear. Landscapes are kept with these numbers.</summary>
public enum EMM404_ObjectType
{
    None,
    MiniSnowman1,
    MiniSnowman2,
    Ch2,
    Ch3,
    Ch4,
    Ch5,
    Ch6,
    Dodu,
    Veziz,
    Vezo,
    Dozo,
    Vuda,
    Vezez,
    Bimo,
    Dog,
    Snowman1,
    Snowman2,
    Snowman3,
    Snowman4,
    Snowman5,
    Snowman6,
    FirstPart,
}
