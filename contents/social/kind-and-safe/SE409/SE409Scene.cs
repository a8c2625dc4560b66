using Tovana.Contents.Social.SE608;

namespace Tovana.Contents.Social.SE409;

/// <summary>Vezo and Vovev hide toys in a room, where two wardrobes stand.</summary>
public sealed class SE409Scene : SE608Scene
{
    private static Furniture Chest { get; } = new(Things.Chest(), Things.Chest(isOpen: true), 330);
    private static Furniture Sofa { get; } = new(Things.Sofa(Colors.Red), null, 245);

    protected override IReadOnlyList<Backdrop> Where => [Backdrops.Bedroom, Backdrops.EmptyRoom, Backdrops.EmptyRoom.At(Daytime.Evening)];

    protected override (SkeletonData First, SkeletonData Second) Friends => (Cast.Vezo, Cast.Vovev);

    protected override IEnumerable<Round> Rounds
    {
        get
        {
            var (blue, yellow) = (Wardrobe(Colors.Blue), Wardrobe(Colors.Yellow));
            return
            [
                new(true, "bear", SE409_SoundKey.narr_3, SE409_SoundKey.narr_7, Basket, Sofa, Box),
                new(false, "rocket", SE409_SoundKey.narr_10, SE409_SoundKey.narr_13, Sofa, Basket, Box),
                new(true, "drum", SE409_SoundKey.narr_14, SE409_SoundKey.narr_15, blue, yellow, Basket),
                new(false, "robot", SE409_SoundKey.narr_16, SE409_SoundKey.narr_17, yellow, blue, Box),
                new(true, "volleyball", SE409_SoundKey.narr_18, SE409_SoundKey.narr_19, Box, Basket, Sofa),
                new(false, "locomotive", SE409_SoundKey.narr_20, SE409_SoundKey.narr_21, Chest, Sofa, Box),
            ];
        }
    }

    private static Furniture Wardrobe(Color color) => new(Things.Wardrobe(color: color), Things.Wardrobe(isOpen: true, color), 400, SE409_SoundKey.drawerOpen);
}
