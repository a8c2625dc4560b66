namespace Tovana.Contents.Exp.E0363;

/// <summary>What the second machine sticks on each cupcake: a strawberry, or a piece of chocolate.</summary>
internal static class Sweets
{
    public static IReadOnlyDictionary<Flavour, Picture> All { get; } = new Dictionary<Flavour, Picture>
    {
        [Flavour.Chocolate] = Pictures.Get("chocolate-bar"),
        [Flavour.Strawberry] = Pictures.Get("strawberry"),
    };

    /// <summary>A cupcake as the machines make it.</summary>
    public static Picture Decorated(Flavour flavour) => CupcakePictures.Whole(flavour, flavour == Flavour.Chocolate ? Cream.Vanilla : Cream.Strawberry, sweet: All[flavour]);
}
