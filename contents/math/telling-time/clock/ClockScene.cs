namespace Tovana.Contents.Math.Clocks;

/// <summary>A lecture in which the hands of a clock are turned. It brings what is heard then; others take <c>[SoundsOf(typeof(ClockScene))]</c>.</summary>
public abstract class ClockScene : Lecture
{
    /// <summary>The clock that the child has made for itself.</summary>
    protected static TurningClock AddClock(Node parent, Vector2 at, float size = 1, int order = 10) => TurningClock.Add(parent, at, OwnClock.Load(), size, order);
}
