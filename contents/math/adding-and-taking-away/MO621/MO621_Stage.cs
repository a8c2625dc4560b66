/*
 * Runs one balloon subtraction from entrance to celebration. Usually PopSome lets the child pop
 * balloons and FindRest then asks for the number left; in the last stage FindRest comes first, and
 * Prove pops the balloons afterwards. Both ways meet in the reading of the sum and the popping of
 * the rest. The set _popped is the shared state: Pop adds to it, and Left, the closing of the gaps
 * and the hints are worked out from it.
 */
namespace Tovana.Contents.Math.MO621;

/// <summary>The child pops balloons, and finds out how many are left. In the last stage it says so first, and sees them pop after that.</summary>
public sealed class MO621_Stage : AskingStage
{
    /// <summary>
    /// Below and BarBelow are used twice, once to move things down in OnCreate and once to bring
    /// them up, so the two ways cancel out.
    /// </summary>
    private const float Below = 1150, BarBelow = 600, RiseSeconds = 3, LineUpSeconds = 2, PopInterval = 0.5f, BallsApart = 240;
    private const int Taken = 2, Rest = 4;

    private static readonly string[] s_pops = [MO621_SoundKey.mn406_02_balloon, MO621_SoundKey.Bang, MO621_SoundKey.Boing, MO621_SoundKey.Pluck, MO621_SoundKey.Hop];

    public Node balloonRoot = null!;
    public Node[] balloons = [];

    /// <summary>Balls with numbers to choose from.</summary>
    public Node[] quizBalls = [];
    public Node rightBall = null!;

    /// <summary>What stands on each of them.</summary>
    public int[] numbers = [];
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

    /// <summary>
    /// Worked out anew at each read, in the order of the row. Popping changes the next result, not
    /// an array already taken.
    /// </summary>
    private Node[] Left => [.. balloons.Where(balloon => !_popped.Contains(balloon))];

    protected override float SecondsAfterMistake => 1;

    /// <summary>
    /// Empty until the question is put, so that no sum counts as asked while balloons are still
    /// being popped.
    /// </summary>
    protected override string AskedSum => _isAsking ? formula.Seen : "";

    protected override async Task Run()
    {
        await Pause(0.4f);
        if (IsLastStage)
        {
            await Explain(MO621_SoundKey.kr_mo621_na_14, formula.Parts[0], formula.Parts[Taken]);
            await Pause(1);
        }
        else
            await PopSome();
        await FindRest();
        // The proof has to wait for the answer, since the balloons would give it away.
        if (IsLastStage)
            await Prove();
        await formula.Read(Visit);
        foreach (var balloon in Left)
            balloon.Pulse(1.15f, 1);
        await Pause(1);
        friend.State.Set(0, "clear", loop: true);
        // Left is read before the call, so Pop goes through a fixed array while the set grows.
        // Afterwards nothing is left.
        Pop(Left);
        await Pause(1);
        clear.PlayOnce();
        await CompleteStage(MO621_SoundKey.MO406_success_01);
    }

    protected override void OnCreate()
    {
        formula.Ask(Rest);
        bar.Node.LocalPosition -= new Vector3(0, BarBelow, 0);
        balloonRoot.LocalPosition -= new Vector3(0, Below, 0);
        bar.Set(quizBalls, BallsApart, ball => ball == rightBall);
    }

    private async Task PopSome()
    {
        Rise();
        task = MO621_SoundKey.Pop[Index];
        BeginTask(task, formula.Parts[0]);
        // The turn opens when the balloons have arrived, so none can be chosen on its way up.
        await Pause(RiseSeconds);
        OpenTurn(task);
        formula.Parts[Taken].Pulse(1.15f, 1.5f, 2);
        // Left is read again for each choice, so a popped balloon is not offered twice. With 5
        // balloons and requiredPop 2 the loop ends at three.
        while (_popped.Count < requiredPop)
            Pop(await Choose(Left));
        SoundLoader.PlaySfxFromKey(MO621_SoundKey.mn607_07_marimba);
        await CloseRanks(LineUpSeconds);
    }

    private void Rise()
    {
        SoundLoader.PlaySfxFromKey(MO621_SoundKey.mn607_09_whoosh);
        balloonRoot.MoveBy(new(0, Below), RiseSeconds).Ease(Ease.OutQuad);
    }

    private void Pop(params Node[] together)
    {
        SoundLoader.PlaySfxFromKey(Game.Random.Pick(s_pops));
        // One sound serves the whole group, also when all the remaining balloons pop at once.
        foreach (var balloon in together)
        {
            _popped.Add(balloon);
            pop.PlayOnce(balloon.Position);
            balloon.IsSwitchedOn = false;
        }
    }

    /// <summary>Those that are left come together.</summary>
    private Task CloseRanks(float seconds)
    {
        // There are as many places as balloons left, so the row closes up around its middle and
        // loses the height steps. The places are local to balloonRoot, which has to have stopped
        // rising for the row to stand at its final height.
        foreach (var (balloon, at) in Left.Zip(Arrange.Row(Left.Length, apart)))
            balloon.MoveLocalTo(new Vector3(at, 0), seconds).Ease(Ease.InOutQuad);
        return Pause(seconds);
    }

    /// <summary>How many are left?</summary>
    private async Task FindRest()
    {
        _isAsking = true;
        SoundLoader.PlaySfxFromKey(MO621_SoundKey.mn607_09_whoosh);
        bar.Rise().Forget();
        // The bar is awaited here, so the question comes when the balls are in place.
        await bar.Node.MoveBy(new(0, BarBelow), RiseSeconds).Ease(Ease.OutQuad).Finished(Visit);
        task = IsLastStage ? MO621_SoundKey.kr_mo621_na_18 : Index < 2 ? MO621_SoundKey.HowMany : MO621_SoundKey.HowManyNow;
        GiveTask(task, formula.Parts[0], formula.Parts[Taken], formula.Parts[Rest]);
        await Find(bar, WhyNot, Regret(MO621_SoundKey.c0361_12_blockfail, friend));
        var rings = SoundLoader.PlaySfxFromKey(MO621_SoundKey.c0362_10_success_02);
        friend.State.PlayOnce("correct");
        formula.Show(Rest);
        // Show makes the answer visible at once, so it is made transparent first and then fades in
        // within a second.
        formula.Parts[Rest].ExSetAlpha(0);
        formula.Parts[Rest].ExFadeTo(1, 1);
        // In the last stage the bar sinks while the balloons rise for the proof. Neither is
        // awaited here; the sounds and pauses below run meanwhile.
        if (IsLastStage)
        {
            bar.Node.MoveBy(new(0, -BarBelow), RiseSeconds).Ease(Ease.InQuad);
            Rise();
        }
        else
            bar.Node.ExFadeActive(false, 1);
        await Pause(rings);
        // Subtracted rather than counted from Left, because in the last stage nothing has popped
        // yet.
        SpokenNumber.Say(balloons.Length - requiredPop);
        await Pause(1);
    }

    /// <summary>Many children say how many were taken away. All others can count the balloons, once these are there.</summary>
    private string WhyNot(Node ball)
    {
        // quizBalls and numbers run parallel, so the index of the ball gives its number.
        var number = numbers[Array.IndexOf(quizBalls, ball)];
        if (number == requiredPop)
            return IsLastStage ? MO621_SoundKey.WillPop : MO621_SoundKey.HavePopped;
        // For 6 - 3 the ball 5 is too many and 2 too few. In the last stage Left still holds all
        // seven balloons, so a comparison would mislead, and no hint is given.
        return IsLastStage ? "" : number > Left.Length ? MO621_SoundKey.TooMany : MO621_SoundKey.TooFew;
    }

    /// <summary>The balloons come, and as many pop as the sum says.</summary>
    private async Task Prove()
    {
        await Say(MO621_SoundKey.kr_mo621_na_15);
        await Pause(0.3f);
        SoundLoader.PlayFromKey(MO621_SoundKey.kr_mo621_na_16);
        // Pops from the start of the row, one every half second: for 7 - 4 the first four go
        // within two seconds.
        foreach (var balloon in balloons.Take(requiredPop))
        {
            Pop(balloon);
            await Pause(PopInterval);
        }
        await Pause(1);
        await CloseRanks(RiseSeconds);
        foreach (var balloon in Left)
            balloon.Pulse(1.15f, 1);
        SoundLoader.PlayFromKey(MO621_SoundKey.kr_mo621_na_17);
        await Pause(2);
    }
}
