namespace Tovana.Contents.Math.MO621;

/// <summary>The child pops balloons, and finds out how many are left. In the last stage it says so first, and sees them pop after that.</summary>
public sealed class MO621_Stage : AskingStage
{
    private const float Below = 1150, RiseSeconds = 2.5f, LineUpSeconds = 1.5f, PopInterval = 0.5f, BallsApart = 240;
    private const int Taken = 2, Rest = 4;

    private static readonly string[] s_pops = [MO621_SoundKey.mn406_02_balloon, MO621_SoundKey.Bang, MO621_SoundKey.Boing, MO621_SoundKey.Pluck, MO621_SoundKey.Hop];

    public Node balloonRoot = null!;
    public Node[] balloons = [];

    /// <summary>Balls with numbers to choose from.</summary>
    public Node[] quizBalls = [];
    public Node rightBall = null!;
    public AnswerRow bar = null!;

    /// <summary>"5 - 2 = 3".</summary>
    public Formula formula = null!;

    public SkeletonRenderer friend = null!;
    public ParticleSystem pop = null!, clear = null!;

    /// <summary>How many pop.</summary>
    public int requiredPop;

    /// <summary>How far they are from each other.</summary>
    public float apart;

    private readonly HashSet<Node> _popped = [];
    private bool _isAsking;

    private Node[] Left => [.. balloons.Where(balloon => !_popped.Contains(balloon))];

    protected override string AskedSum => _isAsking ? formula.Seen : "";

    protected override async Task Run()
    {
        await Pause(0.4f);
        if (!IsLastStage)
            await PopSome();
        await FindRest();
        if (IsLastStage)
            await Prove();
        await formula.Read(Visit);
        foreach (var balloon in Left)
            balloon.Pulse(1.15f);
        await Pause(0.6f);
        friend.State.Set(0, "clear", loop: true);
        foreach (var balloon in Left)
        {
            Pop(balloon);
            await Pause(0.2f);
        }
        clear.PlayOnce();
        await CompleteStage(MO621_SoundKey.MO406_success_01);
    }

    protected override void OnCreate()
    {
        formula.Ask(Rest);
        balloonRoot.LocalPosition -= new Vector3(0, Below, 0);
        bar.Set(quizBalls, BallsApart, ball => ball == rightBall);
    }

    private async Task PopSome()
    {
        Rise();
        await Pause(RiseSeconds / 2);
        task = MO621_SoundKey.Pop[Index];
        GiveTask(task, formula.Parts[0], formula.Parts[Taken]);
        while (_popped.Count < requiredPop)
            Pop(await Choose(Left));
        SoundLoader.PlaySfxFromKey(MO621_SoundKey.mn607_07_marimba);
        await CloseRanks();
    }

    private void Rise()
    {
        SoundLoader.PlaySfxFromKey(MO621_SoundKey.mn607_09_whoosh);
        balloonRoot.MoveBy(new(0, Below), RiseSeconds).Ease(Ease.OutQuad);
    }

    private void Pop(Node balloon)
    {
        _popped.Add(balloon);
        SoundLoader.PlaySfxFromKey(Game.Random.Pick(s_pops));
        pop.PlayOnce(balloon.Position);
        balloon.IsSwitchedOn = false;
    }

    /// <summary>Those that are left come together.</summary>
    private Task CloseRanks()
    {
        foreach (var (balloon, at) in Left.Zip(Arrange.Row(Left.Length, apart)))
            balloon.MoveLocalTo(new Vector3(at, 0), LineUpSeconds).Ease(Ease.InOutQuad);
        return Pause(LineUpSeconds);
    }

    /// <summary>How many are left?</summary>
    private async Task FindRest()
    {
        _isAsking = true;
        SoundLoader.PlaySfxFromKey(MO621_SoundKey.mn607_09_whoosh);
        await bar.Rise();
        task = IsLastStage ? MO621_SoundKey.kr_mo621_na_14 : Index < 2 ? MO621_SoundKey.HowMany : MO621_SoundKey.HowManyNow;
        GiveTask(task, formula.Parts[0], formula.Parts[Taken], formula.Parts[Rest]);
        await Find(bar, react: Regret(MO621_SoundKey.c0361_12_blockfail, friend));
        SoundLoader.PlaySfxFromKey(MO621_SoundKey.c0362_10_success_02);
        friend.State.PlayOnce("correct");
        formula.Show(Rest);
        formula.Parts[Rest].ExSetAlpha(0);
        formula.Parts[Rest].ExFadeTo(1, 1);
        await Pause(1);
    }

    /// <summary>The balloons come, and as many pop as the sum says.</summary>
    private async Task Prove()
    {
        Rise();
        await Task.WhenAll(Pause(RiseSeconds), Say(MO621_SoundKey.kr_mo621_na_15));
        foreach (var balloon in balloons.Take(requiredPop))
        {
            Pop(balloon);
            await Pause(PopInterval);
        }
        await CloseRanks();
        foreach (var balloon in Left)
            balloon.Pulse(1.15f);
    }
}
