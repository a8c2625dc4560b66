using Tovana.Modules.Asking;
using Tovana.Modules.Dots;

namespace Tovana.Contents.Logic.DotLines;

/// <summary>Something is missing where dots lie in a row. The child joins each to its neighbour, in any order, and what it has drawn comes true.</summary>
public abstract class DotsStage : AskingStage
{
    private const float FadeSeconds = 0.4f, ComeSeconds = 0.8f;

    public DotBoard dots = null!;

    /// <summary>What the dots stand for.</summary>
    public Node clearImage = null!;

    /// <summary>What is said when a line misses out a dot.</summary>
    public string reply = "";

    private int _joined;

    protected abstract DotSounds Sounds { get; }

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    protected override void OnCreate()
    {
        (dots.Node.IsSwitchedOn, clearImage.IsSwitchedOn) = (false, false);
        dots.Joins = static (from, to) => Math.Abs(from - to) == 1;
        dots.Joined += (_, _) => Join();
        dots.Missed += (from, to) => Miss(from, to).Forget();
    }

    /// <summary>Shows what is missing.</summary>
    protected abstract Task Open();

    /// <summary>It is there: what happens until the next stage.</summary>
    protected abstract Task Clear();

    private async Task Run()
    {
        await Open();
        SoundLoader.PlaySfxFromKey(Sounds.Appear);
        PopUp(dots.Node);
        await Say(task);
        OpenTurn();
        if (IsFirstStage)
            await ShowNextMove(Visit);
    }

    private void Join()
    {
        SoundLoader.PlaySfxFromKey(Sounds.Connect);
        if (++_joined < dots.Places.Count - 1)
            return;
        dots.LetGo();
        Finish().Forget();
    }

    private async Task Finish()
    {
        CloseTurn();
        Hit();
        SoundLoader.PlaySfxFromKey(Sounds.Right);
        await Pause(FadeSeconds);
        clearImage.ExFadeActive(true, ComeSeconds);
        await Pause(ComeSeconds);
        dots.Clear();
        dots.Node.IsSwitchedOn = false;
        await Clear();
        CompleteStage();
    }

    private async Task Miss(int from, int to)
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        dots.Blame(from, to);
        var needsHelp = Miss();
        await Say(reply);
        dots.Forgive();
        OpenTurn();
        if (needsHelp)
            await ShowNextMove(Visit);
    }
}
