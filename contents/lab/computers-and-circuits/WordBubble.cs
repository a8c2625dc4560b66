namespace Tovana.Contents.Exp;

/// <summary>A bubble with a new word, which is there as long as somebody says it. Two drops come first, from below.</summary>
public sealed class WordBubble : Component
{
    private const float Letters = 78, LetterWidth = 44, Room = 130, Height = 150, Corner = 45, Shadow = 24;
    private const float DropSeconds = 0.4f, SecondsApart = 0.2f, GrowSeconds = 0.3f, SettleSeconds = 0.1f, Swelling = 1.1f;

    /// <summary>How large the drops are, and how far below the middle.</summary>
    private static readonly (float Radius, Vector2 At)[] s_drops = [(10, new(12, -118)), (16, new(0, -94))];

    private IReadOnlyList<Node> _drops = [];
    private Node _bubble = null!;

    /// <param name="text">The key of the word.</param>
    public static WordBubble Add(Node parent, string text, Vector2 at, int order)
    {
        var word = Game.Current.Locales.Text(text);
        var node = new Node("bubble with a word", parent) { LocalPosition = new(at, 0), IsSwitchedOn = false };
        return node.Add<WordBubble>(own =>
        {
            own._drops = [.. s_drops.Select(drop => node.Picture(White(new(2 * drop.Radius), drop.Radius), drop.At, order: order).Node)];
            own._bubble = node.Picture(White(new((word.Length * LetterWidth) + Room, Height), Corner), default, order: order).Node;
            own._bubble.Words(word, new(0, 4), Letters, Colors.Ink, order + 1);
        });
    }

    /// <summary>Comes with the line that has the word, and goes with it.</summary>
    public async Task During(Task line)
    {
        SoundLoader.PlaySfxFromKey(Laptop_SoundKey.e0561_bubble_01);
        Come();
        await line;
        Exp_TweenAni.ObjectHideTween(Node);
    }

    private void Come()
    {
        Game.Tweens.Kill(Node);
        (Node.IsSwitchedOn, Node.LocalScale) = (true, Vector3.One);
        foreach (var (i, drop) in _drops.Index())
            Grow(drop, 1, DropSeconds, i * SecondsApart).Ease(Ease.Linear);
        Grow(_bubble, Swelling, GrowSeconds, _drops.Count * SecondsApart).Ease(Ease.OutQuad).OnComplete(() => _bubble.ScaleTo(1, SettleSeconds).Ease(Ease.OutQuart));
    }

    private static ValueTween<Vector3> Grow(Node piece, float size, float seconds, float after)
    {
        piece.Game.Tweens.Kill(piece);
        piece.LocalScale = Vector3.Zero;
        return piece.ScaleTo(size, seconds).After(after);
    }

    private static Picture White(Vector2 size, float corner) => Picture.Draw($"piece of a bubble {size}", size.X + (2 * Shadow), size.Y + (2 * Shadow), p =>
    {
        var shape = Craft.Box(0, 0, size.X, size.Y, corner);
        p.Lift(shape);
        p.Fill(shape, Color.White);
    });
}
