namespace Tovana.Contents.Math.LostNumbers;

/// <summary>
/// A row of numbers that is longer than the screen has lost some of them. They lie in a tray that travels with the view; the child puts each
/// back, and whatever was there tells its name. In the end something runs along the whole row.
/// </summary>
public sealed class LostNumbersStage : StageBase
{
    private const float SeenBeside = 420, TravelSeconds = 1.2f, RunSeconds = 5;

    public LostNumber[] numbers = [];
    public LoosePiece[] parts = [];
    public Node tray = null!;

    /// <summary>The keys of the task, of a right and a wrong drop, and of the end.</summary>
    public string task = "", right = "", wrong = "", finale = "";

    /// <summary>What runs along the row in the end; without it the numbers themselves light up.</summary>
    public SkeletonRenderer? runner;

    private Camera Camera => Game.Screen.MainCamera!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        foreach (var part in parts)
            part.Dropped += drop => Judge(part, drop);
        foreach (var number in numbers)
            WhenTapped(number.Node, () => Name(number));
        Begin().Forget();
    }

    protected override void OnCreate()
    {
        if (runner is not null)
            runner.Node.IsSwitchedOn = false;
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token) => ShowNextMove(token);

    public override void DeactivateStage()
    {
        Camera.Node.Position = Camera.Node.Position with { X = 0 };
        base.DeactivateStage();
    }

    private async Task Begin()
    {
        // Whoever looks sees first how long the row is.
        Camera.Node.Position = Camera.Node.Position with { X = numbers[^1].Node.Position.X - SeenBeside };
        tray.IsSwitchedOn = false;
        await Go(0, 2.5f);
        tray.IsSwitchedOn = true;
        await Say(task);
        OpenTurn();
    }

    private void Name(LostNumber number)
    {
        if (number.IsLost)
        {
            SoundLoader.PlaySfxFromKey(right);
            number.gap!.Pulse(1.2f);
            return;
        }
        SpokenNumber.Say(number.number);
        number.tile.Pulse(1.2f);
    }

    private void Judge(LoosePiece part, Drop drop)
    {
        if (!drop.IsRight)
        {
            SoundLoader.PlaySfxFromKey(wrong);
            drop.Place?.Node.ShakePlace(new(14, 0));
            if (drop.Place is not null && Miss())
                ShowNextMove(Visit).Forget();
            return;
        }
        Interact!.CanInteract = false;
        Hit();
        PutBack(part, drop.Place!.Node.Get<LostNumber>()!).Forget();
    }

    private async Task PutBack(LoosePiece part, LostNumber number)
    {
        SoundLoader.PlaySfxFromKey(right);
        await Pause(0.25f);
        part.Node.IsSwitchedOn = false;
        number.Return();
        await Pause(SpokenNumber.Say(number.number));
        if (numbers.FirstOrDefault(static other => other.IsLost) is not { } next)
        {
            await Run();
            return;
        }
        if (MathF.Abs(next.Node.Position.X - Camera.Node.Position.X) > SeenBeside)
            await Go(next.Node.Position.X, TravelSeconds);
        Interact!.CanInteract = true;
    }

    private Task Go(float x, float seconds)
    {
        Camera.Node.MoveXTo(x, seconds).Ease(Ease.InOutQuad);
        return Pause(seconds);
    }

    private async Task Run()
    {
        tray.IsSwitchedOn = false;
        await Go(0, TravelSeconds);
        SoundLoader.PlaySfxFromKey(finale);
        var end = numbers[^1].Node.Position.X;
        if (runner is not null)
        {
            runner.Node.IsSwitchedOn = true;
            runner.State.Set(0, "move", loop: true);
            runner.Node.MoveXTo(end + 1500, RunSeconds).Ease(Ease.InQuad);
        }
        Camera.Node.MoveXTo(end - SeenBeside, RunSeconds).Ease(Ease.InOutQuad);
        foreach (var number in numbers)
        {
            number.tile.Pulse(1.3f, 0.5f);
            await Pause(RunSeconds / numbers.Length);
        }
        await Say(LostNumberSounds.Clear);
        CompleteStage();
    }
}
