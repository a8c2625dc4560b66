/*
 * Draws the tree that is climbed and prepares the chest at its top, both as a still picture in the
 * branches and as a figure that opens to show gold, along with a burst of coins.
 */
namespace Tovana.Contents.Math.MO662;

/// <summary>The big tree: stairs lead up to a treasure chest between its branches.</summary>
internal static class TreasureTree
{
    private const float Width = 520, Height = 1080;

    public static SkeletonData Chest { get; } = Rigs.Opener(Things.Chest(), FullOfGold(), height: 330);

    public static ParticleSettings Gold { get; } = Particles.Burst with { Looks = [Things.Coin()], Colors = [Color.White] };

    public static Picture Tree { get; } = Picture.Draw("treasure tree", Width, Height, static p =>
    {
        var (bark, leaf) = (Color.Rgb(0x8A5A3B), Color.Rgb(0x3F8F4A));
        // The trunk reaches from -600 to 480, so its foot runs past the picture's lower edge at
        // -540 and its top ends among the leaves drawn next.
        p.Solid(Craft.Box(0, -60, 190, Height, 20), bark, 14);
        foreach (var (x, y) in new[] { (-62, -330), (64, -180), (-60, 20), (66, 130) })
            p.Fill(Craft.Box(x, y, 12, 70, 6), bark.Darker(0.18f));
        foreach (var (x, y, radius) in new[] { (-150, 470, 90), (150, 465, 95), (0, 500, 130), (-85, 400, 70), (95, 395, 75), (-185, 535, 70), (190, 535, 70) })
            p.Fill(Shape.Circle(new(x, y), radius), leaf);
        foreach (var (x, y, radius) in new[] { (-130, 500, 60), (125, 500, 62), (0, 540, 90) })
            p.Fill(Shape.Circle(new(x, y), radius), leaf.Lighter(0.12f));
        // Steps lie 62 apart from -500, the last at 244, which leads up to the platform at 292.
        // Both numbers move together.
        p.Stairs(-500, 280);
        p.Platform(292, 350, 190);
        // Drawn last, so that neither leaves nor railing cover the chest.
        p.At(Craft.Turned(0, 372, 0, 0.5f), static p => p.Draw(Things.Chest(), Rect.Around(Vector2.Zero, new(310))));
    });

    /// <summary>Open, with a heap of coins.</summary>
    private static Picture FullOfGold()
    {
        // The coins go between the two halves, so the front wall hides the lower part of the heap.
        var (back, front) = (Things.Chest(isOpen: true, Depth.Back), Things.Chest(isOpen: true, Depth.Front));
        return Picture.Draw("chest full of gold", back.Size.X, back.Size.Y, p =>
        {
            var whole = Rect.Around(Vector2.Zero, back.Size);
            p.Draw(back, whole);
            // Listed roughly from the top row down, so that nearer coins overlap those behind.
            foreach (var (x, y) in new[] { (-36, 58), (34, 60), (-72, 36), (0, 46), (72, 36), (-92, 14), (-46, 16), (0, 14), (46, 16), (92, 14) })
                p.Draw(Things.Coin(), Rect.Around(new(x, y), new(64)));
            p.Draw(front, whole);
        });
    }
}
