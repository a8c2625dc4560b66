namespace Tovana.Contents.Coding.C0064;

/// <summary>It has rained, and now the evening sun is there. Vezo goes home past puddles and berries, and the child tells him what to do at them.</summary>
public sealed class C0064Scene : CodingScene
{
    private const float PathY = -172, Start = -590, Goal = 590, Middle = -70, Row = 700, MostApart = 360, LandAtEachStage = 640;

    /// <summary>What lies on each way: puddles, berries, or both in any order. At home it is night.</summary>
    private static readonly Round[] s_rounds =
    [
        new("pp", Cast.Ziri, C0064_SoundKey.Puddles, C0064_SoundKey.PuddlesDone),
        new("bb", Cast.Rudov, C0064_SoundKey.Berries, C0064_SoundKey.BerriesDone),
        new("pb", Cast.Komi, C0064_SoundKey.Both, C0064_SoundKey.BothDone),
        new("pbb", Cast.Vovev, C0064_SoundKey.Three, C0064_SoundKey.ThreeDone),
        new("ppbb", null, C0064_SoundKey.Four, C0064_SoundKey.FourDone),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9B0));
        foreach (var round in s_rounds)
            scene.Stage<C0064Stage>(stage => Lay(stage, round));
    }

    private static void Lay(C0064Stage stage, Round round)
    {
        var random = Game.Current.Random;
        Backdrops.HillTop.At(round.Friend is null ? Daytime.Night : Daytime.Evening).AddTo(stage.Node).Way = Array.IndexOf(s_rounds, round) * LandAtEachStage;
        stage.Node.Picture(WayPictures.Path, new(0, PathY - 6), order: 1);
        var finds = random.Shuffle([.. round.Finds.Select(static letter => letter == 'p' ? EFind.Puddle : EFind.Berry)]);
        stage.things = [.. finds.Zip(Arrange.Row(finds.Length, MathF.Min(MostApart, Row / (finds.Length - 1))), (kind, at) => Find.Add(stage.Node, kind, new(at.X + Middle, PathY)).Node)];
        stage.vezo = stage.Node.Figure(Cast.Vezo, new(Start, PathY), 0.9f, order: 20);
        stage.goal = new(round.Friend is null ? Goal : Goal - 165, PathY, 0);
        if (round.Friend is { } friend)
            stage.friend = stage.Node.Figure(friend, new(Goal + 30, PathY), 0.8f, order: 10);
        else
            stage.Node.Picture(WayPictures.Home, new(Goal, PathY + (WayPictures.Home.Size.Y / 2) - 10), order: 2);
        AddBlocks(stage, [.. finds.Distinct()]);
        (stage.task, stage.clear, stage.showsHand) = (round.Task, round.Clear, round == s_rounds[0]);
    }

    /// <summary>The frames are there, each with its thing. The child only lays in what Vezo does.</summary>
    private static void AddBlocks(C0064Stage stage, EFind[] finds)
    {
        BlockKind[] deeds =
        [
            new BlockKind(EBlock.Jump, WayPictures.Jump, Colors.Green) { IsForFrames = true },
            new BlockKind(EBlock.Eat, Pictures.Get("fork and knife with plate"), Colors.Orange) { IsForFrames = true },
        ];
        stage.AddLoopCoding(
            new(EBlock.Walk, Pictures.Get("footprints"), Colors.Yellow),
            [
                .. Game.Current.Random.Shuffle(deeds),
                BlockKind.If(EBlock.At, Colors.Blue, (EFind.Puddle, WayPictures.PuddleSign), (EFind.Berry, Pictures.Get("strawberry"))) with { Room = 1, IsInPalette = false, Choices = [] },
            ]);
        stage.Give([.. finds.Select(find => stage.Step(EBlock.At, find))]);
        stage.answer = [.. finds.Select(find => stage.Step(EBlock.At, find, find == EFind.Puddle ? EBlock.Jump : EBlock.Eat))];
        stage.keepsRight = true;
        stage.AddHint();
    }

    private sealed record Round(string Finds, SkeletonData? Friend, string Task, string Clear);
}
