namespace Tovana.Contents.Math.MS408;

/// <summary>A part of a round sheet of paper that folds about a line through the middle of the circle: one half of it stays, the other one turns over.</summary>
internal sealed class PaperFold : Component
{
    private const float Seconds = 0.7f;

    private Node _flap = null!, _face = null!, _back = null!;

    /// <param name="circle">Its middle is that of the whole circle.</param>
    /// <param name="radius">Of the circle.</param>
    /// <param name="axis">The direction of the line in degrees.</param>
    /// <param name="half">How many degrees of the circle lie on each side of the line.</param>
    /// <param name="front">What is seen of the sheet before it is folded.</param>
    /// <param name="back">The other side of the paper.</param>
    /// <param name="isLit">Whether its round edge shines.</param>
    /// <param name="order">From back to front.</param>
    public static PaperFold Add(Node circle, float radius, float axis, float half, Color front, Color back, bool isLit, int order)
    {
        var fold = new Node("fold", circle) { LocalAngles = new(0, 0, axis), IsSwitchedOn = false }.Add<PaperFold>();
        Sector(fold.Node, -half, front, order);
        fold._flap = new Node("flap", fold.Node);
        (fold._face, fold._back) = (Sector(fold._flap, half, front, order + 1), Sector(fold._flap, half, back, order + 1));
        fold._back.IsSwitchedOn = false;
        return fold;

        Node Sector(Node parent, float sweep, Color color, int layer)
        {
            var node = parent.Picture(Picture.Draw($"sector {radius} {sweep} {color}", 2 * radius, 2 * radius, p =>
            {
                var sector = Shape.Pie(Vector2.Zero, radius, 0, sweep);
                p.Fill(sector, color);
                p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(radius, 0)), color.Darker(0.12f), 3);
            }), default, 2 * radius, layer).Node;
            if (isLit)
                MS408_CircleCharacter.AddLight(node, radius, 0, sweep, layer);
            return node;
        }
    }

    /// <summary>Folds it, or lays it flat again.</summary>
    public Task Turn(bool isFolded) => Tween.Between(isFolded ? 0 : 1, isFolded ? 1 : 0, Seconds, share =>
    {
        _flap.LocalScale = new(1, MathF.Cos(share * MathF.PI), 1);
        (_face.IsSwitchedOn, _back.IsSwitchedOn) = (share < 0.5f, share >= 0.5f);
    }).On(Node).Ease(Ease.InOutSine).Finished(Lifetime.Token);
}
