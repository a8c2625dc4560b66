using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Math.Measuring;

/// <summary>A dashed line that tells how high something reaches, and a sign with its measure.</summary>
public sealed class LevelLine : Component
{
    private const float Thickness = 9, SignHeight = 74, LetterSize = 50, ShowSeconds = 0.3f, Beside = 28, BeforeNumbers = 12;

    private SpriteRenderer _line = null!;
    private Node? _sign;
    private Color _color;
    private int _order;

    /// <summary>What <see cref="Tell"/> has shown last.</summary>
    public Node? Told => _sign;

    /// <summary>It begins at its place, and runs to the right.</summary>
    public static LevelLine Add(Node parent, Color color, int order)
    {
        var node = new Node("level", parent);
        return node.Add<LevelLine>(line =>
        {
            (line._color, line._order) = (color, order);
            line._line = new Node("dashes", node).Add<SpriteRenderer>(dashes =>
                (dashes.Sprite, dashes.Mode, dashes.Color, dashes.SortingLayer, dashes.SortingOrder) = (new Sprite(s_dash), SpriteMode.Tiled, color, SortingLayers.Object, order));
            line.Reach(0);
        });
    }

    /// <summary>Draws the line anew from a place in the world.</summary>
    public Task Draw(Vector2 from, float length, float seconds, CancellationToken token)
    {
        Node.Position = new(from, 0);
        return Tween.Between(0, length, seconds, Reach).On(Node).Finished(token);
    }

    /// <summary>Draws the line at how high so much stands in a glass. It ends before the numbers, which are to be read there.</summary>
    public Task DrawIn(MeasuringGlass glass, float amount, float seconds, CancellationToken token)
    {
        var left = (glass.Look.Width / 2) + Beside;
        return Draw(glass.LevelOf(amount).AsVector2() - new Vector2(left, 0), left + glass.Look.NumbersFrom - BeforeNumbers, seconds, token);
    }

    /// <summary>Shows a sign with a measure, held by its middle.</summary>
    public void Tell(string measure, Vector2 at, float size = 1)
    {
        _sign?.Destroy();
        var width = (measure.Length * LetterSize * 0.52f) + 50;
        _sign = new Node("measure", Node) { Position = new(at, 0) };
        _sign.Picture(Sign(width, _color), default, SignHeight, _order + 1);
        _sign.Words(measure, new(0, 3), LetterSize, Color.White, _order + 2);
        _sign.Appear(0.7f * size, size, duration: 1);
    }

    public void Clear()
    {
        Reach(0);
        _sign?.ExFadeActive(false, ShowSeconds);
        _sign = null;
    }

    private void Reach(float length)
    {
        _line.Enabled = length > 0;
        (_line.Size, _line.Node.LocalPosition) = (new(length, Thickness), new(length / 2, 0, 0));
    }

    private static readonly Picture s_dash = Picture.Draw("dash", 34, Thickness, static p => p.Fill(Craft.Box(-5, 0, 22, Thickness, 4), Color.White));

    private static Picture Sign(float width, Color color) => Picture.Draw($"sign with a measure {width:0} {color}", width, SignHeight, p => p.Solid(Craft.Box(0, 0, width - 4, SignHeight - 4, 26), color, 7));
}
