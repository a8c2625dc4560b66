namespace Tovana.Contents.Exp.E2063;

/// <summary>The robot knows every order. The child counts the cakes with it, reads three graphs, and takes a photo for the café.</summary>
[SoundsOf(typeof(ChartScene))]
public sealed class E2063Scene : MissionScene
{
    /// <summary>Over all that stands in the café.</summary>
    public const int InFront = 35;

    /// <summary>The boxes in the longest bar.</summary>
    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        ReportStory.RemembersEverything, ReportStory.BringsTheReport, ReportStory.GetsUpEarly, ReportStory.IsFullOnSaturday, ReportStory.BakesTen,
        ReportStory.KnowsHowMany, ReportStory.HangsUpThePhoto, ReportStory.Waits, ReportStory.IsGlad, ReportStory.HasCakeForAll,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xE7C9F2), steps: 5);
        var films = scene.Share.videoPool;
        scene.Share.videoPlayer = [ExpVideoPlayer.Add(films), ExpVideoPlayer.Add(films, ReportPages.BelowGraph), ExpVideoPlayer.Add(films, ReportPages.BesideGraph)];
        scene.Stage<FilmStage>(static stage =>
        {
            Cafe.OpenCounter.AddTo(stage.Node);
            (stage.films, stage.music) = ([ReportStory.RemembersEverything], E2063_SoundKey.BGM001);
        });
        scene.Stage<E2063_Stage1>(Orders.Lay);
        scene.Stage<E2063_Stage2>(ReportPages.Fill);
        scene.Stage<FilmStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Cafe.OpenCounter.AddTo(stage.Node);
            (stage.films, stage.music) = ([ReportStory.KnowsHowMany], E2063_SoundKey.BGM002);
        });
        scene.Stage<PlavoExpPhotoStage>(static stage =>
        {
            Cafe.OpenCounter.AddTo(stage.Node);
            stage.greetingSoundKey = E2063_SoundKey.kr_E2063_br_01;
            stage.AddPhotoBooth(ReportStory.Baker, E2063_SoundKey.kr_E2063_bi_14, E2063_SoundKey.kr_E2063_br_02, E2063_SoundKey.KeepIt, GlobalStringKeyDefine.E2063PhotoText);
            stage.smileSeconds = 1;
        });
        scene.Stage<E2063_Stage3>(static stage =>
        {
            Cafe.OpenCounter.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(30, 140), (Color.Rgb(0x6EC1F2), new(-215, 40)), faces: (["face-savoring-food", "star-struck", "relieved-face"], new(0, -405)));
        });
    }
}
