namespace Tovana.Stock;

/// <summary>Where things can be in a backdrop. Every one has the first six; the others only some have.</summary>
public enum Place
{
    /// <summary>The whole width on which figures stand.</summary>
    Ground,
    Left,
    Middle,
    Right,

    /// <summary>Before the figures, for trays and answers.</summary>
    Front,

    /// <summary>Above the figures, for what flies, hangs or is asked.</summary>
    Air,

    Table,
    Shelf,
    Road,
    Water,
    Seat,
    Window,
    UpperWindow,

    /// <summary>A flat sheet on which things are shown: a screen, a page, a blackboard, a map.</summary>
    Board,
}
