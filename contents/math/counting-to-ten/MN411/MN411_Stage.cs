namespace Tovana.Contents.Math.MN411.Scripts;

/// <summary>A room full of sleeping toys. Each that the child touches wakes up and is counted; then they have a party.</summary>
public sealed class MN411_Stage : CustomShareDataStage<MN411_ShareData>, IKnowsNextMoves
{
    private const float PartySeconds = 5, BallFalls = 370;

    public MN411_Toy[] toys = [];

    /// <summary>The same room at night, for the party.</summary>
    public Node nightBG = null!;

    /// <summary>In which light the mirror ball hangs there.</summary>
    public Color ballColor;

    /// <summary>How many are awake.</summary>
    public TextRenderer stageNum = null!;

    private static readonly string[] s_tasks = [MN411_SoundKey.kr_m_na_227_02, MN411_SoundKey.kr_m_na_227_03, MN411_SoundKey.WakeSchool, MN411_SoundKey.WakeLast];

    private static readonly string[] s_numbers = [MN411_SoundKey.kr_m_na_01_02, MN411_SoundKey.kr_m_na_02_02, MN411_SoundKey.kr_m_na_03_02, MN411_SoundKey.kr_m_na_04_02, MN411_SoundKey.kr_m_na_05_02, MN411_SoundKey.kr_m_na_06_02, MN411_SoundKey.kr_m_na_07_02];

    private int _awake;

    /// <summary>One may wake them in any order.</summary>
    protected override bool IsAllRight => true;

    private IEnumerable<Node> Asleep => toys.Where(static toy => !toy.IsOn).Select(static toy => toy.Node);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteract: true } ? Asleep.Select(static toy => new Move.Tap(toy)) : [];

    protected override Task Run()
    {
        foreach (var toy in toys)
            WhenTapped(toy.Node, () => Touch(toy));
        Node.Add<CountingFinger>(finger => finger.left = () => Asleep);
        GiveTask(s_tasks[Index]);
        return Task.CompletedTask;
    }

    protected override void OnCreate()
    {
        nightBG.IsSwitchedOn = false;
        stageNum.Node.IsSwitchedOn = false;
        foreach (var toy in toys)
            toy.Sleep();
    }

    protected override Task OnNoReactionGuideStart(CancellationToken token) => RepeatTask(token, Asleep, 1.1f);

    private void Touch(MN411_Toy toy)
    {
        // One never knows what a robot says next.
        SoundLoader.PlaySfxFromKey(toy.anim.Skeleton.Data.Name is "robot" ? Game.Random.Pick(MN411_SoundKey.mn411_robot) : MN411_SoundKey.VoiceOf(toy.anim.Skeleton.Data.Name));
        if (toy.IsOn)
        {
            toy.React();
            SoundLoader.PlayFromKeyIfNonePlaying(MN411_SoundKey.Awake);
            return;
        }
        toy.WakeUp();
        Hit();
        customShareData.particleToyOn.PlayOnce(new(toy.anim.Bounds.Center, 0));
        Count().Forget();
    }

    private async Task Count()
    {
        _awake++;
        stageNum.Node.IsSwitchedOn = true;
        stageNum.Text = $"{_awake}";
        stageNum.Node.Pulse(1.3f);
        SoundLoader.PlayFromKey(s_numbers[_awake - 1]);
        if (_awake < toys.Length)
            return;
        Interact!.CanInteract = false;
        await Party();
    }

    private async Task Party()
    {
        await Say(MN411_SoundKey.mn607_07_marimba_03);
        nightBG.IsSwitchedOn = true;
        foreach (var toy in toys)
            toy.Dance();
        SoundLoader.PlaySfxFromKey(MN411_SoundKey.MN411_mirrorball_1);
        SoundLoader.PlayBgm(MN411_SoundKey.mn411_dance, 0.5f);
        customShareData.mirrorball.Get<SpriteRenderer>()!.Color = ballColor;
        customShareData.mirrorball.MoveBy(new(0, -BallFalls), 0.8f).Ease(Ease.OutBack);
        customShareData.particleStageClear.PlayOnce();
        await Task.WhenAll(Pause(PartySeconds), SumUp());
        customShareData.mirrorball.MoveBy(new(0, BallFalls), 0.5f);
        SoundLoader.PlayBgm(MN411_SoundKey.BGM001, 1);
        CompleteStage();
    }

    private async Task SumUp()
    {
        await Say(MN411_SoundKey.mn401_02_stageclear);
        stageNum.Node.Pulse(1.5f, 1);
        await Say(toys.Length == 6 ? MN411_SoundKey.kr_m_na_16_01_02 : MN411_SoundKey.kr_m_na_17_01_02);
    }
}
