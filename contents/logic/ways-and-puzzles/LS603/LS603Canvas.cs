namespace Tovana.Contents.Logic.LS603;

/// <summary>A boy catches insects on his way, and lets them all go among flowers.</summary>
public sealed class LS603Canvas : RoadTrip
{
    private const float ReachSeconds = 0.5f, SwingSeconds = 0.4f, InNetSize = 0.45f, InNetSeconds = 0.5f, StowSeconds = 0.25f, FlightSeconds = 1, Apart = 0.2f, WatchSeconds = 1, ByeSeconds = 0.3f;

    private static readonly string[] s_swings = [LS603_SoundKey.ls603_09_whoosh, LS603_SoundKey.ls603_03_whoosh02];

    /// <summary>The middle of the net, seen from the hand that holds it.</summary>
    private static readonly Vector2 s_net = new(14, 16);

    /// <summary>The insects where they come to rest, in the order in which they were caught.</summary>
    public Node[] bugs = [];

    protected override RoadSounds Sounds { get; } = new(
        LS603_SoundKey.ls603_01_squeak_02, LS603_SoundKey.ls603_01_smalldrop, "", LS603_SoundKey.ls603_03_success,
        LS603_SoundKey.ls603_kr_l_char_04_01, LS603_SoundKey.ls603_11_blockfail, LS603_SoundKey.ls603_03_dragtouch);

    protected override float Looks => 0.7f;

    private FillingBasket Box => mainCharacter.Node.Get<FillingBasket>()!;

    public override async Task ArrivedStageEndPos()
    {
        mainCharacter.State.Set(0, "greeting", loop: true);
        SoundLoader.PlayFromKey(LS603_SoundKey.ls603_02_dragonfly_02);
        var line = Say(LS603_SoundKey.end);
        foreach (var bug in bugs)
        {
            var goal = bug.Position;
            bug.IsSwitchedOn = true;
            Box.TakeFirst();
            (bug.Position, bug.LocalScale) = (mainCharacter.Bone("hand").Position, Vector3.Zero);
            bug.ScaleTo(1, FlightSeconds);
            bug.MoveTo(goal, FlightSeconds).Ease(Ease.OutQuad);
            await Wait.Seconds(Apart, Lifetime.Token);
        }
        await Task.WhenAll(line, Wait.Seconds(ByeSeconds, Lifetime.Token));
        await Task.WhenAll(Say(LS603_SoundKey.ls603_kr_l_char_01), Wait.Seconds(FlightSeconds + WatchSeconds, Lifetime.Token));
    }

    protected override async Task Find(Node reward, string found)
    {
        await Say(found);
        if (Stop < bugs.Length)
            Stow(Catch(reward));
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var bug in bugs)
            bug.IsSwitchedOn = false;
    }

    /// <summary>He swings the net as he goes on to the next hole. The insect is in it for a moment, and then in the box.</summary>
    private async Task Catch(Node bug)
    {
        // His legs walk on.
        mainCharacter.State.Set(1, "greeting").Complete += _ => mainCharacter.State.SetEmpty(1);
        var net = new Node("net", mainCharacter.Bone("hand")) { LocalPosition = new(s_net, 0) };
        await Wait.Seconds(ReachSeconds, Lifetime.Token);
        SoundLoader.PlayFromKey(Game.Random.Pick(s_swings));
        bug.SetParent(net);
        bug.Get<SkeletonRenderer>()!.State.Set(0, "idle", loop: true);
        bug.ScaleTo(InNetSize, SwingSeconds);
        await bug.MoveLocalTo(Vector3.Zero, SwingSeconds).Finished(Lifetime.Token);
        await Wait.Seconds(InNetSeconds, Lifetime.Token);
        await bug.ScaleTo(0, StowSeconds).Finished(Lifetime.Token);
        Box.Add(bug);
    }
}
