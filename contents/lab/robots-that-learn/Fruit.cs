namespace Tovana.Contents.Exp;

/// <summary>A kind of fruit, ripe and unripe.</summary>
internal sealed record Fruit(string Name, Picture Ripe, Picture Unripe, Color Basket)
{
    public static Fruit Apple { get; } = new("apple", Pictures.Get("red apple"), Pictures.Get("green apple"), Colors.Red);
    public static Fruit Persimmon { get; } = new("persimmon", Things.Persimmon(), Things.Persimmon(isRipe: false), Colors.Orange);

    /// <summary>With an edge, so that green fruit is seen on green grass.</summary>
    public Picture Look(bool isRipe) => (isRipe ? Ripe : Unripe).Sticker(Color.White);
}
