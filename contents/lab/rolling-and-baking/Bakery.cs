namespace Tovana.Contents.Exp;

/// <summary>Where a hundred cupcakes have to be made in one day, for the summer party: the bakery of Brad the baker.</summary>
internal static class Bakery
{
    /// <summary>He speaks with the voice of a man.</summary>
    public static SkeletonData Brad { get; } = Cast.Of(Guests.LookOf("shopkeeper") with
    {
        Name = "baker man",
        Hair = Color.Rgb(0xC9683A),
        Scarf = Colors.Red,
        Trousers = Color.Rgb(0x5B7FC4),
        Build = new(Width: 1.15f, Legs: 1.15f, Head: 0.95f) { Limbs = 0.95f },
        Manner = Manner.Cosy,
    });

    /// <summary>The first one that he has made himself, as in the recipe.</summary>
    public static Picture FirstCupcake { get; } = CupcakePictures.Whole(Flavour.Strawberry, Cream.Vanilla, sweet: Pictures.Get("strawberry"));

    /// <summary>Where the dough is made, and the cream.</summary>
    public static Backdrop Kitchen => Backdrops.Kitchen;

    /// <summary>Where the machine stands.</summary>
    public static Backdrop Hall => Backdrops.ConveyorHall;
}
