namespace Tovana.SchoolDebug.Kits;

public sealed class TT471Scene : KitScene
{
    private const string Crossing = "TT471_Crossing", ToTheLeft = "TT471_Left", ToTheRight = "TT471_Right";

    /// <summary>Beside the list, and above the buttons.</summary>
    private static readonly Rect s_screen = Rect.Around(new(200, 20), new(1100, 620));

    public override string Title => "Films that lead to one of several others, and games that go from state to state";

    public override IReadOnlyDictionary<string, Func<Storyboard>> Videos => field ??= new Dictionary<string, Func<Storyboard>>
    {
        [Crossing] = static () => Walk(Backdrops.Meadow, "curious"),
        [ToTheLeft] = static () => Walk(Backdrops.Park, "surprise"),
        [ToTheRight] = static () => Walk(Backdrops.Beach, "clear"),
    };

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("Playing_VideoStage", ShowFilms),
        ("MainBase", FruitGame.Show),
    ];

    private void ShowFilms(KitStage stage)
    {
        var screen = VideoScreen.AddScreen(s_screen);
        var pool = VideoScreen.AddPool<MediaPlayerPool>(Code);
        Disposable.Create(() =>
        {
            if (pool.IsAlive)
                pool.Node.Destroy();
            if (screen.IsAlive)
                screen.Canvas!.Root.Node.Destroy();
        }).AddTo(stage.Table);
        var share = stage.Table.Add<VideoShareData>(share => share.mediaPlayerController = pool.Node.Add<MediaPlayerController>(own =>
            (own.displayCanvas, own.displayUGUI, own.mediaPlayerPool) = (screen.Canvas!, screen, pool)));
        var group = new Node("films", stage.Table).Add<Option_StageGroup>();
        group.stages = [.. Videos.Keys.Select(name => new Node(name, group.Node, active: false).Add<Playing_VideoStage>(film =>
            (film.videoInfo, film.NextStageLoadIndexList) = (new(name), name == Crossing ? [1, 2] : [0])))];
        stage.Play(group, share).Forget();
        foreach (var (i, text) in new[] { "to the crossing", "to the left", "to the right" }.Index())
            stage.Button(text, () => (group.StageController.StageContainer.CurrentStage as Playing_VideoStage)?.CompleateStageNextStage(i));
        stage.Text = "Both ways are ready while he thinks.";
    }

    private static Storyboard Walk(Backdrop place, string mood)
    {
        var story = new Storyboard(place);
        var bimo = story.Add(Cast.Bimo, x: -300);
        bimo.Walk(300);
        story.Wait(2);
        bimo.Act(mood);
        story.Wait(1.5f);
        return story;
    }
}
