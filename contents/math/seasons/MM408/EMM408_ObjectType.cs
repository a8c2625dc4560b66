namespace Tovana.Contents.Math.MM408;

/// <summary>All that can be at the pool. It is kept with these numbers.</summary>
public enum EMM408_ObjectType
{
    Pan,
    WindFan,
    Sunglasses,
    IceCream,
    WaterGun,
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
    Vuda,
}
