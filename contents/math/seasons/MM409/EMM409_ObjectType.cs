namespace Tovana.Contents.Math.MM409;

/// <summary>All that can stand in the field, and all that a scarecrow can wear. Fields are kept with these numbers.</summary>
public enum EMM409_ObjectType
{
    Ch1,
    Ch2,
    Ch3,
    Ch4,
    Dodu,
    Veziz,
    Vezo,
    Scarecrow,
    Dozo,
    FirstPart,
}
