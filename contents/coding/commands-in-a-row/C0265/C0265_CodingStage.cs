using static Tovana.Contents.Coding.C0265.C0265_Cake;

namespace Tovana.Contents.Coding.C0265;

/// <summary>Cakes come along, and the child tells the cook what to put on them. Each block throws one topping.</summary>
public sealed class C0265_CodingStage : CodingTaskStage
{
    public const float CakeSpacing = 430;

    private const float CommandDuration = 2.2f, FlightBegins = 0.7f, FlightSeconds = 0.7f, FlightHeight = 170;
    private const float MiniMoveSpeed = 500, CakeMoveSpeed = 1000, FarAway = 2400, BesidePicture = -1300, AboveCake = 100;

    private static readonly string[] s_starts = [C0265_SoundKey.NarStage1Start, C0265_SoundKey.NarStage2Start, C0265_SoundKey.NarStage3Start, C0265_SoundKey.NarStage4Start, C0265_SoundKey.NarStage5Start];
    private static readonly string[] s_ends = [C0265_SoundKey.NarStage1Succress, C0265_SoundKey.NarStage2Succress, C0265_SoundKey.NarStage3Succress, C0265_SoundKey.NarStage4Succress, C0265_SoundKey.NarStage5Succress];

    /// <summary>Which order of the day it is, from 0.</summary>
    public int order;

    /// <summary>The cook.</summary>
    public SkeletonRenderer mini = null!;

    /// <summary>Carries the cakes; at 0 the first one stands before the cook.</summary>
    public Node cakeParent = null!;

    public IReadOnlyList<C0265_Cake> cakes = [];

    /// <summary>Runs below them.</summary>
    public Belt belt = null!;

    /// <summary>The topping in the air, and its pictures.</summary>
    public SpriteRenderer flying = null!;

    public IReadOnlyDictionary<EToppingType, Sprite> toppings = new Dictionary<EToppingType, Sprite>();

    public ParticleSystem completedCakeParticle = null!;

    /// <summary>What was thrown in this run, in its order.</summary>
    private readonly List<PlavoCommandBlock> _thrown = [];

    private int _answerCount;
    private float _stand;

    private bool IsLastOrder => order == s_ends.Length - 1;

    public C0265_CodingStage() => (advice, help) = (C0265_SoundKey.Wrong3, C0265_SoundKey.Wrong5);

    protected override bool IsSolved => _answerCount == cakes.Count;

    /// <summary>One sees it: a layer has something else on it, or nothing, or there was too much.</summary>
    private string WhyNot => _answerCount == cakes.Count || cakes[_answerCount].IsCompleted ? C0265_SoundKey.TooMuch
        : !cakes[_answerCount].IsSpoiled ? C0265_SoundKey.EmptyLayer
        : HasBegunAgain ? C0265_SoundKey.FrameRepeatsAll
        : answer is [{ Inside.Count: 1 }, { Inside.Count: 1 }] && this.MixesParts() ? C0265_SoundKey.BlocksTakeTurns
        : IsForNextCake ? C0265_SoundKey.CakeNotDone
        : IsForCakeBefore ? C0265_SoundKey.CakeWasFull
        : cakes[_answerCount].toppingType switch
        {
            EToppingType.Blueberry => C0265_SoundKey.WantsBlueberries,
            EToppingType.Choco => C0265_SoundKey.WantsChocolate,
            _ => C0265_SoundKey.WantsStrawberries,
        };

    /// <summary>Whether a frame has gone back to another topping, though only its last one was to come again.</summary>
    private bool HasBegunAgain => _thrown is [.. var before, var last] && before.Contains(last) && !before[^1].Command.Equals(last.Command);

    /// <summary>Whether the last topping was for the next cake, while this one still wants some more.</summary>
    private bool IsForNextCake => cakes[_answerCount].IsBegun && _answerCount < cakes.Count - 1 && _thrown[^1].Command.Equals(cakes[_answerCount + 1].toppingType);

    /// <summary>Whether it was one more for the cake that is full.</summary>
    private bool IsForCakeBefore => !cakes[_answerCount].IsBegun && _answerCount > 0 && _thrown[^1].Command.Equals(cakes[_answerCount - 1].toppingType);

    protected override float SizeAtWork => 1.05f;

    protected override async Task Run()
    {
        if (order == 0)
        {
            await Pause(1);
            await Say(C0265_SoundKey.NarStart);
        }
        await Walk(_stand);
        await Slide(0, CakeMoveSpeed, C0265_SoundKey.c0262_03_moving02);
        BeginTask(task = s_starts[order]);
        await ShowPanel();
        BeginBuilding();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        flying.Node.IsSwitchedOn = false;
        cakeParent.LocalPosition = new(FarAway, 0, 0);
        _stand = mini.Node.LocalPosition.X;
        mini.Node.LocalPosition = mini.Node.LocalPosition with { X = order == 0 ? 0 : BesidePicture };
    }

    protected override async Task<bool> PlayCommand(PlavoCommandBlock block, bool isLast, CancellationToken run)
    {
        // Behind the last cake there is nothing to put anything on.
        var cake = cakes[Math.Min(_answerCount, cakes.Count - 1)];
        var topping = (EToppingType)block.Command;
        _thrown.Add(block);
        Throw(topping, cake.NextPlace).Forget();
        await EnterCommandBlock(block, CommandDuration, run);
        if (!cake.AddTopping(topping))
        {
            SoundLoader.PlayFromKey(C0265_SoundKey.c0362_11_fail_02);
            return false;
        }
        SoundLoader.PlayFromKey(C0265_SoundKey.DropMaterial);
        if (cake.IsCompleted && (isLast || _answerCount < cakes.Count - 1))
        {
            ExitCommandBlock(block);
            await Finish(cake);
        }
        return true;
    }

    protected override Task Fail()
    {
        mini.State.Set(0, "wrong");
        // Whoever counts the layers there finds a number that is too big.
        return Explain(answer[0].Inside.Count > 1 && WrongNumber is { } number ? number : WhyNot);
    }

    protected override async Task StartOver()
    {
        foreach (var cake in cakes)
            blockDestroyParticlePool!.PlayParticle(cake.Node.Position + new Vector3(0, AboveCake, 0));
        SoundLoader.PlayFromKey(C0265_SoundKey.c0162_11_explode);
        mini.State.Set(0, "idle", loop: true);
        cakeParent.LocalPosition = new(FarAway, 0, 0);
        foreach (var cake in cakes)
            cake.Renew();
        _answerCount = 0;
        _thrown.Clear();
        await Pause(0.5f);
        await Slide(0, CakeMoveSpeed, C0265_SoundKey.c0262_03_moving02);
    }

    /// <summary>After the last order the cook steps forward, claps for everybody, and smiles.</summary>
    protected override async Task Succeed()
    {
        if (IsLastOrder)
        {
            await Slide(-FarAway, CakeMoveSpeed, C0265_SoundKey.c0262_03_moving02_02);
            await Walk(0);
        }
        mini.State.Set(0, "clap", loop: !IsLastOrder);
        if (IsLastOrder)
            mini.State.Add(0, "smile", loop: true);
        await Praise(s_ends[order]);
        if (!IsLastOrder)
            await Slide(-FarAway, CakeMoveSpeed, C0265_SoundKey.c0262_03_moving02_02);
        CompleteStage();
    }

    private Task Walk(float x) => mini.GoBy(x - mini.Node.LocalPosition.X, Gait.Run, Visit);

    private async Task Finish(C0265_Cake cake)
    {
        SoundLoader.PlayFromKey(C0265_SoundKey.MakeCake);
        mini.State.Set(0, "clap");
        mini.State.Add(0, "idle", loop: true);
        completedCakeParticle.PlayOnce(cake.Node.Position + new Vector3(0, AboveCake, 0));
        _answerCount++;
        await Pause(1);
        if (!IsSolved)
            await Slide(-_answerCount * CakeSpacing, MiniMoveSpeed);
        await Pause(1);
    }

    private async Task Slide(float x, float speed, string sound = "")
    {
        SoundLoader.PlayFromKey(sound);
        var way = x - cakeParent.LocalPosition.X;
        var seconds = MathF.Abs(way) / speed;
        belt.Run(way, seconds).Forget();
        await cakeParent.MoveLocalXTo(x, seconds).Ease(Ease.InOutQuad).Finished(Visit);
    }

    /// <summary>The cook throws a topping, which flies to the cake.</summary>
    private async Task Throw(EToppingType topping, Vector3 to)
    {
        mini.State.Set(0, "throw");
        mini.State.Add(0, "idle", loop: true);
        // Sweet things make her laugh.
        if (topping != EToppingType.Blueberry)
            SoundLoader.PlaySfxFromKey(C0265_SoundKey.Giggle);
        await Pause(FlightBegins);
        flying.Sprite = toppings[topping];
        flying.Node.Position = mini.Node.Position + new Vector3(80, 230, 0);
        flying.Node.IsSwitchedOn = true;
        await flying.Node.JumpTo(to, FlightHeight, FlightSeconds).Finished(Visit);
        await Pause(CommandDuration - FlightBegins - FlightSeconds - 0.02f);
        flying.Node.IsSwitchedOn = false;
    }
}
