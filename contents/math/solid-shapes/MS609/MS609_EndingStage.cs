namespace Tovana.Contents.Math.MS609.Scripts;

/// <summary>The child chooses solids, opens, closes and turns them as it likes, and says itself when it is done.</summary>
public sealed class MS609_EndingStage : StageBase, IKnowsNextMoves
{
    private const float SecondsAlone = 1, SpinSeconds = 1, AwaySeconds = 0.5f, MergeSeconds = 0.75f, SliderSeconds = 0.25f, SliderDepth = 300, SecondsToOffer = 120, TickCallsAfter = 0.5f;

    public TurningSolid model = null!;
    public NetSlider slider = null!;

    /// <summary>A button for each solid, with the key of its name.</summary>
    public (Node Button, Solid Solid, string Name)[] menu = [];

    private Vector3 _sliderPlace;
    private bool _hasOffered, _isComing;
    private int _brought;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        Interact is not { CanInteractAndNotInteracting: true } ? [] : _hasOffered ? [new Move.Confirm()] : _brought > 1 ? [new Move.Wait(1)] : [new Move.Tap(menu[1].Button)];

    protected override async Task Run()
    {
        await Pause(SecondsAlone);
        model.Look.Enabled = true;
        Bring(menu[0].Solid).Forget();
        foreach (var (button, _, _) in menu)
            button.Pulse(1.1f, 1, 2);
        TellAndAsk(MS609_SoundKey.narr_16, MS609_SoundKey.narr_17);
        await Pause(SecondsToOffer);
        if (_hasOffered)
            return;
        // Whoever only looks on shall know, too, how to end.
        Offer();
        // The magic stones call nobody meanwhile.
        NoReactionGuide?.StopDelayGuide();
        await SoundLoader.Quiet(Visit);
        SoundLoader.PlayFromKey(MS609_SoundKey.narr_21);
        await PlavoCheckGuide.Remind(Node, Visit);
        NoReactionGuide?.StartDelayGuide();
    }

    protected override void OnCreate()
    {
        model.Look.Enabled = false;
        _sliderPlace = slider.Node.LocalPosition;
        slider.Node.LocalPosition -= new Vector3(0, SliderDepth, 0);
        foreach (var (button, solid, name) in menu)
            WhenTapped(button, () => Choose(button, solid, name));
        model.OnEndDragEvent += (_, _) => Offer();
        slider.Released += Offer;
    }

    /// <summary>The magic stones call whoever rests; how to end is said elsewhere, and seldom.</summary>
    protected override Task OnNoReactionGuideStart(CancellationToken token) => RepeatTask(token, menu.Select(static choice => choice.Button), 1.1f);

    protected override Task RepeatTask(CancellationToken token) => Remind(MS609_SoundKey.narr_17, token);

    private void Choose(Node button, Solid solid, string name)
    {
        if (_isComing)
            return;
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.touch);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.merge);
        SoundLoader.PlayFromKey(name);
        button.Pulse();
        BringAndOffer(solid).Forget();
    }

    private async Task BringAndOffer(Solid solid)
    {
        await Bring(solid);
        Offer();
    }

    /// <summary>A stone whirls out of a puff of smoke, and the wand comes anew with it.</summary>
    private async Task Bring(Solid solid)
    {
        _brought++;
        _isComing = true;
        slider.Node.MoveLocalTo(_sliderPlace - new Vector3(0, SliderDepth, 0), AwaySeconds);
        Node.Effect(Particles.Puff, order: 30).PlayOnce(model.Node.Position);
        (model.Look.Solid, model.Look.Turn, model.Look.Open) = (solid, Quaternion.Identity, 0);
        model.Node.LocalScale = new(MS609Scene.SizeOf(solid));
        model.Look.Node.PopUp(MergeSeconds);
        model.Spin(SpinSeconds).Forget();
        await Pause(MergeSeconds);
        _isComing = false;
        slider.Open = 0;
        slider.ShowEnds(solid);
        slider.Node.MoveLocalTo(_sliderPlace, SliderSeconds);
    }

    /// <summary>From the first thing on that the child has done, it may end.</summary>
    private void Offer()
    {
        if (_hasOffered)
            return;
        _hasOffered = true;
        End().Forget();
        CallToTick().Forget();
    }

    private async Task CallToTick()
    {
        await Pause(TickCallsAfter);
        CommonUIManager.Instance.CommonUIButtons.PlaceOf(CommonUIButtonType.ConfirmButton).Pulse(1.1f, 1, 2);
    }

    private async Task End()
    {
        await this.UntilDone(MS609_SoundKey.narr_21, Visit);
        Hit();
        SoundLoader.StopNarration();
        await Say(MS609_SoundKey.narr_18);
        CompleteStage();
    }
}
