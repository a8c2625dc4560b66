namespace Tovana.Stock;

/// <summary>A kind of plant: how it looks in each step from the seed to its full height, and where its fruits hang.</summary>
/// <param name="Name">What it is called.</param>
/// <param name="Tall">How high it grows.</param>
/// <param name="Wide">How wide it is then.</param>
/// <param name="Draw">Draws what is seen above the ground, which is at 0: how high it is, and how much of its growth is done.</param>
/// <param name="Crop">What one has in the hand after the harvest.</param>
/// <param name="Fruit">One of its fruits as it hangs there; null where nothing hangs.</param>
/// <param name="FruitLength">How long that is on a grown plant.</param>
public sealed record PlantKind(string Name, float Tall, float Wide, Action<Painter, float, float> Draw, Func<Picture> Crop, Func<Picture>? Fruit = null, float FruitLength = 70)
{
    /// <summary>In how many steps it grows.</summary>
    public const int Steps = 6;

    /// <summary>How many fruits it can bear.</summary>
    public const int MostFruits = 6;

    private const float Seed = 34, Sprout = 0.2f;

    /// <summary>How high it is in a step; the seed lies below its little hill.</summary>
    public float HeightAt(int step) => step == 0 ? Seed : Tall * float.Lerp(Sprout, 1, (step - 1f) / (Steps - 1));

    /// <summary>It stands on the lower edge of the picture.</summary>
    public Picture At(int step)
    {
        var height = HeightAt(step);
        return Picture.Draw($"{Name} {step}", Wide, height, p => p.At(0, -height / 2, p =>
        {
            if (step == 0)
                Hill(p);
            else
                Draw(p, height, step / (float)Steps);
        }));
    }

    /// <summary>Where a fruit hangs from, seen from the foot of the plant: they begin above, and change sides.</summary>
    public Vector2 FruitAt(int fruit, int step) => FruitAt(fruit, Wide, HeightAt(step), step / (float)Steps);

    internal static Vector2 FruitAt(int fruit, float wide, float height, float share) =>
        new((fruit % 2 == 0 ? 1 : -1) * wide * (0.15f + (0.16f * share)), height * (0.87f - (fruit / 2 * 0.27f) - (fruit % 2 * 0.04f)));

    /// <summary>On a small plant fruits are small, too.</summary>
    public float FruitLengthAt(int step) => FruitLength * MathF.Max(0.5f, HeightAt(step) / Tall);

    private static void Hill(Painter p)
    {
        p.Fill(Shape.Ellipse(new(-46, -16, 92, 40)), Color.Rgb(0x7E5233));
        p.Fill(Shape.Ellipse(new(-13, 8, 26, 18)), Color.Rgb(0xF3DDA8));
    }
}
