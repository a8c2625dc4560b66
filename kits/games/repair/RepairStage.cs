namespace Tovana.Modules.MO426.Fennik;

/// <summary>
/// A vehicle comes to the repair shop. It shows how many things it needs and which it has; the child brings the box with the rest, or taps
/// it, and the vehicle drives off.
/// </summary>
public sealed class RepairStage : FennikNormalStage
{
    private const float FarAway = 2000, BenchSeconds = 1.5f, ArriveSeconds = 1.5f, LeaveSeconds = 3, Turns = 6, BenchDepth = 420, Swelling = 1.2f, SwellSeconds = 0.7f, BlinkSeconds = 0.3f;
    private const int Blinks = 3;
    private const string Vroom = "mo651_08_vroom", Twinkle = "mo404_09_blinkloop_02", Wrong = "c0361_12_blockfail", Appears = "mn607_08_pop", Thanks = "LastWords", Gaps = "Gaps";
    private const string Taken = "mo503_03_touch", Fits = "mn509_02_objectdrop", Solved = "mn607_07_marimba", Cleared = "mn401_02_stageclear";

    /// <summary>The vehicle, with all that lies on it.</summary>
    public SkeletonRenderer carAnim = null!;

    /// <summary>Who drives it, and is glad in the end.</summary>
    public Passenger? driver;

    /// <summary>Wheels that lie on it, and turn when it rolls.</summary>
    public IReadOnlyList<Node> wheels = [];

    /// <summary>Whether it comes from the right, and leaves to the left.</summary>
    public bool looksLeft;

    /// <summary>Says how many things it needs.</summary>
    public Node bubbleRoot = null!;

    /// <summary>What it has, and what the child brings.</summary>
    public Node resultImgRoot_1 = null!, resultImgRoot_2 = null!;

    /// <summary>Blinks where something is missing.</summary>
    public Node impactImg = null!;

    public ParticleSystem smogEffect = null!;

    /// <summary>Where the boxes belong: the whole vehicle.</summary>
    public DropPlace resultTrigger = null!;

    /// <summary>The bench with the boxes.</summary>
    public Node selectRoot = null!;

    public List<LoosePiece> dragObject = [];

    /// <summary>Which of them has the missing things.</summary>
    public int correctIndex;

    /// <summary>The keys of the driver's request, of the sum that is heard at the end, and of the sound with which the vehicle leaves.</summary>
    public string task = "", result = "", leaving = "";

    /// <summary>The key of what is heard beside its engine when the vehicle comes, if anything.</summary>
    public string coming = "";

    /// <summary>Whether mistakes are written into the child's record.</summary>
    public bool keepsMistakes = true;

    /// <summary>Whether it stands there from the beginning.</summary>
    public bool isThere;

    /// <summary>Whether one sees its smoke when it comes, too.</summary>
    public bool isSmoky;

    /// <summary>Whether one sees where something is missing before one sees how many things it needs. Then it stays bright there.</summary>
    public bool blinksFirst;

    /// <summary>The key of what is heard while the driver is glad, if anything.</summary>
    public string applause = "";

    /// <summary>The sum that each box makes with what the vehicle has: whoever brings a wrong one hears it.</summary>
    public IReadOnlyList<string> sums = [];

    /// <summary>The sums that were told already, also by earlier vehicles.</summary>
    public HashSet<string> told = [];

    private Vector3 _stand, _bench;

    protected override bool KeepsMistakes => keepsMistakes;

    protected override bool CountsSlips => true;

    private LoosePiece Right => dragObject[correctIndex];

    private float Way => looksLeft ? -FarAway : FarAway;

    /// <summary>The sum that each box makes with what is there, and that a wrong one doesn't make as many as are needed.</summary>
    public static string[] Tries(int has, int needs, int[] boxes) => Array.ConvertAll(boxes, box => Formula.Sum(has, box, needs));

    protected override async Task Run()
    {
        selectRoot.MoveLocalTo(_bench, BenchSeconds);
        await Pause(1);
        if (!isThere)
            Come();
        if (blinksFirst)
        {
            await Pause(isThere ? 0 : ArriveSeconds);
            Blink().Forget();
            await Pause(BlinkSeconds * Blinks * 2);
            Wish();
        }
        else
        {
            await Pause(1);
            Wish();
            // It stands when something is asked for.
            await Pause(1);
            Blink().Forget();
        }
        GiveTask(task);
    }

    protected override void OnCreate()
    {
        (_stand, _bench) = (carAnim.Node.LocalPosition, selectRoot.LocalPosition);
        if (!isThere)
            carAnim.Node.LocalPosition -= new Vector3(Way, 0, 0);
        selectRoot.LocalPosition -= new Vector3(0, BenchDepth, 0);
        Staticfunction_Fennik.DeactiveList([bubbleRoot, resultImgRoot_2, impactImg]);
        resultTrigger.Takes = piece => piece == Right;
        foreach (var piece in dragObject)
        {
            piece.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(Taken);
            piece.Dropped += drop => Judge(piece, drop.IsRight);
            piece.Tapped += _ =>
            {
                if (normalShare.IsOpen && piece != Right)
                    piece.Node.SayNo();
                Judge(piece, piece == Right);
            };
        }
    }

    private void Come()
    {
        SoundLoader.PlayFromKey(Vroom);
        SoundLoader.PlaySfxFromKey(coming);
        carAnim.State.Set(0, "move", loop: true);
        if (isSmoky)
            smogEffect.PlayOnce(seconds: ArriveSeconds);
        carAnim.Node.MoveLocalTo(_stand, ArriveSeconds).Ease(Ease.OutQuad).OnComplete(() => carAnim.State.PlayOnce("stop"));
        Roll(ArriveSeconds, Ease.OutQuad);
    }

    private void Wish()
    {
        SoundLoader.PlayFromKey(Appears);
        Pop(bubbleRoot);
    }

    private async Task Blink()
    {
        SoundLoader.PlayFromKey(Twinkle);
        // Until it is repaired.
        for (var i = 0; i < Blinks * 2 && !resultImgRoot_2.IsSwitchedOn; i++)
        {
            impactImg.IsSwitchedOn = i % 2 == 0;
            await Pause(BlinkSeconds);
        }
        impactImg.IsSwitchedOn = blinksFirst && !resultImgRoot_2.IsSwitchedOn;
    }

    private void Judge(LoosePiece piece, bool isRight)
    {
        if (!normalShare.IsOpen)
            return;
        if (isRight)
        {
            normalShare.IsOpen = false;
            Hit();
            Repair(piece).Forget();
            return;
        }
        var makes = piece == Right ? "" : sums[dragObject.IndexOf(piece)];
        MissAndHelp(Wrong, carAnim, WhyNot(makes));
        if (makes.Length > 0)
            bubbleRoot.Pulse(Swelling, SwellSeconds);
    }

    /// <summary>Whoever brings as many once more hears what to count, where one sees how many are missing.</summary>
    private string WhyNot(string makes) => makes.Length > 0 && !told.Add(makes) && SoundLoader.ContainsKey(Gaps) ? Gaps : makes;

    private async Task Repair(LoosePiece piece)
    {
        piece.Node.IsSwitchedOn = false;
        impactImg.IsSwitchedOn = false;
        SoundLoader.PlayFromKey(Fits);
        Pop(resultImgRoot_2);
        Burst(resultImgRoot_2);
        carAnim.State.PlayOnce("touch");
        driver?.State.PlayOnce("correct");
        SoundLoader.PlayFromKey(Solved);
        SoundLoader.PlaySfxFromKey(applause);
        await Pause(1);
        await Task.WhenAll(Explain(result, resultImgRoot_1, resultImgRoot_2, bubbleRoot), Pause(3));
        if (applause.Length > 0)
        {
            // It is as many as the driver has wished for.
            SoundLoader.PlaySfxFromKey(applause);
            driver?.State.PlayOnce("correct");
            bubbleRoot.Pulse(Swelling, SwellSeconds);
            await Pause(SwellSeconds);
        }
        Staticfunction_Fennik.DisableTween(bubbleRoot);
        await Pause(0.5f);
        selectRoot.MoveBy(new(0, -BenchDepth), 1);
        await Pause(1);
        if (IsLastStage)
        {
            driver?.State.Set(0, "clear", loop: true);
            LeaveAfterThanks().Forget();
        }
        else
        {
            Leave();
            // One sees it drive off before the next one comes.
            await Pause(LeaveSeconds / 2);
        }
        await CompleteStage(Cleared);
    }

    /// <summary>The last vehicle stays until its driver has spoken: so one sees what the child has done.</summary>
    private async Task LeaveAfterThanks()
    {
        await Wait.Until(static () => SoundLoader.IsSaying(Thanks), Lifetime.Token);
        await SoundLoader.Quiet(Lifetime.Token);
        Leave();
    }

    private void Leave()
    {
        SoundLoader.PlayFromKey(leaving);
        carAnim.State.Set(0, "move", loop: true);
        smogEffect.PlayOnce();
        carAnim.Node.MoveBy(new(Way, 0), LeaveSeconds).Ease(Ease.InCirc);
        Roll(LeaveSeconds, Ease.InCirc);
    }

    private void Roll(float seconds, Ease ease)
    {
        foreach (var wheel in wheels)
            wheel.SpinBy(looksLeft ? 360 * Turns : -360 * Turns, seconds).Ease(ease);
    }

    private static void Pop(Node thing)
    {
        thing.IsSwitchedOn = true;
        Staticfunction_Fennik.ShowTweenZeroDavi(thing, Swelling, SwellSeconds);
    }
}
