namespace Tovana.Contents.Math.MS609.Scripts;

/// <summary>A solid falls down and breaks open. The child puts the lost faces back into its net, and folds it.</summary>
public sealed class MS609_Stage : StageBase
{
    private const float FallSeconds = 1.5f, HeardAfter = 0.5f, OpenSeconds = 0.5f, StarSeconds = 2, SliderSeconds = 0.5f, SpinSeconds = 2, High = 800, SliderDepth = 300, EndAfter = 1.5f;

    /// <summary>It ends just before whoever rests would hear the task again.</summary>
    private const float PlaySeconds = 6.9f;

    public TurningSolid model = null!;
    public BrokenNet net = null!;
    public NetSlider slider = null!;
    public ParticleSystem success = null!;

    /// <summary>The keys of the task, of what is said when no face is missing, and at the end.</summary>
    public string task = "", whole = "", closing = "";

    private bool _isFolded;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        await Break();
        GiveTask(task);
        ShowHow();
        await Wait.While(() => net.Loose.Any(static piece => piece.Place is null), Visit);
        CloseTurn();
        success.PlayOnce(model.Node.Position);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.twinkle);
        await Say(whole);
        await Fold();
        success.PlayOnce(model.Node.Position);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.twinkle);
        slider.Node.MoveBy(new(0, -SliderDepth), SliderSeconds);
        await Pause(StarSeconds);
        await Play();
        success.PlayOnce(model.Node.Position);
        await Task.WhenAll(model.Spin(SpinSeconds), Say(closing));
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.stageClear);
        await Pause(EndAfter);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        net.Node.IsSwitchedOn = false;
        model.Ways = TurnWays.None;
        model.Node.LocalPosition += new Vector3(0, High, 0);
        slider.Node.LocalPosition -= new Vector3(0, SliderDepth, 0);
        slider.Node.IsSwitchedOn = false;
        slider.Folded += () => _isFolded = Interact is { CanInteract: true };
        this.AsksToFold(model, slider);
        foreach (var piece in net.Loose)
        {
            piece.Sounds(MS609_SoundKey.turorial_Clear, MS609_SoundKey.back);
            piece.Dropped += drop => Judge(piece, drop);
        }
    }

    private async Task Break()
    {
        var fallen = model.Node.MoveBy(new(0, -High), FallSeconds).Ease(Ease.InCubic).Finished(Visit);
        await Pause(HeardAfter);
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_objDown);
        await fallen;
        SoundLoader.PlaySfxFromKey(MS609_SoundKey.intro_objBomb);
        model.Node.ShakePlace(new(20, 20));
        await Tween.Between(0, 1, OpenSeconds, open => model.Look.Open = open).On(model).Finished(Visit);
        Node.Effect(Particles.Puff, order: 9).PlayOnce(model.Node.Position);
        Show(isBroken: true);
        await net.Break(Visit);
    }

    private void Judge(LoosePiece piece, Drop drop)
    {
        if (!drop.IsRight)
        {
            piece.Node.SayNo();
            MissAndReply("").Forget();
            return;
        }
        Hit();
        Burst(drop.Place!.Node);
    }

    private async Task Fold()
    {
        Show(isBroken: false);
        (slider.Open, model.Ways) = (1, TurnWays.All);
        slider.Node.IsSwitchedOn = true;
        slider.Node.MoveBy(new(0, SliderDepth), SliderSeconds);
        model.ShowHandle(true);
        BeginTask(MS609_SoundKey.narr_8);
        await Pause(SliderSeconds);
        _isFolded = false;
        OpenTurn(MS609_SoundKey.narr_8);
        ShowStep();
        await Wait.Until(() => _isFolded, Visit);
        CloseTurn();
        Hit();
    }

    /// <summary>For a while the child turns it as it likes.</summary>
    private async Task Play()
    {
        GiveTask(MS609_SoundKey.narr_9);
        await SoundLoader.Quiet(Visit);
        await Pause(PlaySeconds);
        await Wait.While(() => model.IsTurning, Visit);
        CloseTurn();
        model.ShowHandle(false);
    }

    private void Show(bool isBroken) => (net.Node.IsSwitchedOn, model.Look.Enabled) = (isBroken, !isBroken);
}
