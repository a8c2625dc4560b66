namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>
/// A part of a lecture that knows what a child who has understood would do next. The robot that plays all lectures asks it;
/// a kit answers once for all lectures built on it.
/// </summary>
public interface IKnowsNextMoves
{
    IEnumerable<Move> NextMoves();
}
