namespace Tovana.Contents.Coding.C0561;

/// <summary>Crystals grow in fairy land. The child shows them to a fairy, who carries them into a chart whose bars lie.</summary>
public sealed class C0561Scene : ChartScene
{
    private const float ChartX = 482, ChartY = 60, Cell = 64, MushroomX = -95, MushroomFoot = -318, MushroomHeight = 190;

    private static readonly Round[] s_rounds =
    [
        new(Daytime.Day, [(EOrbColor.Red, 2)], (EOrbColor.Green, 3),
            new(C0561_SoundKey.Task1, C0561_SoundKey.Wrong1, C0561_SoundKey.NarStage1Analysis, C0561_SoundKey.C0561GuideStage1Clear)),
        new(Daytime.Day, [(EOrbColor.Blue, 3), (EOrbColor.Green, 1)], (EOrbColor.Violet, 3),
            new(C0561_SoundKey.Task2, C0561_SoundKey.Wrong2, C0561_SoundKey.NarStage2Analysis, C0561_SoundKey.C0561GuideStage2Clear)),
        new(Daytime.Evening, [(EOrbColor.Violet, 2), (EOrbColor.Red, 3)], (EOrbColor.Blue, 2),
            new(C0561_SoundKey.Task3, C0561_SoundKey.Wrong3, C0561_SoundKey.NarStage3Analysis, C0561_SoundKey.C0561GuideStage3Clear)),
        new(Daytime.Night, [(EOrbColor.Green, 1), (EOrbColor.Violet, 2), (EOrbColor.Blue, 4)], (EOrbColor.Red, 2),
            new(C0561_SoundKey.Task4, C0561_SoundKey.Wrong4, C0561_SoundKey.NarStage4Analysis, C0561_SoundKey.GuideLectureClearAni)),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Colors.Purple);
        foreach (var (i, round) in s_rounds.Index())
            scene.Stage<C0561Stage>(stage =>
            {
                Backdrops.FairyLand.At(round.Daytime).AddTo(stage.Node);
                var crystals = new Crystals(stage.Node);
                crystals.AddTree();
                stage.Chart(new(ChartX, ChartY), new(Cell: Cell, Lies: true, HasPictures: i < 2, HasNumbers: i >= 2),
                    [.. round.Wanted.Select(one => new Kind(Crystals.Icon(one.Color), Crystals.ColorOf(one.Color), crystals.Add(one.Color, one.Count)))]);
                stage.chart.Node.Get<SpriteRenderer>()!.OnPosts();
                stage.others = crystals.Add(round.Others.Color, round.Others.Count);
                stage.Node.Picture(Pictures.Get("mushroom"), new(MushroomX, MushroomFoot + (MushroomHeight / 2)), MushroomHeight, order: 8);
                var fairy = VisualGuideObject.Add<C0561GuideObject>(stage.Node, Guests.Get("fairy"), new(MushroomX, MushroomFoot + MushroomHeight - 14), 0.56f);
                var longest = stage.chart.Longest;
                // Below the end of the longest bar.
                (stage.guides, fairy.besideChart) = ([fairy], new(longest.CellAt(longest.Kind.Room - 1).X, -490));
                fairy.trailParticle = fairy.Node.Effect(Particles.FairyDust, "trail", new(0, 100));
                (fairy.trailParticle.SortingLayer, fairy.trailParticle.SortingOrder) = (SortingLayers.Object, 39);
                stage.mini = stage.Node.Figure(Cast.Vezo, new(352, -500), 0.6f, order: 35);
                (stage.glitter, fairy.hearts) = (stage.Node.Effect(Particles.Twinkle, order: 210), stage.Node.Effect(Particles.Hearts, order: 210));
                stage.intro = i == 0 ? C0561_SoundKey.NarLectureIntroduce : "";
                (stage.task, stage.wrong, stage.analysis, stage.clear) = round.Lines;
            });
    }

    private sealed record Lines(string Task, string Wrong, string Analysis, string Clear);

    private sealed record Round(Daytime Daytime, (EOrbColor Color, int Count)[] Wanted, (EOrbColor Color, int Count) Others, Lines Lines);
}
