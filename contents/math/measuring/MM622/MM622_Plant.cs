namespace Tovana.Contents.Math.MM622.Scripts;

/// <summary>A plant with one vegetable, which grows longer with all that the child gives to it.</summary>
public sealed class MM622_Plant : Component
{
    private const float StepLength = 64, Shortest = 125, GrowSeconds = 0.6f;

    public PlantSpot spot = null!;

    /// <summary>How large the plant is drawn.</summary>
    public float size = 1;

    /// <summary>Draws the vegetable in any length, lying.</summary>
    public Func<float, Picture> crop = null!;

    /// <summary>So many steps long is the vegetable.</summary>
    public int Length { get; private set; }

    public async Task Grow()
    {
        Length++;
        // A short one is a long one, only smaller: else its leaves would cover it.
        var (length, drawn) = (Length * StepLength, MathF.Max(Shortest, Length * StepLength));
        var hanging = Hanging(crop(drawn));
        spot.Plant.ChangeFruits(hanging, hanging.Size.Y * length / drawn / size);
        if (spot.Plant.Fruits.Count == 0)
        {
            var bearing = spot.Plant.Bear(1);
            HangNear();
            await bearing;
            return;
        }
        HangNear();
        SoundLoader.PlaySfxFromKey(MM622_SoundKey.Grow);
        var fruit = spot.Plant.Fruits[0];
        var scale = fruit.LocalScale;
        await fruit.ScaleTo(scale, GrowSeconds).From(scale * new Vector3(1, (Length - 1f) / Length, 1)).Ease(Ease.OutBack).Finished(Lifetime.Token);
    }

    /// <summary>What hangs alone hangs at the stem itself.</summary>
    private void HangNear()
    {
        var fruit = spot.Plant.Fruits[0];
        fruit.LocalPosition = fruit.LocalPosition with { X = fruit.LocalPosition.X * 0.55f };
    }

    /// <summary>The stalk comes to the upper end.</summary>
    private static Picture Hanging(Picture lying) =>
        Picture.Draw($"hanging {lying}", lying.Size.Y, lying.Size.X, p => p.At(Craft.Turned(0, 0, -90), lying.Draw));
}
