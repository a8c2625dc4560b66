namespace Tovana.Contents.Exp.E1662;

/// <summary>Dodu wants to build a cleaner. The child tries three tools, and takes one of them, also for the next lecture.</summary>
public sealed class E1662Game2 : FennikExpStage
{
    private const float HideSeconds = 0.4f, LookSeconds = 1, ComeSeconds = 0.8f, ChosenSize = 1.2f, FloatHeight = 45, FloatSeconds = 2;

    /// <summary>What is said about each tool, and when it is taken.</summary>
    private static readonly Dictionary<SpaceTool, (string Tells, string Takes)> s_lines = new()
    {
        [SpaceTool.Net] = (E1662_SoundKey.Pong18, E1662_SoundKey.TakesNet),
        [SpaceTool.Tongs] = (E1662_SoundKey.Pong19, E1662_SoundKey.TakesTongs),
        [SpaceTool.Pads] = (E1662_SoundKey.Pong20, E1662_SoundKey.TakesPads),
    };

    private static readonly Vector2 s_place = new(140, -40);

    private readonly HashSet<SpaceTool> _told = [];

    public FilmButton hifiveButton = null!;
    public ParticleSystem hifiveEffect = null!;
    public SkeletonRenderer dodu = null!;

    /// <summary>The net, the tongs and the sticky pads, each on its stand.</summary>
    public IReadOnlyList<Node> objectList = [];
    public TellingThings choice = null!;
    public ChosenTool chosen = null!;

    protected override Func<Storyboard> FirstFilm => JunkStory.NeedsACleaner;

    protected override bool IsAllRight => true;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(JunkStory.NeedsACleaner);
        await PlayVideo_1(JunkStory.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E1662_SoundKey.HighFive, hifiveButton, hifiveEffect);
        expShare.EndVideo(0);

        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1662_SoundKey.BGM001);
        await Pause(LookSeconds);
        GiveTask(E1662_SoundKey.Pong1);
        await Take(await choice.Choose(Tell, E1662_SoundKey.Pong1, Visit));
        CompleteStage();
    }

    private async Task Tell(Node stand)
    {
        var tool = stand.Find<CatchingTool>()!;
        SoundLoader.PlaySfxFromKey(CatchingTool.SoundOf(tool.Kind));
        // Whoever compares them has heard it already, unless another touch has cut it off.
        await Task.WhenAll(tool.Try(Visit), _told.Contains(tool.Kind) ? Task.CompletedTask : Say(s_lines[tool.Kind].Tells));
        _told.Add(tool.Kind);
    }

    private async Task Take(Node stand)
    {
        chosen.Kind = stand.Find<CatchingTool>()!.Kind;
        chosen.Save();
        foreach (var other in objectList.Where(other => other != stand))
            other.ExFadeActive(false, HideSeconds);
        stand.ScaleTo(ChosenSize, ComeSeconds).Ease(Ease.OutBack);
        await stand.MoveLocalTo(s_place, ComeSeconds).Ease(Ease.InOutSine).Finished(Visit);
        // As it will in space.
        stand.Find<CatchingTool>()!.Node.MoveBy(new(0, FloatHeight), FloatSeconds).Ease(Ease.InOutSine).BackAndForth();
        dodu.State.PlayOnce("correct");
        await Say(s_lines[chosen.Kind].Takes);
    }
}
