namespace Tovana.Contents.Math.MS609.Scripts;

/// <summary>The child chooses solids, opens, closes and turns them as it likes, and says itself when it is done.</summary>
public sealed class MS609_EndingStage : StageBase, IKnowsNextMoves
{
    private const float SpinSeconds = 1, SliderSeconds = 0.25f, SliderDepth = 300, SecondsToOffer = 120;

    public TurningSolid model = null!;
    public NetSlider slider = null!;

    /// <summary>A button for each solid, with the key of its name.</summary>
    public (Node Button, Solid Solid, string Name)[] menu = [];

    private Vector3 _sliderPlace;
    private bool _hasOffered;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteractAndNotInteracting: true } ? [] : _hasOffered ? [new Move.Confirm()] : [new Move.Tap(menu[1].Button)];

    protected override async Task Run()
    {
        GiveTask(MS609_SoundKey.narr_16, [.. menu.Select(static choice => choice.Button)]);
        await Pause(SecondsToOffer);
        if (_hasOffered)
            return;
        // Whoever only looks on shall know, too, how to end.
        Offer();
        await SoundLoader.Quiet(Visit);
        SoundLoader.PlayFromKey(MS609_SoundKey.narr_21);
        await PlavoCheckGuide.Remind(Node, Visit);
    }

    protected override void OnCreate()
    {
        _sliderPlace = slider.Node.LocalPosition;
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
        Node.Effect(Particles.Puff, order: 30).PlayOnce(model.Node.Position);
        slider.Open = 0;
        slider.ShowEnds();
        // It comes anew with each stone.
        slider.Node.LocalPosition = _sliderPlace - new Vector3(0, SliderDepth, 0);
        slider.Node.MoveLocalTo(_sliderPlace, SliderSeconds);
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
