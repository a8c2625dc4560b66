namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>Something that a child does. Places are in the world, as the main camera shows it.</summary>
public abstract record Move
{
    /// <summary>What the finger takes hold of, where that is one thing.</summary>
    public virtual Node? Held => null;

    /// <summary>Touches a thing: an answer, a key of a number pad, a button.</summary>
    public sealed record Tap(Node Thing) : Move
    {
        public override Node Held => Thing;
    }

    /// <summary>Takes a thing to another one, or to a place.</summary>
    public sealed record Drag(Node Thing, Func<Vector3> To) : Move
    {
        public Drag(Node thing, Node to)
            : this(thing, () => to.Position) { }

        public override Node Held => Thing;
    }

    /// <summary>Touches one key after the other, with the one that says "done".</summary>
    /// <param name="Text">What it types with them.</param>
    public sealed record Type(string Text, IReadOnlyList<Node> Keys) : Move;

    /// <summary>Keeps touching a thing.</summary>
    public sealed record Hold(Node Thing, float Seconds) : Move
    {
        public override Node Held => Thing;
    }

    /// <summary>Rubs or paints over a whole thing.</summary>
    public sealed record Scrub(Node Thing) : Move
    {
        public override Node Held => Thing;
    }

    /// <summary>Draws a line without lifting the finger.</summary>
    public sealed record Trace(IReadOnlyList<Vector3> Way) : Move;

    /// <summary>Writes digits, &lt;, &gt; or = by hand, as large as the pad allows.</summary>
    public sealed record Write(string Text, Node Pad) : Move
    {
        public override Node Held => Pad;
    }

    /// <summary>Holds the device at a slant, so that things roll that way: (1, 0) is to the right.</summary>
    public sealed record Tilt(Vector2 Way, float Seconds) : Move;

    /// <summary>Speaks, sings or blows into the microphone.</summary>
    /// <param name="Words">What it says, where that is understood.</param>
    public sealed record Speak(float Seconds, string Words = "") : Move;

    /// <summary>Presses the button that says "done".</summary>
    public sealed record Confirm : Move;

    /// <summary>Waits for something to come by. Touching anything now would be wrong.</summary>
    public sealed record Wait(float Seconds) : Move;
}
