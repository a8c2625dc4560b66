namespace Tovana.Contents.Math.MO515.Scripts;

/// <summary>A robot has one battery and needs another, so that both make its number. The child brings it, or taps it.</summary>
public sealed class MO515_Stage : StageBase
{
    /// <summary>After so long, the last sentence is about what the robot does.</summary>
    private const float SumSeconds = 1.4f;

    public SkeletonRenderer robot = null!;
    public DropPlace socket = null!;
    public LoosePiece[] batteries = [];
    public LoosePiece right = null!;

    /// <summary>The number that the robot needs, and the numbers of both batteries on its chest; the second one asks.</summary>
    public TextRenderer number = null!, first = null!, second = null!;
    public ParticleSystem successParticle = null!;

    /// <summary>Blinks around the number that is asked for.</summary>
    public Node edge = null!;

    /// <summary>Whether both sums begin with what the child has brought.</summary>
    public bool isTurned;

    /// <summary>The keys of the task and of the sum.</summary>
    public string task = "", sum = "";

    /// <summary>What the second battery must say.</summary>
    public int missing;

    protected override async Task Run()
    {
        socket.Takes = piece => piece == right;
        foreach (var battery in batteries)
        {
            battery.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(MO515_SoundKey.dragStart);
            battery.Slipped += static _ => SoundLoader.PlaySfxFromKey(MO515_SoundKey.mo523_02_back_02_01);
            battery.Dropped += drop => Judge(battery, drop.IsRight);
            battery.Tapped += _ =>
            {
                if (battery == right)
                    battery.Settle(socket);
                Judge(battery, battery == right);
            };
        }
        SoundLoader.PlaySfxFromKey(MO515_SoundKey.pop);
        number.Node.Parent!.PopUp();
        if (IsFirstStage)
        {
            TellAndAsk(
                async () =>
                {
                    await Say(MO515_SoundKey.narr_0);
                    Blink().Forget();
                },
                task);
            return;
        }
        GiveTask(task);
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
        await Pause(0.6f);
        if (!Interact!.CanInteract)
            return;
        second.Node.Pulse(1.4f, 0.8f, 2);
        SoundLoader.PlaySfxFromKey(MO515_SoundKey.blink);
        for (var i = 0; i < 4; i++)
        {
            edge.IsSwitchedOn = i % 2 == 0 && Interact.CanInteract;
            await Pause(0.2f);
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
        battery.Node.SayNo();
        robot.State.PlayOnce("wrong", then: "sleep");
        MissAndHelp();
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
        robot.State.Set(0, "dance", loop: true);
        SoundLoader.PlaySfxFromKey(Index % 2 == 0 ? MO515_SoundKey.success_0 : MO515_SoundKey.success_1);
        await Pause(MathF.Max(0.6f, robot.Call(Cry.Joy)));
        // It holds still while its numbers are read: what both batteries make, and what the number is made of.
        robot.State.TimeScale = 0;
        var (one, other) = isTurned ? (second, first) : (first, second);
        await Explain($"{one.Text} + {other.Text} = {number.Text}", one.Node, other.Node, number.Node);
        var told = Explain(sum, number.Node, one.Node, other.Node);
        await Pause(SumSeconds);
        robot.State.TimeScale = 1;
        await told;
        await CompleteStage(MO515_SoundKey.stageClear);
    }
}
