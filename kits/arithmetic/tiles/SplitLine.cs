namespace Tovana.Modules.Common.Trovik._7th.MathOperation.Number;

/// <summary>Lines that grow from a number to its parts, or from two numbers to what they make together.</summary>
public sealed class SplitLine : Component
{
    private const float LineWidth = 12, Seconds = 0.6f;

    private DrawnLines _lines = null!;

    /// <summary>Heard when they grow.</summary>
    public string sound = TrovikMathOperationCommonSound.MM413_pluck_4;

    /// <param name="ways">From where to where, as seen from the parent.</param>
    public static SplitLine Make(Node parent, Color color, int order, params IEnumerable<(Vector2 From, Vector2 To)> ways)
    {
        var split = new Node("split", parent).Add<SplitLine>();
        split._lines = split.Node.Lines(ways.Select(static way => new[] { way.From, way.To }), default, LineWidth, color, order);
        return split;
    }

    /// <summary>Lines between a number and those that it is made of, or that it leads to: from edge to edge, whichever way they lie.</summary>
    public static SplitLine Between(Node parent, Color color, int order, NumberBox one, params IEnumerable<NumberBox> others) =>
        Make(parent, color, order, others.Select(other => (Edge(parent, other, one), Edge(parent, one, other))));

    /// <summary>Lets them grow.</summary>
    /// <param name="isHeard">Not if others grow at the same time.</param>
    public Task Draw(bool isHeard = true)
    {
        if (isHeard)
            SoundLoader.PlayFromKey(sound);
        return _lines.Grow(Seconds);
    }

    /// <summary>The middle of that edge of a box from which another one is reached.</summary>
    private static Vector2 Edge(Node parent, NumberBox box, NumberBox other)
    {
        var place = parent.ToLocal(box.Node.Position).AsVector2();
        var way = parent.ToLocal(other.Node.Position).AsVector2() - place;
        return place + (MathF.Abs(way.Y) > MathF.Abs(way.X)
            ? new Vector2(0, MathF.Sign(way.Y) * TrovikNumber.Height / 2)
            : new Vector2(MathF.Sign(way.X) * NumberBox.WidthOf(box.Text) / 2, 0));
    }
}
