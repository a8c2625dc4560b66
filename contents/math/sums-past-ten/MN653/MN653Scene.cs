namespace Tovana.Contents.Math.MN653;

/// <summary>Four trains carry boxes that count in tens or in hundreds. Three boxes of each are missing.</summary>
public sealed class MN653Scene : Lecture
{
    private const float RailsY = -150, TrayY = -405, ItemsX = 165, ItemsApart = 245, FriendHeight = 320;

    private static readonly Trip[] s_trips =
    [
        new(10, [3, 6, 8], [60, 30, 85, 80], Cast.Vezo, Backdrops.Meadow.In(Season.Spring), "red",
            new(MN653_SoundKey.kr_mn653_na3_01, MN653_SoundKey.kr_mn653_na3_03, MN653_SoundKey.kr_mn474_mini_02, MN653_SoundKey.kr_mo412_mn_01_a, [MN653_SoundKey.kr_com_mn_14_01, MN653_SoundKey.kr_com_mn_17_02, MN653_SoundKey.kr_com_mn_01])),
        new(100, [2, 5, 9], [500, 900, 200, 250], Cast.Vezez, Backdrops.CropField.In(Season.Autumn), "blue",
            new(MN653_SoundKey.kr_mn653_na3_05, MN653_SoundKey.kr_mn653_na3_06, MN653_SoundKey.kr_mn653_po_02, MN653_SoundKey.kr_mn653_po_05, [MN653_SoundKey.kr_l_pc_02_01, MN653_SoundKey.FoxStep, MN653_SoundKey.FoxDone])),
        new(10, [4, 5, 9], [90, 45, 50, 40], Cast.Komi, Backdrops.SnowField, "green",
            new(MN653_SoundKey.kr_mn653_na3_08, MN653_SoundKey.kr_mn653_na3_03, MN653_SoundKey.kr_mn653_kko_02, MN653_SoundKey.kr_mn653_kko_05_01, [MN653_SoundKey.CatRight, MN653_SoundKey.CatStep, MN653_SoundKey.CatDone])),
        new(100, [3, 7, 10], [700, 300, 1000, 110], Cast.Vovev, Backdrops.Mountainside.At(Daytime.Evening), "purple",
            new(MN653_SoundKey.kr_mn653_na3_09, MN653_SoundKey.kr_mn653_na3_06, MN653_SoundKey.kr_mn653_pk2_02, MN653_SoundKey.kr_mn653_pk2_05, [MN653_SoundKey.kr_com_pk_18_01, MN653_SoundKey.RabbitStep, MN653_SoundKey.RabbitDone])),
    ];

    public override IEnumerable<int> Numbers => s_trips.SelectMany(static trip => Enumerable.Range(1, MN653_Train.Length).Select(i => i * trip.Step).Concat(trip.Items)).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD3C4F2));
        foreach (var trip in s_trips)
            scene.Stage<MN653_Stage>(stage =>
            {
                trip.Where.AddTo(stage.Node);
                (stage.lines, stage.task) = (trip.Lines, trip.Lines.Task);
                stage.Node.Picture(s_rails, new(0, RailsY - 20), order: 5);
                stage.Node.Picture(s_fence, new(0, RailsY - 90), order: 25);
                stage.train = MN653_Train.Add(stage.Node, RailsY, trip.Step, trip.Missing, trip.Color);
                stage.driver = stage.Node.Figure(trip.Driver, new(-590, -505), height: FriendHeight, order: 30);
                stage.buttonRoot = new Node("tray", stage.Node) { LocalPosition = new(ItemsX, TrayY, 0) };
                stage.dragobject = [.. Game.Current.Random.Shuffle(trip.Items).Zip(Arrange.Row(trip.Items.Length, ItemsApart), (number, at) => MN653_Item.Add(stage.buttonRoot, number, at, Colors.Named(trip.Color)!.Value))];
                stage.clearEffect = stage.Node.Effect(Particles.Confetti, order: 70);
            });
    }

    private static readonly Picture s_rails = Picture.Draw("rails on gravel", 2600, 60, static p =>
    {
        p.Fill(Craft.Box(0, -6, 2600, 48, 0), Color.Rgb(0xC7BDAF));
        for (var x = -1280; x < 1300; x += 64)
            p.Fill(Craft.Box(x, -4, 40, 20, 4), Color.Rgb(0x8A6648));
        p.Fill(Craft.Box(0, 18, 2600, 12, 0), Color.Rgb(0x6B7288));
    });

    /// <summary>Between the rails and whoever waits there.</summary>
    private static readonly Picture s_fence = Picture.Draw("fence beside the rails", 2600, 100, static p =>
    {
        for (var x = -1260; x < 1300; x += 180)
            p.Solid(Craft.Box(x, 0, 20, 96, 8), Color.White.Darker(0.06f), 5);
        foreach (var y in new[] { -10, 24 })
            p.Solid(Craft.Box(0, y, 2600, 15, 6), Color.White, 4);
    });

    /// <param name="Step">How much more each box has than the one before.</param>
    /// <param name="Missing">Which boxes are missing, counted from 1.</param>
    /// <param name="Items">The numbers in the tray; one of them belongs nowhere.</param>
    private sealed record Trip(int Step, int[] Missing, int[] Items, SkeletonData Driver, Backdrop Where, string Color, MN653_Lines Lines);
}
