namespace Tovana.Contents.Math.MM407;

/// <summary>All that can stand in the garden. Gardens are kept with these numbers.</summary>
public enum EMM407_ObjectType
{
    Flower01,
    Flower02,
    Flower03,
    Flower04,
    Flower05,
    Petal01,
    Petal02,
    Petal03,
    Petal04,
    Petal05,
    Petal06,
    Petal07,
    Petal08,
    Petal09,
    Petal10,
    Petal11,
    Sprinkler,
    PongAndDodu,
    Dozo,
    Vezo,
    Bimo,
    Veziz,
    CH01,
    CH02,
    CH03,
    CH04,
    CH05,
}
