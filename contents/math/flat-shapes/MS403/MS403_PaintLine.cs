namespace Tovana.Contents.Math.MS403;

/// <summary>A curved line of the rainbow stage: painted to eight notes first, and then carried.</summary>
public sealed class MS403_PaintLine : TrovikPaintLine
{
    private const float FadeSeconds = 0.3f, Reach = 0.65f;

    /// <summary>What the painted line becomes.</summary>
    public LoosePiece Piece { get; private set; } = null!;

    /// <summary>The stripe of the rainbow that it fills.</summary>
    public Node Stripe { get; private set; } = null!;

    /// <summary>An arc that stands on its place.</summary>
    public static MS403_PaintLine Add(Node stage, Vector2 at, float radius, Color color, Node stripe)
    {
        var node = new Node("paint line", stage) { LocalPosition = new(at, 0) };
        var way = Enumerable.Range(0, 25).Select(i => MathF.PI * (1 - (i / 24f))).Select(turn => new Vector3(MathF.Cos(turn) * radius, MathF.Sin(turn) * radius, 0)).ToArray();
        // A straight way to the end mustn't pass for the bend.
        node.Trace(new(way[0].X, way[0].Y), Route.Straight(way[1..]), color, Rainbow.LineWidth).reach = radius * Reach;
        var arc = Rainbow.Arc(radius, color, Rainbow.LineWidth);
        var piece = stage.Picture(arc, at + new Vector2(0, radius / 2), order: 45).Node;
        piece.Area(new((2 * radius) + Rainbow.LineWidth, radius + Rainbow.LineWidth));
        piece.IsSwitchedOn = stripe.IsSwitchedOn = false;
        BrightEdge.Add(piece);
        return node.Add<MS403_PaintLine>(line => (line.Piece, line.Stripe) = (piece.Add<LoosePiece>(), stripe));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        traceInput.OnDownWrongArea += () => traceInput.Call(traceInput.FromHere);
        DivideSections(RisingNotes.Scale.Count);
        OnReachSection += static section => SoundLoader.PlayFromKey(RisingNotes.Scale[section]);
        OnFinishPaintEvent += _ =>
        {
            Piece.Node.IsSwitchedOn = true;
            Node.ExFadeActive(false, FadeSeconds);
        };
    }
}
