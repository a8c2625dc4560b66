namespace Tovana.Contents.Math.MS609.Scripts;

/// <summary>The child chooses solids, opens, closes and turns them as it likes, and says itself when it is done.</summary>
public sealed class MS609_EndingStage : StageBase, IKnowsNextMoves
{
    private const float SpinSeconds = 1;

    public TurningSolid model = null!;
    public NetSlider slider = null!;

    /// <summary>A button for each solid, with the key of its name.</summary>
    public (Node Button, Solid Solid, string Name)[] menu = [];

    private bool _hasOffered;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteractAndNotInteracting: true } ? [] : _hasOffered ? [new Move.Confirm()] : [new Move.Tap(menu[1].Button)];

    protected override Task Run()
    {
        GiveTask(MS609_SoundKey.narr_16, [.. menu.Select(static choice => choice.Button)]);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        foreach (var (button, solid, name) in menu)
            WhenTapped(button, () => Choose(button, solid, name));
        model.OnEndDragEvent += (_, _) => Offer();
        slider.Released += Offer;
    }

    /// <summary>The magic stones call whoever rests; how to end is said elsewhere, and seldom.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) => RepeatTask(token, menu.Select(static choice => choice.Button), 1.1f);

    protected override Task RepeatTask(CancellationToken token) => Remind(MS609_SoundKey.narr_16, token);

    private void Choose(Node button, Solid solid, string name)
    {
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.touch);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.merge);
        SoundLoader.PlayFromKey(name);
        button.Pulse();
        (model.Look.Solid, model.Look.Turn) = (solid, Quaternion.Identity);
        slider.Open = 0;
        slider.ShowEnds();
        model.Spin(SpinSeconds).Forget();
        Offer();
    }

    /// <summary>From the first thing on that the child has done, it may end.</summary>
    private void Offer()
    {
        if (_hasOffered)
            return;
        _hasOffered = true;
        End().Forget();
    }

    private async Task End()
    {
        await this.UntilDone(MS609_SoundKey.narr_21, Visit);
        Hit();
        // The name of a solid may still be heard.
        await SoundLoader.Quiet(Visit);
        await Say(MS609_SoundKey.narr_18);
        CompleteStage();
    }
}
