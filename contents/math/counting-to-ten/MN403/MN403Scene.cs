namespace Tovana.Contents.Math.MN403;

/// <summary>A picture book with three or four animals of a kind on each page.</summary>
[SoundsOf(typeof(PictureBook))]
public sealed class MN403Scene : Lecture
{
    private static readonly (Backdrop Place, string Animal, int Count, float Ground, float Height)[] s_pages =
    [
        (Backdrops.Room, "cat", 3, -330, 300),
        (Backdrops.Cave, "tiger", 3, -330, 320),
        (Backdrops.IceFloes, "penguin", 4, -330, 330),
        (Backdrops.Park.In(Season.Spring), "bird", 4, -320, 260),
        (Backdrops.Meadow.In(Season.Autumn), "elephant", 3, -340, 380),
        (Backdrops.FarmYard, "sheep", 4, -330, 290),
    ];

    protected override void Build() => PictureBook.Bind<MN403>(Code, MN403_SoundKey.mn401_02_stageclear, s_pages.Select(static page =>
    {
        var animal = Animals.Get(page.Animal);
        var size = MathF.Min(page.Height / animal.Bounds.Height, 330 / animal.Bounds.Width);
        // They stand as in life, one a little behind the other.
        return (page.Place, Arrange.Row(page.Count, 1080f / page.Count).Select((at, i) => (animal, new Vector2(at.X + 110, Feet(page.Place, page.Ground, at.X, i % 2 * 90)), size)).ToArray());
    }));

    private static float Feet(Backdrop place, float ground, float x, float behind) =>
        MathF.Min(ground + behind, (place.GroundAt(x) ?? ground + behind) - 80);
}
