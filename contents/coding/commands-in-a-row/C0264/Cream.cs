namespace Tovana.Contents.Coding.C0264;

/// <summary>One of the two creams that the child stirs, and then puts onto its biscuits.</summary>
/// <param name="Topping">What it tastes of.</param>
internal sealed record Cream(Color Color, Color Sign, Picture Topping)
{
    public static Cream Strawberry { get; } = new(Color.Rgb(0xFF9EBB), Colors.Red, Pictures.Get("strawberry"));

    public static Cream Chocolate { get; } = new(Color.Rgb(0x8A5A3C), Colors.Brown, Pictures.Get("chocolate-bar"));

    public override string ToString() => Topping.Name;
}
