namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>Something that a child does.</summary>
public abstract record Move
{
    /// <summary>Touches a thing.</summary>
    public sealed record Tap(Node Thing) : Move;

    /// <summary>Takes a thing to another one, or to a place.</summary>
    public sealed record Drag(Node Thing, Func<Vector3> To) : Move
    {
        public Drag(Node thing, Node to)
            : this(thing, () => to.Position) { }
    }

    /// <summary>Keeps touching a thing.</summary>
    public sealed record Hold(Node Thing, float Seconds) : Move;

    /// <summary>Rubs over a whole thing.</summary>
    public sealed record Scrub(Node Thing) : Move;

    /// <summary>Presses the button that says "done".</summary>
    public sealed record Confirm : Move;
}
