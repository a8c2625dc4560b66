namespace Tovana.Contents.Social.SE412.Scripts;

/// <summary>A box that has something else in it than is painted on it.</summary>
public sealed class SurpriseBox : Component
{
    private const float Width = 330, Height = 220, LidHeight = 50, PaintedSize = 150, ContentSize = 170, Up = 150, LidAside = 240, LidUp = 160, LidTurn = -115, Seconds = 0.5f;

    /// <summary>Goes around the box and its lid.</summary>
    private static readonly Picture s_edge = Picture.Draw("edge of a surprise box", Width + 40, Height + (LidHeight / 2) + 20, static p =>
    {
        p.Fill(Craft.Box(0, -LidHeight / 4, Width + (2 * BrightEdge.Width) - 8, Height + (2 * BrightEdge.Width) - 8, 20), Color.White);
        p.Fill(Craft.Box(0, (Height / 2) - (LidHeight / 4), Width + 24 + (2 * BrightEdge.Width) - 8, LidHeight + (2 * BrightEdge.Width) - 8, 20), Color.White);
    });

    private Node _content = null!, _lid = null!;
    private Vector3 _inside, _closed;

    /// <param name="foot">The middle of its lower edge.</param>
    public static SurpriseBox Add(Node parent, Vector2 foot, Color color, Picture painted, Picture content, int order)
    {
        var node = new Node("surprise box", parent) { LocalPosition = new(foot + new Vector2(0, Height / 2), 0) };
        node.Picture(Draw("back of a box", color.Darker(0.3f), Height), default, Height, order);
        var inside = node.Picture(content, default, ContentSize, order + 1).Node;
        node.Picture(painted.On(Draw("box", color, Height), new(PaintedSize)), default, Height, order + 2);
        var lid = node.Picture(Draw("lid of a box", color.Lighter(0.25f), LidHeight, Width + 24), new(0, Height / 2), LidHeight, order + 3).Node;
        node.Area(new(Width, Height + LidHeight));
        BrightEdge.Add(node, node.Picture(s_edge, new(0, LidHeight / 4), s_edge.Size.Y, order - 1));
        return node.Add<SurpriseBox>(box => (box._content, box._lid, box._inside, box._closed) = (inside, lid, inside.LocalPosition, lid.LocalPosition));
    }

    /// <summary>The lid folds back, and what is in the box rises.</summary>
    public Task Show(CancellationToken visit)
    {
        SoundLoader.PlaySfxFromKey(SE412_SoundKey.comeOutItem);
        _lid.MoveLocalTo(_closed + new Vector3(LidAside, LidUp, 0), Seconds);
        _lid.TurnLocalTo(LidTurn, Seconds);
        return _content.MoveLocalTo(_inside + new Vector3(0, Up, 0), Seconds).Finished(visit);
    }

    /// <summary>It sinks back, and the box closes.</summary>
    public async Task Hide(CancellationToken visit)
    {
        await _content.MoveLocalTo(_inside, Seconds).Finished(visit);
        _lid.MoveLocalTo(_closed, Seconds);
        await _lid.TurnLocalTo(0, Seconds).Finished(visit);
        SoundLoader.PlaySfxFromKey(SE412_SoundKey.lid);
    }

    private static Picture Draw(string name, Color color, float height, float width = Width) =>
        Picture.Draw($"{name} {color}", width, height, p => p.Solid(Craft.Box(0, 0, width - 8, height - 8, 14), color, 8));
}
