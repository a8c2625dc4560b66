namespace Tovana.Modules.Dots;

/// <summary>Something is drawn from dot to dot, each number is said, and then it shows what it is.</summary>
public abstract class DotDrawingStage : StageBase
{
    /// <summary>The hand rests so long before it draws again, and draws so often until the task is said once more.</summary>
    private const float SecondsApart = 0.5f;
    private const int TimesUntilTask = 4;

    public DotPath dotController = null!;

    private PathDot? _shining;

    /// <summary>The keys of a dot that is reached, of a line that ends nowhere, and of the last dot.</summary>
    protected abstract (string Dot, string Wrong, string Done) Sounds { get; }

    /// <summary>The key of the task.</summary>
    protected abstract string TaskKey { get; }

    /// <summary>Whether the dot shines from which the child draws on.</summary>
    protected virtual bool ShinesWhereToGoOn => false;

    protected override bool CountsSlips => true;

    protected override bool IsBegun => dotController.CurrentDot is { index: > 0 };

    protected override async Task Run()
    {
        dotController.OnActiveDot += Reach;
        dotController.OnWrong += Fail;
        dotController.Touched += () => SoundLoader.PlaySfxFromKey(Sounds.Dot);
        await Pause(1);
        dotController.Begin();
        ShineWhereToGoOn();
        GiveTask(TaskKey);
        if (IsFirstStage)
            ShowStep(ShowUntilTouched);
        await SoundLoader.Quiet(Visit);
        // Whoever has tried already would take it for the name of what was touched.
        if (StageResult is { tryCount.Value: 0 } && dotController.CurrentDot is { index: 0 } first)
            SpokenNumber.Say(first.number);
    }

    /// <summary>All dots are joined, and go.</summary>
    protected abstract Task Finish();

    /// <summary>Whoever looks on is glad of a right dot, or not.</summary>
    protected virtual void React(bool isRight) { }

    /// <summary>Whoever has never drawn like this sees it over and over, and hears the task again in between.</summary>
    private async Task ShowUntilTouched(CancellationToken token)
    {
        while (true)
        {
            for (var i = 0; i < TimesUntilTask; i++)
            {
                await ShowNextMove(token);
                await Wait.Seconds(SecondsApart, token);
            }
            await RepeatTask(token);
        }
    }

    /// <param name="tooFar">The dot that was chosen before its turn, whose number tells enough.</param>
    private void Fail(PathDot? tooFar)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Wrong);
        React(false);
        if (tooFar is null)
            MissAndReply(DotDrawingStage_SoundKey.GoOn).Forget();
        else
            MissAndHelp();
    }

    private void ShineWhereToGoOn()
    {
        _shining?.Mark(false);
        _shining = ShinesWhereToGoOn && dotController.NextDot is not null ? dotController.CurrentDot : null;
        _shining?.Mark(true);
    }

    private void Reach(PathDot dot)
    {
        SoundLoader.PlaySfxFromKey(Sounds.Dot);
        React(true);
        ShineWhereToGoOn();
        var said = SpokenNumber.Say(dot.number);
        if (dotController.NextDot is not null)
            return;
        Hit();
        Interact!.CanInteract = false;
        Clear(said).Forget();
    }

    private async Task Clear(float said)
    {
        dotController.Close();
        SoundLoader.PlaySfxFromKey(Sounds.Done);
        await Pause(MathF.Max(1, said));
        dotController.CompleteSequence();
        await Finish();
    }
}
