namespace Tovana.Contents.Logic.Joining;

/// <summary>A form that two parts make together. Both have the origin of the whole; it is some 300 units large.</summary>
/// <param name="Way">From where they are joined each of them lies so far away: the first one so, the second one the other way.</param>
public sealed record JoinedForm(string Name, Shape First, Shape Second, Vector2 Way)
{
    public const float CardSize = 262;

    /// <summary>How large the whole is on its card.</summary>
    public const float OnCard = 0.66f;

    private const float Far = 1000;

    private static readonly Color s_answer = Color.Rgb(0x8B7FC7);

    public Shape Whole { get; } = First.Add(Second);

    /// <summary>Cuts a shape in two through its origin.</summary>
    /// <param name="degrees">How the cut is turned; it goes from top to bottom without.</param>
    /// <param name="apart">From one half to the other.</param>
    public static JoinedForm Halves(string name, Shape whole, float degrees = 0, float apart = 190)
    {
        var turn = Matrix3x2.CreateRotation(degrees * MathF.PI / 180);
        var side = Shape.Box(new(-Far, -Far, Far, 2 * Far)).Transform(turn);
        return new(name, whole.Common(side), whole.Cut(side), Vector2.Transform(new(-apart / 2, 0), turn));
    }

    /// <summary>Two forms of their own, which lie side by side until they are joined.</summary>
    public static JoinedForm Of(string name, Shape first, Shape second, float apart = 300) =>
        new(name, first, second, (new Vector2(-apart, 0) + second.Bounds.Center - first.Bounds.Center) / 2);

    /// <summary>The whole in the one colour that all answers have, on a card.</summary>
    public Picture ToCard() => Picture.Draw($"{Name} on a card", CardSize, CardSize, p =>
    {
        p.Draw(Things.Card("", null, CardSize, CardSize), Rect.Around(default, new(CardSize)));
        p.At(Matrix3x2.CreateScale(OnCard), p => p.Fill(Whole, s_answer));
    });
}
