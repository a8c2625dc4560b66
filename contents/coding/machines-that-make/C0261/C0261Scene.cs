namespace Tovana.Contents.Coding.C0261;

/// <summary>Four trays come out of the oven. The baker wants to know how much she has baked of some kinds.</summary>
public sealed class C0261Scene : ChartScene
{
    private const float ChartX = 490, ChartY = 125, Cell = 64, BakerSize = 1.1f, Feet = -215, OvenX = -110, OvenY = -112, OvenHeight = 410;

    /// <summary>As large as the oven, and only its window shines.</summary>
    private static readonly Picture s_light = Picture.Draw("oven light", 360, 440, static p => p.Fill(Craft.Box(0, -26, 216, 150, 18), Color.Rgb(0xFFC447, 0.62f)));

    private static readonly Baked
        s_croissant = new("croissant", Colors.Orange, C0261_SoundKey.Croissant), s_pretzel = new("pretzel", Colors.Red, C0261_SoundKey.Pretzel),
        s_biscuit = new("cookie", Colors.Blue, C0261_SoundKey.Biscuit), s_pie = new("pie", Colors.Purple, C0261_SoundKey.Pie),
        s_baguette = new("baguette bread", Colors.Green, C0261_SoundKey.Baguette), s_bread = new("bread", Colors.Brown, "");

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Kitchen, Colors.Red, Color.Rgb(0xD9A066), [(s_croissant, 3)], (s_pretzel, 3),
            new(C0261_SoundKey.Task1, C0261_SoundKey.Wrong1, C0261_SoundKey.NarStage1Analysis, C0261_SoundKey.Praise1)),
        new(Backdrops.Cafe, Colors.Blue, Color.Rgb(0xB98263), [(s_pie, 2), (s_biscuit, 4)], (s_bread, 2),
            new(C0261_SoundKey.Task2, C0261_SoundKey.Wrong2, C0261_SoundKey.NarStage2Analysis, C0261_SoundKey.Praise2)),
        new(Backdrops.Kitchen.In(Season.Autumn), Colors.Green, Color.Rgb(0xC99B6B), [(s_pretzel, 3), (s_croissant, 5)], (s_baguette, 2),
            new(C0261_SoundKey.Task3, C0261_SoundKey.Wrong3, C0261_SoundKey.NarStage3Analysis, C0261_SoundKey.Praise3)),
        new(Backdrops.Shop, Colors.Yellow, Color.Rgb(0xC58A8A), [(s_pie, 1), (s_baguette, 3), (s_pretzel, 5)], (s_bread, 2),
            new(C0261_SoundKey.Task4, C0261_SoundKey.Wrong4, C0261_SoundKey.NarStage4Analysis, C0261_SoundKey.Praise4)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C0261Stage>(stage =>
            {
                round.Place.AddTo(stage.Node);
                var oven = Things.Oven(color: round.Oven);
                stage.ovenDoor = stage.Node.Figure(Rigs.Opener(oven, Things.Oven(isOpen: true, round.Oven), OvenHeight), new(OvenX, OvenY), order: 5);
                stage.ovenDoor.State.Set(0, "closed", loop: true);
                stage.ovenLight = stage.ovenDoor.Node.Picture(s_light, new(0, OvenHeight * (0.5f - oven.Foot)), OvenHeight, order: 6);
                stage.steamParticle = stage.Node.Effect(Particles.Smoke, "steam", new(OvenX, OvenY + OvenHeight - 60));
                (stage.steamParticle.SortingLayer, stage.steamParticle.SortingOrder) = (SortingLayers.Object, 6);
                stage.pickParticle = stage.Node.Effect(Particles.Twinkle, order: 210);
                stage.Node.AddTabletop(round.Table, order: 10);
                var tray = new Tray(stage.Node);
                (stage.tray, stage.hands) = (tray.Node, tray.Hands);
                stage.Chart(new(ChartX, ChartY), new(Cell: Cell, HasPictures: i < 2),
                    [.. round.Wanted.Select(one => new Kind(one.Kind.Look, one.Kind.Color, tray.Add(one.Kind.Look, one.Count), one.Kind.Name))]);
                stage.chart.Node.Get<SpriteRenderer>()!.OnPosts();
                stage.others = tray.Add(round.Others.Kind.Look, round.Others.Count);
                // She stands behind her table.
                stage.guides = [VisualGuideObject.Add<VisualGuideObject>(stage.Node, Guests.Get("baker"), new(-540, Feet), BakerSize, order: 7, bubbleAt: new(215, 330))];
                stage.guides[0].besideChart = new(160, Feet);
                stage.greeting = i == 0 ? C0261_SoundKey.NarLectureIntroduce : "";
                (stage.task, stage.wrong, stage.analysis, stage.praise) = round.Lines;
            });
    }

    /// <param name="Name">The key of what the baker calls it.</param>
    private sealed record Baked(string Picture, Color Color, string Name)
    {
        public Picture Look => Pictures.Get(Picture);
    }

    private sealed record Lines(string Task, string Wrong, string Analysis, string Praise);

    private sealed record Round(Backdrop Place, Color Oven, Color Table, (Baked Kind, int Count)[] Wanted, (Baked Kind, int Count) Others, Lines Lines);
}
