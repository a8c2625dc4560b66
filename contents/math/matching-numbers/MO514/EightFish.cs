namespace Tovana.Contents.Math.MO514.Scripts;

/// <summary>Eight little fish in a row. Those that the child has seen have their colours, the others are still pale: they can be counted.</summary>
public sealed class EightFish : Component
{
    public const int All = 8;

    private const float Apart = 82, FishHeight = 46, PlateHeight = 92;
    private const float Pale = 0.4f;

    private readonly List<SpriteRenderer> _fish = [];

    public static EightFish Make(Node stage, Vector2 place, SkeletonData fish)
    {
        var row = new Node("eight fish", stage) { LocalPosition = new(place, 0) }.Add<EightFish>();
        row.Node.Picture(s_plate, Vector2.Zero, PlateHeight, order: 60);
        var picture = Picture.Draw($"little {fish.Name}", 300, 200, p => p.At(Matrix3x2.CreateTranslation(0, -80), p => new Skeleton(fish).Draw(p, Color.White)));
        for (var i = 0; i < All; i++)
        {
            row._fish.Add(row.Node.Picture(picture, new((i - ((All - 1) / 2f)) * Apart, 0), FishHeight, order: 61));
            row._fish[i].Color = Color.White.WithAlpha(Pale);
        }
        return row;
    }

    /// <summary>Gives some more of them their colours.</summary>
    public void Show(int from, int count)
    {
        foreach (var fish in _fish.Skip(from).Take(count))
        {
            fish.Color = Color.White;
            fish.Node.Pulse(1.4f);
        }
    }

    private static readonly Picture s_plate = Picture.Draw("plate for eight fish", (All * Apart) + 30, PlateHeight, static p =>
        p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new((All * Apart) + 30, PlateHeight)), PlateHeight / 2), Color.White.WithAlpha(0.85f)));
}
