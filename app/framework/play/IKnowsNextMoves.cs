namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>
/// A part of a lecture that knows what a child who has understood would do next. The robot that plays all lectures asks it before
/// each move; a kit answers once for all lectures built on it.
/// </summary>
public interface IKnowsNextMoves
{
    /// <summary>Everything that would be right now, the most obvious first; nothing while it isn't the child's turn.</summary>
    IEnumerable<Move> NextMoves();

    /// <summary>What leads to the same end in a way of the child's own, where there is one that isn't the plainest.</summary>
    IEnumerable<Move> OwnMoves() => [];

    /// <summary>A mistake that is made knowingly rather than by touching the wrong thing, such as running a script that isn't ready yet.</summary>
    IEnumerable<Move> Mistakes() => [];

    /// <summary>Whether a child who errs again and again is helped in a way of its own, such as by dots along which a digit is written.</summary>
    bool HelpsByItself => false;
}
