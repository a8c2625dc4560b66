namespace Tovana.Contents.Logic.Railways;

/// <summary>One gap on a long journey. The rails lie slanted, so the child has to turn them in its head.</summary>
public abstract class JourneyStage : RailStage
{
    private const float BehindTheGap = 560, StopSeconds = 2.6f, TurnSeconds = 0.7f, UprightSeconds = 1.1f, BackSeconds = 0.2f, MomentSeconds = 0.5f, GoAfter = 0.7f, TableSeconds = 0.3f, TableHeight = 300;

    /// <summary>On what the rails lie. It comes up with them, and goes when one fits.</summary>
    public Node table = null!;

    /// <summary>What is said at the end of the journey; empty while the train goes on.</summary>
    public string arrival = "";

    /// <summary>Whether one rail that doesn't fit turns upright and back until the child acts: nobody knows yet that they turn.</summary>
    public bool showsTurning;

    private Task? _arrival;

    protected override bool RepeatsExample => showsTurning;

    protected override float TapRestSeconds => 0.2f;

    protected override float ArrivalSeconds => 1.4f;

    /// <summary>The train is on its way while the view still travels to the next gap.</summary>
    public override void ActivateStage()
    {
        base.ActivateStage();
        if (!showsTurning)
            _arrival ??= base.RollIn();
    }

    protected override Task RollIn() => _arrival ?? base.RollIn();

    protected override async Task Run()
    {
        await base.Run();
        if (showsTurning)
            NoReactionGuide!.ShowNow(ShowTurning);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        table.LocalPosition = new(0, -TableHeight, 0);
    }

    protected override async Task LayOut()
    {
        await table.MoveLocalYTo(0, TableSeconds).Ease(Ease.Linear).Finished(Visit);
        await Pause(MomentSeconds);
        await base.LayOut();
    }

    protected override async Task Rejoice()
    {
        await Pause(MomentSeconds);
        Cheer();
        table.MoveLocalYTo(-TableHeight, TableSeconds).Ease(Ease.Linear);
        train.Act("correct");
        // The train doesn't wait until that is said.
        base.Rejoice().Forget();
        await Pause(GoAfter);
    }

    protected override void OnBeside() => SoundLoader.PlaySfxFromKey(Sounds.Back);

    /// <summary>One sees and hears that the way is free.</summary>
    protected abstract void Cheer();

    protected override async Task Leave()
    {
        if (arrival.Length == 0)
        {
            await base.Leave();
            return;
        }
        await train.Go(railway.GapAt + BehindTheGap, StopSeconds, Ease.InOutSine).Heard(Sounds.Train);
        SoundLoader.PlaySfxFromKey(Sounds.Blink);
        train.Act("correct");
        await Say(arrival);
    }

    private async Task ShowTurning(CancellationToken token)
    {
        var rail = choices[^1];
        SoundLoader.PlaySfxFromKey(Sounds.Fly);
        try
        {
            await rail.TurnLocalTo(0, TurnSeconds).Finished(token);
            await Wait.Seconds(UprightSeconds, token);
            await rail.TurnLocalTo(tilt, TurnSeconds).Finished(token);
            await ShowNextMove(token);
        }
        catch (OperationCanceledException) when (!Visit.IsCancellationRequested)
        {
            rail.TurnLocalTo(tilt, BackSeconds);
            throw;
        }
    }
}
