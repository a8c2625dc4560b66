namespace Tovana.Contents.Math.MO404;

/// <summary>The child brings the plate with as many fruits as are missing, or taps it. Then each of four friends gets one.</summary>
public sealed class MO404_Stage : AskingStage
{
    private const float HopSeconds = 0.5f, TogetherSeconds = 1.1f;

    public SkeletonRenderer[] friends = [];
    public MO404_DragUnit[] dragUnits = [];

    /// <summary>The big plate.</summary>
    public DropPlace vessel = null!;

    /// <summary>What lies on it from the start.</summary>
    public Node[] fruits = [];

    /// <summary>Where others are missing.</summary>
    public Node[] focus = [];

    /// <summary>The key of the sum.</summary>
    public string sum = "";

    /// <summary>Whether the child has let go of a little plate beside the big one.</summary>
    private bool _isBeside;

    private SkeletonRenderer Vezo => friends[^1];

    /// <summary>Vezo finishes what he says of a wrong plate.</summary>
    protected override float SecondsAfterMistake => _isBeside ? base.SecondsAfterMistake : float.PositiveInfinity;

    protected override bool RingsAtEnd => true;

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        foreach (var friend in friends)
        {
            friend.State.PlayOnce("greeting");
            friend.Rest(Visit).Forget();
        }
        await Pause(Vezo.Call(Cry.Hello));
        SoundLoader.PlaySfxFromKey(MO404_SoundKey.mo404_09_blinkloop_02);
        GiveTask(task, [.. focus, .. dragUnits.Select(static unit => unit.Node)]);
        Sigh(() => Game.Random.Pick(friends).State.PlayOnce("curious")).Forget();
    }

    protected override void OnCreate()
    {
        vessel.Takes = piece => piece is MO404_DragUnit unit && unit.fruits.Length == focus.Length;
        foreach (var unit in dragUnits)
        {
            // It may be taken while it still shakes its head.
            unit.KeepHome();
            unit.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MO404_SoundKey.mo404_01_pickup);
                unit.number.IsSwitchedOn = false;
            };
            unit.OnEndDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO404_SoundKey.mo404_02_smalldrop);
            unit.CameHome += () => unit.number.IsSwitchedOn = true;
            unit.Dropped += drop => _isBeside = drop.Place is null;
            unit.Tapped += _ => _isBeside = false;
            AnswerWith(unit, vessel, isRight => Judge(unit, isRight));
            unit.Settled += () => Clear(unit).Forget();
        }
    }

    private void Judge(MO404_DragUnit unit, bool isRight)
    {
        if (isRight)
        {
            CloseTurn();
            Hit();
            return;
        }
        Vezo.State.PlayOnce("wrong");
        if (_isBeside)
            SoundLoader.PlaySfxFromKey(MO404_SoundKey.mo523_02_back_02_01);
        else
            vessel.Node.ShakePlace(new(14, 0));
        MissAndReply(async () =>
        {
            // The right plate only missed the big one.
            await Say(unit.fruits.Length == focus.Length ? task : unit.fruits.Length < focus.Length ? MO404_SoundKey.TooFew : MO404_SoundKey.TooMany);
            SoundLoader.PlaySfxFromKey(MO404_SoundKey.mn408_02_stomach_02);
        }).Forget();
    }

    private async Task Clear(MO404_DragUnit unit)
    {
        foreach (var (fruit, gap) in unit.fruits.Zip(focus))
        {
            fruit.SetParent(vessel.Node);
            fruit.JumpTo(gap.Position, 120, HopSeconds);
            gap.IsSwitchedOn = false;
        }
        vessel.Node.Pulse(1.2f);
        unit.Node.ExFadeActive(false, 0.3f);
        SoundLoader.PlaySfxFromKey(MO404_SoundKey.mo404_05_marimba);
        foreach (var friend in friends)
            friend.State.PlayOnce("correct");
        await Task.WhenAll(Say(MO404_SoundKey.kr_m_mn_07_2), Pause(HopSeconds));
        Node[] all = [.. fruits, .. unit.fruits];
        await ExplainGroups(sum, fruits, unit.fruits);
        await Pause(0.3f);
        await CountAloud(all, apart: 1.1f);
        foreach (var fruit in all)
            fruit.Pulse(1.3f);
        await Pause(TogetherSeconds);
        foreach (var (friend, fruit) in friends.Zip(all))
            await Eat(friend, fruit);
        await Pause(HopSeconds);
        foreach (var friend in friends)
            friend.State.Set(0, "clear", loop: true);
        await CompleteStage(MO404_SoundKey.mo404_04_stageclear);
    }

    private async Task Eat(SkeletonRenderer friend, Node fruit)
    {
        SoundLoader.PlaySfxFromKey(MO404_SoundKey.Hop);
        fruit.JumpTo(friend.Node.Position + new Vector3(0, 190, 0), 160, HopSeconds);
        await Pause(HopSeconds);
        SoundLoader.PlaySfxFromKey(MO404_SoundKey.Eat);
        friend.State.PlayOnce("eat");
        fruit.ScaleTo(0, 0.35f);
        // The next fruit flies while this friend still tells how good it is.
        await Pause(MathF.Max(0.1f, friend.CallInTurn(Cry.Yummy) - HopSeconds));
    }
}
