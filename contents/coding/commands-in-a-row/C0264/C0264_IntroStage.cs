namespace Tovana.Contents.Coding.C0264;

/// <summary>The child rolls out a lump of dough, and cuts eight biscuits out of it.</summary>
public sealed class C0264_IntroStage : BakerStage, IShowsOnCard
{
    private const float PinSeconds = 1, OutOfSight = 700, CutSeconds = 0.5f, BlinkSeconds = 1.5f;

    public C0264_IntroStick stick = null!;
    public C0264_IntroPaste paste = null!;
    public Rubbing rolling = null!;
    public Noise rollingNoise = null!;

    /// <summary>Shows which way the pin rolls, as long as nobody rolls it.</summary>
    public SpriteRenderer arrow = null!;

    public ParticleSystem completeParticle = null!;

    private Vector3 _stickPlace;
    private int _steps;

    Node? IShowsOnCard.OnCard => paste.Node;

    protected override void OnCreate()
    {
        _stickPlace = stick.Node.LocalPosition;
        stick.Node.LocalPosition -= new Vector3(0, OutOfSight, 0);
        arrow.Node.IsSwitchedOn = false;
        arrow.FadeTo(1, BlinkSeconds).From(0).BackAndForth();
        stick.OnBeginDragEvent += (_, _) =>
        {
            arrow.Node.IsSwitchedOn = false;
            rollingNoise.Begin(C0264_SoundKey.c0264_pushstick_01);
        };
        stick.OnEndDragEvent += (_, _) =>
        {
            arrow.Node.IsSwitchedOn = !rolling.IsFinished;
            rollingNoise.Fade(Lifetime.Token).Quietly();
        };
        rolling.Rubbed += Unfold;
    }

    protected override async Task Run()
    {
        await Pause(1);
        mini.State.PlayOnce("greeting");
        await Say(C0264_SoundKey.kr_c0264_mini_02);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.c0262_03_moving02);
        BeginTask(C0264_SoundKey.kr_c0264_mini_03);
        await stick.Node.MoveLocalTo(_stickPlace, PinSeconds).Ease(Ease.OutQuad).Finished(Visit);
        stick.KeepHome();
        arrow.Node.IsSwitchedOn = true;
        OpenTurn(C0264_SoundKey.kr_c0264_mini_03);
        ShowHow();
        await Wait.Until(() => rolling.IsFinished, Visit);
        CloseTurn();
        Hit();
        stick.Enabled = false;
        await Pause(1);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.Success);
        completeParticle.PlayOnce(paste.Node.Position);
        mini.State.PlayOnce("correct");
        await Pause(2);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.c0262_03_moving02_02);
        await stick.Node.MoveTo(stick.Node.Position with { Y = -OutOfSight }, PinSeconds).Ease(Ease.InQuad).Finished(Visit);
        GiveTask(C0264_SoundKey.kr_c0264_mini_04);
        while (!paste.StampCompleted)
        {
            await Touch(paste.Node, C0264_SoundKey.kr_c0264_mini_04);
            SoundLoader.PlaySfxFromKey(C0264_SoundKey.c0262_01_waterpop);
            await paste.Stamp(Interact!.TouchedAt, Visit);
        }
        await Pause(CutSeconds);
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.Success);
        completeParticle.PlayOnce(paste.Node.Position);
        mini.State.PlayOnce("correct");
        await paste.TakeRest(Visit);
        await Pause(1);
        CompleteStage();
    }

    /// <summary>Whenever it was rolled to and fro, one hears that the dough has grown.</summary>
    private void Unfold()
    {
        paste.Unfold(rolling.Progress);
        if (rolling.Strokes / 2 <= _steps)
            return;
        _steps = rolling.Strokes / 2;
        SoundLoader.PlaySfxFromKey(C0264_SoundKey.mm605_clockup_1);
    }
}
