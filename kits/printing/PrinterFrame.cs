namespace Tovana.Modules.Printing;

/// <summary>Two posts, and between them a beam that goes up and down with a printing head.</summary>
public sealed class PrinterFrame : Component
{
    private Node _beam = null!;

    public PrintingHead Head { get; private set; } = null!;

    /// <param name="area">From the feet of the posts up to where the beam rests.</param>
    /// <param name="order">The posts stand there, beam and head before what is printed.</param>
    public static PrinterFrame Add(Node parent, Rect area, int order, int headOrder, Color color, params IReadOnlyList<(Enum Kind, Picture Look)> tools)
    {
        var node = new Node("printer", parent);
        foreach (var x in new[] { area.Left, area.Right })
            node.Picture(Things.PrinterPost(area.Height), new(x, area.Center.Y), order: order);
        return node.Add<PrinterFrame>(frame =>
        {
            frame._beam = node.Picture(Things.PrinterBeam(area.Width + 60), new(area.Center.X, area.Top), order: headOrder).Node;
            frame.Head = PrintingHead.Add(frame._beam, default, headOrder + 1, color, tools);
        });
    }

    /// <summary>Head and beam are at once where the tools just reach this place.</summary>
    public void Place(Vector2 tip)
    {
        _beam.Position = _beam.Position with { Y = tip.Y + PrintingHead.Reach };
        Head.Node.LocalPosition = Head.Node.LocalPosition with { X = tip.X - _beam.Position.X };
    }

    /// <summary>Head and beam go to where the tools just reach this place.</summary>
    public Task Go(Vector2 tip, float seconds, CancellationToken token) =>
        Task.WhenAll(
            _beam.MoveYTo(tip.Y + PrintingHead.Reach, seconds).Finished(token),
            Head.Node.MoveLocalXTo(tip.X - _beam.Position.X, seconds).Finished(token));
}
