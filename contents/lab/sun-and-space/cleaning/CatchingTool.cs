namespace Tovana.Contents.Exp;

/// <summary>A net, tongs or sticky pads on the end of an arm: it opens, and closes around what it catches. It reaches to the right.</summary>
public sealed class CatchingTool : Component
{
    private const float OpenSeconds = 0.2f, GrabSeconds = 0.25f, HoldSeconds = 0.5f, StowSeconds = 0.3f;
    private const float CaughtSize = 0.62f;

    private readonly List<(Node Node, ToolPiece Piece)> _pieces = [];

    public SpaceTool Kind { get; private set; }

    /// <summary>The key of what is heard when it opens.</summary>
    public static string SoundOf(SpaceTool kind) => kind switch
    {
        SpaceTool.Net => Tool_SoundKey.Net,
        SpaceTool.Tongs => Tool_SoundKey.Tongs,
        _ => Tool_SoundKey.Sticky,
    };

    /// <param name="arm">What it sits on.</param>
    /// <param name="at">Its joint.</param>
    public static CatchingTool Add(Node arm, SpaceTool kind, Vector2 at, float size, int order)
    {
        var node = new Node($"{kind}", arm) { LocalPosition = new(at, 0), LocalScale = new(size, size, 1) };
        return node.Add<CatchingTool>(tool =>
        {
            tool.Kind = kind;
            foreach (var (i, piece) in ToolLooks.Of(kind).Index())
            {
                var joint = new Node("joint", node) { LocalPosition = new(piece.Joint, 0), LocalAngles = new(0, 0, piece.Closed) };
                joint.Picture(piece.Look, piece.Middle, order: order + i);
                tool._pieces.Add((joint, piece));
            }
        });
    }

    /// <summary>Shows what it can do.</summary>
    public async Task Try(CancellationToken token)
    {
        await Turn(isOpen: true, OpenSeconds, token);
        await Wait.Seconds(HoldSeconds, token);
        await Turn(isOpen: false, GrabSeconds, token);
    }

    /// <summary>Closes around a thing that has come near, and stows it away.</summary>
    public async Task Catch(Node thing, CancellationToken token)
    {
        await Turn(isOpen: true, OpenSeconds, token);
        thing.SetParent(Node);
        thing.MoveLocalTo(ToolLooks.GripOf(Kind), GrabSeconds);
        thing.ScaleTo(thing.LocalScale * CaughtSize, GrabSeconds);
        await Turn(isOpen: false, GrabSeconds, token);
        await Wait.Seconds(HoldSeconds, token);
        thing.MoveLocalTo(Vector2.Zero, StowSeconds);
        await thing.ScaleTo(0, StowSeconds).Finished(token);
        thing.IsSwitchedOn = false;
    }

    private Task Turn(bool isOpen, float seconds, CancellationToken token)
    {
        foreach (var (node, piece) in _pieces)
        {
            node.TurnTo(new Vector3(0, 0, isOpen ? piece.Open : piece.Closed), seconds).Ease(Ease.OutBack);
            node.ScaleTo(new Vector3(isOpen ? piece.Reach : 1, isOpen ? piece.Spread : 1, 1), seconds).Ease(Ease.OutBack);
        }
        return Wait.Seconds(seconds, token);
    }
}
