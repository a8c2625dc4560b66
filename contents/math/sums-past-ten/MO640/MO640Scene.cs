namespace Tovana.Contents.Math.MO640;

/// <summary>An alien collects stars all over the earth. Its saucer leans to the right, until two stars on the left have as much as the one there.</summary>
public sealed class MO640Scene : Lecture
{
    private const float SaucerY = 60, TrayY = -415, StarsApart = 330;

    /// <summary>The sum on the saucer, the stars to choose from, and where it has come to.</summary>
    private static readonly (string Sum, int[] Stars, Backdrop Where, Color Saucer)[] s_stops =
    [
        ("1 + 3 = 4", [3, 5, 1], Backdrops.CropField.At(Daytime.Evening), Colors.Purple),
        ("2 + 4 = 6", [2, 5, 4], Backdrops.Street.At(Daytime.Night), Colors.Blue),
        ("2 + 5 = 7", [4, 2, 5], Backdrops.Castle.At(Daytime.Evening), Colors.Red),
        ("4 + 5 = 9", [5, 3, 4], Backdrops.Mountainside.At(Daytime.Night), Colors.Green),
        ("5 + 3 = 8", [4, 5, 3], Backdrops.FloatingIslands.At(Daytime.Evening), Colors.Orange),
    ];

    public override IEnumerable<string> Sums => s_stops.Select(static stop => stop.Sum);

    public override IEnumerable<int> Numbers => s_stops.SelectMany(static stop => stop.Stars).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0x5A4E9C));
        foreach (var (i, stop) in s_stops.Index())
            scene.Stage<MO640_Stage>(stage =>
            {
                stop.Where.AddTo(stage.Node);
                stage.task = MO640_SoundKey.Task[i];
                stage.alien = MO640_Alien.Add(stage.Node, new(0, SaucerY), stop.Sum, stop.Saucer);
                stage.stars = [.. Game.Current.Random.Shuffle(stop.Stars).Zip(Arrange.Row(stop.Stars.Length, StarsApart), (number, at) => MO640_Star.Add(stage.Node, number, at + new Vector2(0, TrayY)))];
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }
}
