namespace Tovana.SchoolDebug.Robot;

/// <summary>A gesture of the robot, and what it takes hold of, when that is known.</summary>
public sealed record RobotTouch(Func<Task> Make, PointerTarget? Thing = null)
{
    /// <summary>Which one it is of those that let something go beside all places on purpose, counted from 1; 0 for all others.</summary>
    internal int Slip { get; init; }

    /// <summary>Whether the thing is taken out of the picture.</summary>
    internal bool IsThrown { get; init; }

    /// <summary>Whether it is one mistake too many: from then on the child has to be shown what is right.</summary>
    internal bool IsLastStraw { get; init; }

    /// <summary>Whether nothing can come of it.</summary>
    internal bool IsInVain { get; init; }
}
