namespace Tovana.Contents.Math.MO523.Scripts;

/// <summary>A toy stands still until the child winds it up with the key that makes ten. The key is carried to its box, or tapped.</summary>
public sealed class MO523_Stage : StageBase
{
    private const float FlyUp = 1400, FlySeconds = 3.8f, TrySeconds = 2, BlinkSeconds = 0.3f, BubbleSeconds = 1;
    private const int Tries = 16, Blinks = 3;

    /// <summary>The bubble comes out of the toy.</summary>
    private static readonly Vector2 s_bubbleWay = new(120, 100);

    public SkeletonRenderer stageCharacter = null!;
    public LoosePiece[] dragUnits = [];
    public LoosePiece right = null!;
    public DropPlace vesselQuiz = null!;

    /// <summary>The number on the box, the keyhole that asks for the other, and the ten in the bubble.</summary>
    public Node firstResult = null!, quizBounding = null!, numberTotal10 = null!;
    public ParticleSystem successParticle = null!;

    /// <summary>The keys of the task, of the sum, and of what the toy sounds like when it moves and when it can't.</summary>
    public string task = "", sum = "", voice = "", failure = "";

    /// <summary>How long the toy moves when it was wound up.</summary>
    public float moveSeconds;

    /// <summary>Whether the toy flies away in the end.</summary>
    public bool flies;

    protected override bool CountsSlips => true;

    protected override float SecondsUntilBack => 0.5f;

    protected override async Task Run()
    {
        vesselQuiz.Takes = key => key == right;
        foreach (var key in dragUnits)
        {
            key.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO523_SoundKey.mo523_03_dragtouch);
            key.Dropped += drop => Judge(key, drop.IsRight);
            key.Tapped += _ =>
            {
                if (key == right)
                    key.Settle(vesselQuiz);
                Judge(key, key == right);
            };
        }
        await Pause(0.5f);
        TellAndAsk(IsFirstStage ? MO523_SoundKey.kr_m_na_298 : "", task, firstResult, quizBounding, numberTotal10);
        await Pause(0.65f);
        // Whoever was quick has filled it already.
        if (right.Place is null)
        {
            quizBounding.ExFadeTo(0, BlinkSeconds / 2).BackAndForth(2 * Blinks);
            SoundLoader.PlaySfxFromKey(MO523_SoundKey.mo523_08_blinkloop_02);
        }
        await Pause((Blinks * BlinkSeconds) + 0.1f);
        SoundLoader.PlaySfxFromKey(MO523_SoundKey.mn607_08_pop);
        numberTotal10.ExFadeActive(true, BubbleSeconds);
        numberTotal10.PopUp(BubbleSeconds);
        numberTotal10.MoveBy(s_bubbleWay, BubbleSeconds).Ease(Ease.OutBack);
    }

    protected override void OnCreate()
    {
        numberTotal10.IsSwitchedOn = false;
        numberTotal10.LocalPosition -= new Vector3(s_bubbleWay, 0);
    }

    private void Judge(LoosePiece key, bool isRight)
    {
        if (isRight)
        {
            Interact!.CanInteract = false;
            Hit();
            SoundLoader.PlaySfxFromKey(MO523_SoundKey.mn607_04_drop);
            WindUp(key).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(failure);
        SoundLoader.PlaySfxFromKey(MO523_SoundKey.mo523_02_back_02_01);
        key.Node.PunchTurn(12);
        // It tries for a while, and can't.
        stageCharacter.Node.PunchPlace(new(18, 0), TrySeconds, Tries);
        MissAndHelp();
    }

    private async Task WindUp(LoosePiece key)
    {
        foreach (var other in dragUnits.Where(other => other != key))
            other.Node.ExFadeTo(0, 0.5f);
        successParticle.PlayOnce(stageCharacter.Node.Position + new Vector3(0, 200, 0));
        // The key turns as long as the toy moves. Its number doesn't: else a nine would be a six.
        key.Node.SpinBy(-720, moveSeconds).Ease(Ease.Linear);
        foreach (var number in key.Node.Children)
            number.SpinBy(720, moveSeconds).Ease(Ease.Linear);
        Move();
        await Pause(moveSeconds);
        stageCharacter.State.SetEmpty(0);
        SoundLoader.PlaySfxFromKey(MO523_SoundKey.mn607_07_marimba);
        await Pause(1);
        await Explain(sum, firstResult, key.Node);
        numberTotal10.Pulse(1.5f, 1);
        await Pause(1);
        Move();
        await Pause(1.5f);
        if (flies)
            stageCharacter.Node.MoveBy(new(0, FlyUp), FlySeconds).Ease(Ease.InQuad);
        await Pause(flies ? FlySeconds : 1);
        CompleteStage();
    }

    private void Move()
    {
        SoundLoader.PlaySfxFromKey(voice);
        stageCharacter.State.Set(0, "correct", loop: true);
    }
}
