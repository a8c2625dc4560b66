namespace Tovana.Modules.Common.Plavo.Lecture.Coding.TileMap;

/// <summary>Why a script didn't lead to the goal.</summary>
public enum WalkFault
{
    None,
    /// <summary>The first step already led off the tiles.</summary>
    WrongStart,
    /// <summary>It turned where the way goes straight on.</summary>
    TurnedTooEarly,
    /// <summary>It went straight on where the way turns.</summary>
    MissedTurn,
    /// <summary>It turned to the other side.</summary>
    WrongTurn,
    /// <summary>It went back to where it came from.</summary>
    WentBack,
    /// <summary>It went on behind the goal.</summary>
    TooFar,
    /// <summary>It ended before the goal.</summary>
    TooShort,
}
