namespace Tovana.Contents.Logic.LM602;

/// <summary>How a small house ends above its door.</summary>
public enum HouseRoof
{
    Pointed,

    /// <summary>The roof of a tent, a cabin on the beach: striped.</summary>
    Striped,

    Battlements,

    /// <summary>An igloo.</summary>
    Dome,

    /// <summary>A station on the moon, with an aerial.</summary>
    Station,
}
