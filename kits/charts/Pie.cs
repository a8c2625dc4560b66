namespace Tovana.Modules.Charts;

/// <summary>
/// A round chart: a slice for each thing, all equally large, so that one sees at once of what there is most. The slices come one by one, clockwise
/// from the top.
/// </summary>
public sealed class Pie : Component
{
    private const float SliceSeconds = 0.5f, FlashSeconds = 0.8f, ThinLine = 4;

    private SpriteRenderer _flash = null!;
    private ParticleSystem _shine = null!;

    /// <summary>In the order of their kinds, clockwise.</summary>
    public IReadOnlyList<PiePart> Parts { get; private set; } = [];

    /// <summary>Adds an empty pie, held by its middle.</summary>
    /// <param name="size">Of the pie without its plate, from side to side.</param>
    /// <param name="plate">What it lies on, a little larger than the pie; null is wood.</param>
    public static Pie Add(Node parent, Vector2 at, float size, IReadOnlyList<GraphKind> kinds, int order = 10, Picture? plate = null)
    {
        var pie = parent.Picture(plate ?? Plate(size), at, order: order).Node;
        var slices = kinds.Sum(static kind => kind.Room);
        pie.Picture(Empty(size, slices), default, order: order + 1);
        return pie.Add<Pie>(own =>
        {
            var first = 0;
            own.Parts = [.. kinds.Select(kind =>
            {
                var part = PiePart.Add(pie, kind, new(size, slices, first), order + 2);
                first += kind.Room;
                return part;
            })];
            own._flash = pie.Picture(Disc(size), default, order: order + 8);
            own._flash.Color = Color.White.WithAlpha(0);
            own._shine = pie.Effect(Particles.Stars, order: order + 9);
        });
    }

    /// <summary>All slices of a kind come, one after the other, with rising notes.</summary>
    /// <param name="served">Is told of each slice, from 0.</param>
    /// <param name="apart">From one slice to the next: so long that one can count along, if nothing is said.</param>
    public async Task Serve(PiePart part, Action<int> served, CancellationToken token, float apart = SliceSeconds)
    {
        while (!part.IsFull)
        {
            SoundLoader.PlaySfxFromKey(RisingNotes.Scale[Math.Min(part.Count, RisingNotes.Scale.Count - 1)]);
            served(part.Count);
            part.Serve();
            await Wait.Seconds(apart, token);
        }
    }

    /// <summary>Fills clockwise from the top, as often as one looks at it again. Each kind is one piece in the end.</summary>
    public async Task Fill(float seconds, CancellationToken token)
    {
        foreach (var part in Parts)
            part.Clear();
        var apart = seconds / Parts.Sum(static part => part.Kind.Room);
        foreach (var part in Parts)
        {
            while (!part.IsFull)
            {
                part.Serve(popSeconds: 0);
                await Wait.Seconds(apart, token);
            }
        }
        foreach (var part in Parts)
            part.Join();
    }

    /// <summary>The pie flashes up, and then each kind is one piece with one picture.</summary>
    public async Task Finish(CancellationToken token)
    {
        await _flash.FadeTo(1, FlashSeconds).Finished(token);
        foreach (var part in Parts)
            part.Join();
        SoundLoader.PlaySfxFromKey(Chart_SoundKey.PieFull);
        _shine.PlayOnce(Node.Position);
        await _flash.FadeTo(0, FlashSeconds).Finished(token);
    }

    private static Picture Plate(float size) => Picture.Draw($"plate of a pie {size}", size + 90, size + 90, p => p.Solid(Shape.Circle((size / 2) + 34), Colors.Wood.Sunny(0.25f), 10));

    private static Picture Disc(float size) => Picture.Draw($"pie disc {size}", size, size, p => p.Fill(Shape.Circle(size / 2), Color.White));

    /// <summary>One sees how many slices are to come.</summary>
    private static Picture Empty(float size, int slices) => Picture.Draw($"empty pie {size} {slices}", size, size, p =>
    {
        p.Fill(Shape.Circle(size / 2), Color.Rgb(0xFFFDF6));
        for (var i = 0; i < slices; i++)
            p.Stroke(Shape.Polygon(Vector2.Zero, PieCut.On(i * 360f / slices, size / 2)), Colors.Wood.Lighter(0.55f), ThinLine);
    });
}
