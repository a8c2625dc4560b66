namespace Tovana.Contents.Math.MM646.Scripts;

/// <summary>The same with friends, who are too tall for a ruler: a measuring tape runs up a post.</summary>
public sealed class MM646_Stage2 : MM646_Stage1
{
    /// <summary>One sees from near how the tape runs up, and all again while they are told of.</summary>
    private static readonly CameraStop[] s_way = [new(new(-150, -100), 440, Seconds: 0.5f), new(new(-150, 100), 440, Seconds: 1.5f), new(Vector2.Zero, Seconds: 0.6f)];

    protected override async Task Prepare()
    {
        Game.Screen.MainCamera!.Tour(s_way, Visit).Forget();
        SoundLoader.PlaySfxFromKey(MM646_SoundKey.mm646_line_measure);
        // Beyond the last mark, so that the case leaves the numbers free.
        await ruler.RunTo((ruler.Look.Marks + 0.5f) * ruler.Look.Step, 2);
    }
}
