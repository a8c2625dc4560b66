namespace Tovana.Contents.Math.MN487;

/// <summary>A chest at the end of a long way. Out of it fly coins with the numbers at which one stopped.</summary>
public sealed class TreasureBox : Component
{
    private const float Height = 300, CoinSize = 130, Above = 470, MostApart = 150;

    private static readonly Picture s_coin = Picture.Draw("number coin", 120, 120, static p =>
    {
        p.Fill(Shape.Circle(60), Color.Rgb(0xE9A21B));
        p.Fill(Shape.Circle(52), Color.Rgb(0xFFD04A));
        p.Stroke(Shape.Circle(42), Color.Rgb(0xF3B52C), 5);
    });

    private static readonly Picture s_bubble = Picture.Draw("treasure bubble", 440, 440, static p =>
    {
        p.Fill(Shape.Circle(216), Color.Rgb(0xD8F6FF, 0.38f));
        p.Stroke(Shape.Circle(212), Color.White.WithAlpha(0.85f), 8);
        p.Fill(Shape.Ellipse(new(-140, 70, 90, 60)), Color.White.WithAlpha(0.8f));
    });

    private SkeletonRenderer _chest = null!;
    private SpriteRenderer? _bubble;

    public static TreasureBox Add(Node parent, Vector2 at, bool isInBubble = false)
    {
        var node = new Node("treasure", parent) { LocalPosition = new(at, 0) };
        return node.Add<TreasureBox>(box =>
        {
            box._chest = node.Figure(Rigs.Opener(Things.Chest(), Things.Chest(isOpen: true), Height), default, order: 8);
            box._bubble = isInBubble ? node.Picture(s_bubble, new(0, Height / 2), Height * 1.5f, order: 9) : null;
        });
    }

    /// <summary>The bubble bursts, if there is one, and the chest opens.</summary>
    public void PlayOpen()
    {
        _bubble?.Node.ScaleTo(1.3f, 0.2f);
        _bubble?.FadeTo(0, 0.2f);
        _chest.State.Set(0, "open");
    }

    /// <summary>Lets the coin of a number fly to its place among all of them.</summary>
    public void Throw(int number, int index, int count)
    {
        var coin = Node.Picture(s_coin, new(0, Height / 2), CoinSize, order: 70).Node;
        coin.Words($"{number}", new(0, 3), 62, Color.Rgb(0x7A4A08), order: 71);
        coin.JumpTo(Node.Position + new Vector3((index - ((count - 1) / 2f)) * MostApart, Above, 0), 120, 0.5f);
        coin.ScaleTo(1, 0.4f).From(new(0.3f));
    }
}
