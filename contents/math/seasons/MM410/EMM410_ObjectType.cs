namespace Tovana.Contents.Math.MM410;

/// <summary>All that can be in the snow. It is kept with these numbers.</summary>
public enum EMM410_ObjectType
{
    Ski,
    IceSleigh,
    Skate,
    SnowSleigh,
    Snowball,
    SnowCastle1,
    SnowCastle2,
    SnowCastle3,
    SnowCastle4,
    Snowman,
    Ch1,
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
    Bimo,

    /// <summary>Who watches the rink.</summary>
    Watcher,
}
