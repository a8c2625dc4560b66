namespace Tovana.Contents.Exp.E1662;

/// <summary>Dodu wants to build a cleaner. The child tries three tools, and takes one of them, also for the next lecture.</summary>
public sealed class E1662Game2 : FennikExpStage
{
    private const float HideSeconds = 0.4f, ComeSeconds = 0.8f, ChosenSize = 1.2f;

    private static readonly string[] s_tells = [E1662_SoundKey.Pong18, E1662_SoundKey.Pong19, E1662_SoundKey.Pong20];
    private static readonly string[] s_takes = [E1662_SoundKey.TakesNet, E1662_SoundKey.TakesTongs, E1662_SoundKey.TakesPads];

    private static readonly Vector2 s_place = new(140, -40);

    public FilmButton hifiveButton = null!;
    public ParticleSystem hifiveEffect = null!;
    public SkeletonRenderer dodu = null!;

    /// <summary>The net, the tongs and the sticky pads, each on its stand.</summary>
    public IReadOnlyList<Node> objectList = [];
    public IReadOnlyList<CatchingTool> tools = [];
    public TellingThings choice = null!;
    public ChosenTool chosen = null!;

    protected override Func<Storyboard> FirstFilm => JunkStory.NeedsACleaner;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(JunkStory.NeedsACleaner);
        await PlayVideo_1(JunkStory.WaitsForAHighFive, isLoop: true);
        await WaitForPress(E1662_SoundKey.HighFive, hifiveButton, hifiveEffect);
        expShare.EndVideo(0);

        expShare.SetNextStageProgress();
        SoundLoader.PlayBgm(E1662_SoundKey.BGM001);
        await Say(E1662_SoundKey.Pong1);
        var tool = await choice.Choose(Tell, E1662_SoundKey.Pong1, Visit);
        await Take(NumberOf(tool));
        CompleteStage();
    }

    private int NumberOf(Node tool) => objectList.Index().First(one => one.Item == tool).Index;

    private async Task Tell(Node tool)
    {
        var number = NumberOf(tool);
        SoundLoader.PlaySfxFromKey(CatchingTool.SoundOf((SpaceTool)number));
        tools[number].Try(Visit).Forget();
        await Say(s_tells[number]);
    }

    private async Task Take(int number)
    {
        chosen.Kind = (SpaceTool)number;
        chosen.Save();
        foreach (var other in objectList.Where((_, i) => i != number))
            other.ExFadeActive(false, HideSeconds);
        var tool = objectList[number];
        tool.ScaleTo(ChosenSize, ComeSeconds).Ease(Ease.OutBack);
        await tool.MoveLocalTo(s_place, ComeSeconds).Ease(Ease.InOutSine).Finished(Visit);
        dodu.State.PlayOnce("correct");
        await Say(s_takes[number]);
    }
}
