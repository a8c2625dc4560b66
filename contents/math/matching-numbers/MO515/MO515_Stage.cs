namespace Tovana.Contents.Math.MO515.Scripts;

/// <summary>A robot has one battery and needs another, so that both make its number. The child brings it, or taps it.</summary>
public sealed class MO515_Stage : StageBase
{
    private const float ShakeSeconds = 0.5f, DanceSeconds = 2.2f, AwakeSeconds = 2;

    public SkeletonRenderer robot = null!;
    public DropPlace socket = null!;
    public LoosePiece[] batteries = [];
    public LoosePiece right = null!;

    /// <summary>The number that the robot needs, and the numbers of both batteries on its chest; the second one asks.</summary>
    public TextRenderer number = null!, first = null!, second = null!;
    public ParticleSystem successParticle = null!;

    /// <summary>Blinks around the number that is asked for.</summary>
    public Node edge = null!;

    /// <summary>Whether what the child has brought comes first, on the chest and in both sums.</summary>
    public bool isTurned;

    /// <summary>The keys of the task, and of what is said when it wakes up.</summary>
    public string task = "", joy = "";

    /// <summary>What the second battery must say.</summary>
    public int missing;

    protected override bool CountsSlips => true;

    protected override bool RingsAtEnd => true;

    protected override async Task Run()
    {
        socket.Takes = piece => piece == right;
        foreach (var battery in batteries)
        {
            battery.KeepHome();
            battery.StaysWhenWrong = true;
            battery.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO515_SoundKey.dragStart);
            battery.Dropped += drop => Judge(battery, drop.IsRight);
            battery.Tapped += _ =>
            {
                SoundLoader.PlaySfxFromKey(MO515_SoundKey.dragStart);
                if (battery == right)
                    battery.Settle(socket);
                Judge(battery, battery == right);
            };
        }
        await Pause(0.5f);
        if (IsFirstStage)
        {
            await Say(MO515_SoundKey.narr_0);
            await Pause(0.5f);
        }
        // One looks at the robot before it wishes for a number.
        BeginTask(task);
        await Pause(2);
        SoundLoader.PlaySfxFromKey(MO515_SoundKey.pop);
        number.Node.Parent!.PopUp(1, 0.7f).Ease(Ease.OutElastic);
        OpenTurn(task);
        await Pause(1.5f);
        await Blink();
    }

    protected override void OnCreate()
    {
        robot.State.Set(0, "sleep", loop: true);
        number.Node.Parent!.LocalScale = default;
        edge.IsSwitchedOn = false;
    }

    /// <summary>Here something is missing: that is seen while it is asked for, until the child has found it.</summary>
    private async Task Blink()
    {
        if (!Interact!.CanInteract)
            return;
        second.Node.Pulse(1.4f, 0.8f, 2);
        SoundLoader.PlaySfxFromKey(MO515_SoundKey.blink);
        for (var i = 0; i < 4; i++)
        {
            edge.IsSwitchedOn = i % 2 == 0 && Interact.CanInteract;
            await Pause(0.15f);
        }
    }

    private void Judge(LoosePiece battery, bool isRight)
    {
        if (isRight)
        {
            Interact!.CanInteract = false;
            Hit();
            WakeUp(battery).Forget();
            return;
        }
        SoundLoader.PlaySfxFromKey(MO515_SoundKey.fail_drop);
        SoundLoader.PlaySfxFromKey(MO515_SoundKey.fail);
        robot.State.PlayOnce("wrong", then: "sleep");
        ShakeOff(battery, Miss()).Forget();
    }

    /// <summary>One sees that it doesn't fit before it goes back.</summary>
    private async Task ShakeOff(LoosePiece battery, bool needsHelp)
    {
        battery.Node.SayNo();
        await CloseFor(ShakeSeconds);
        if (battery.IsLoose && battery.Node.LocalPosition != battery.Home)
            await battery.GoHome();
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    private async Task WakeUp(LoosePiece battery)
    {
        SoundLoader.PlaySfxFromKey(MO515_SoundKey.success_drop_0);
        successParticle.PlayOnce(battery.Node.Position);
        await Pause(0.2f);
        SoundLoader.PlaySfxFromKey(MO515_SoundKey.success_drop_1);
        await Pause(0.1f);
        battery.Node.ScaleTo(0, 0.2f);
        second.Text = $"{missing}";
        foreach (var rest in batteries.Where(rest => rest != battery))
            rest.Node.ExFadeTo(0, 0.5f);
        await Pause(0.2f);
        robot.State.Set(0, "dance", loop: true);
        SoundLoader.PlaySfxFromKey(Index % 2 == 0 ? MO515_SoundKey.success_0 : MO515_SoundKey.success_1);
        await Task.WhenAll(Cheer(), Pause(DanceSeconds));
        // It holds still while its numbers are read.
        robot.State.TimeScale = 0;
        await Pause(0.5f);
        var (one, other) = isTurned ? (second, first) : (first, second);
        var sums = MO515Scene.SumsOf(int.Parse(one.Text), int.Parse(other.Text));
        await Task.WhenAll(Explain(sums[0], one.Node, other.Node, number.Node), Pause(3.2f));
        await Task.WhenAll(Explain(sums[1], number.Node, one.Node, other.Node), Pause(2.8f));
        robot.State.TimeScale = 1;
        await CompleteStage(MO515_SoundKey.stageClear, AwakeSeconds);
    }

    private async Task Cheer()
    {
        await Pause(robot.Call(Cry.Joy));
        await Say(joy);
    }
}
