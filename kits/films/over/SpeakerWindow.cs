namespace Tovana.Modules.Common.BrovanBase;

/// <summary>A round window out of which somebody looks who speaks from elsewhere, or beside a sheet that covers all: head and shoulders are seen.</summary>
public static class SpeakerWindow
{
    private const float Edge = 12, Body = 1.2f, Chin = 0.3f;

    /// <param name="wall">The colour behind the speaker.</param>
    /// <param name="size">How wide the window is.</param>
    public static Node Add(Node parent, SkeletonData speaker, Color wall, Vector2 at, float size, int order)
    {
        var node = new Node($"window of {speaker.Name}", parent) { LocalPosition = new(at, 0) };
        node.Add<SortingGroup>(group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, order));
        node.Picture(Bubble(Color.White, size), default);
        var inside = Bubble(wall, size - (2 * Edge));
        node.Picture(inside, default, order: 1);
        node.Add<SpriteMask>(mask => mask.Sprite = new Sprite(inside));
        // Hats count, too: the head has its place, not the feet.
        var figure = node.Figure(speaker, default, order: 2, height: size * Body);
        figure.Masking = Masking.Inside;
        figure.Node.LocalPosition = new(0, (-size * Chin) - (figure.Bone("head").Position.Y - figure.Node.Position.Y), 0);
        return node;
    }

    private static Picture Bubble(Color color, float size) => Picture.Draw($"Bubble of a speaker {color} {size}", size, size, p => p.Fill(Shape.Circle(size / 2), color));
}
