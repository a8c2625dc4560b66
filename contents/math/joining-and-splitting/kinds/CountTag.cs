namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>Says how many there are of a kind: its picture, and the number beside it.</summary>
public sealed class CountTag : Component
{
    private const float Height = 150, NumberY = 4, RollBy = 62, RollSeconds = 0.35f;

    private TextRenderer _number = null!;

    /// <param name="kind">What is counted; null for all together.</param>
    public static CountTag Add(Node parent, Picture? kind, Vector2 at, int order)
    {
        var tag = parent.Picture(s_ground, at, Height, order).Node.Add<CountTag>();
        if (kind is not null)
            tag.Node.Picture(kind, new(-58, 4), 88 * MathF.Min(1, kind.Size.Y / kind.Size.X), order + 1);
        tag._number = tag.Node.Words("0", new(kind is null ? 0 : 52, NumberY), 100, Colors.Ink, order + 1);
        return tag;
    }

    public void Show(int number) => Write($"{number}");

    public void Ask() => Write("?");

    /// <summary>Where it asked, the number comes to light.</summary>
    public void Reveal(int number, float seconds)
    {
        _number.Text = $"{number}";
        _number.ExSetAlpha(0);
        _number.FadeTo(1, seconds);
        Node.Pulse(1.2f);
    }

    /// <summary>No more will come.</summary>
    public void ShowFull() => _number.Style = _number.Style with { Color = Colors.Purple };

    private void Write(string text)
    {
        if (Node.IsActive && int.TryParse(_number.Text, out var before) && int.TryParse(text, out var now) && now != before)
            Roll(text, System.Math.Sign(now - before) * RollBy);
        else
            _number.Text = text;
        Node.Pulse(1.2f);
    }

    /// <summary>The old number makes room for the next.</summary>
    private void Roll(string text, float way)
    {
        var old = _number;
        _number = Node.Words(text, old.Node.LocalPosition.AsVector2() with { Y = NumberY - way }, 100, Colors.Ink, old.SortingOrder);
        _number.Style = old.Style;
        _number.ExSetAlpha(0);
        _number.FadeTo(1, RollSeconds);
        _number.Node.MoveLocalYTo(NumberY, RollSeconds).Ease(Ease.OutBack);
        old.FadeTo(0, RollSeconds / 2);
        old.Node.MoveLocalYTo(NumberY + way, RollSeconds).OnComplete(old.Node.Destroy);
    }

    private static readonly Picture s_ground = Picture.Draw("ground of a count", 270, Height, static p =>
    {
        var card = Craft.Box(0, 4, 246, 126, 36);
        p.Lift(card);
        p.Fill(card, Colors.Yellow);
        p.Fill(Craft.Box(0, 4, 228, 108, 28), Color.Rgb(0xD8ECFF));
    });
}
