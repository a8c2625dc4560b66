/*
 * Lets the child pick which of three cleaners flies out, and keeps its tool for the stages that
 * follow. The scene fills the public fields before Run, which marks the cleaner with the present
 * tool and asks. Tell then presents a cleaner with sound, movement and voice, and the one taken
 * writes its kind into the shared ChosenTool.
 */
namespace Tovana.Contents.Exp.E1663;

/// <summary>Three cleaners are ready, each with another tool. The child sends one of them out.</summary>
public sealed class E1663Game2 : FennikExpStage
{
    private const float LookSeconds = 1, FlySeconds = 1.6f;

    /// <summary>What is asked when the station has this tool, and what is said about a cleaner with it.</summary>
    private static readonly Dictionary<SpaceTool, (string Task, string Tells)> s_lines = new()
    {
        [SpaceTool.Net] = (E1663_SoundKey.Dozo3, E1663_SoundKey.ChooseNet),
        [SpaceTool.Tongs] = (E1663_SoundKey.Dozo4, E1663_SoundKey.ChooseTongs),
        [SpaceTool.Pads] = (E1663_SoundKey.Dozo5, E1663_SoundKey.ChoosePads),
    };

    public IReadOnlyList<Cleaner> objectList = [];
    public TellingThings choice = null!;
    public ChosenTool chosen = null!;

    protected override Func<Storyboard> FirstFilm => CollectStory.NeedsTheCleaner;

    protected override bool IsAllRight => true;

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(CollectStory.NeedsTheCleaner);
        expShare.EndVideo(0);
        SoundLoader.PlayBgm(E1663_SoundKey.BGM001);
        // The choice is made of places, not cleaners, so the parent node is marked. First throws
        // if no cleaner has the chosen tool.
        choice.Mark(objectList.First(cleaner => cleaner.Tool.Kind == chosen.Kind).Node.Parent!);
        var task = s_lines[chosen.Kind].Task;
        await Pause(LookSeconds);
        GiveTask(task);
        var taken = await choice.Choose(Tell, task, Visit);
        chosen.Kind = ToolOf(taken).Kind;
        SoundLoader.PlaySfxFromKey(E1663_SoundKey.Engine);
        // Not awaited, so the cleaner flies off while the voice speaks.
        taken.MoveBy(new(1700, 900), FlySeconds).Ease(Ease.InQuad);
        await Say(E1663_SoundKey.OffItGoes);
        CompleteStage();
    }

    private static CatchingTool ToolOf(Node place) => place.Find<CatchingTool>()!;

    private async Task Tell(Node place)
    {
        var tool = ToolOf(place);
        SoundLoader.PlaySfxFromKey(CatchingTool.SoundOf(tool.Kind));
        // Runs beside the voice; Tell lasts as long as the spoken line.
        tool.Try(Visit).Forget();
        await Say(s_lines[tool.Kind].Tells);
    }
}
