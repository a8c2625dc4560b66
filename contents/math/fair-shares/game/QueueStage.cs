namespace Tovana.Contents.Math.FairShares;

/// <summary>Friends stand in a queue. Each gets a group, leaves with it, and the next one is there.</summary>
public class QueueStage : GroupsStage
{
    private const int BeforeAll = 100, TicketOrder = BeforeAll + 90;

    private const float CheerSeconds = 0.5f, LeaveSeconds = 1, StepSeconds = 0.5f, HeldSeconds = 0.35f, CallSeconds = 0.6f, CallSize = 1.15f, NearSize = 1.25f, TicketHeight = 76, PriceY = -38;

    /// <summary>Where those who are served go.</summary>
    public Vector2 exit;

    /// <summary>The key of what is heard of it.</summary>
    public string leaves = "";

    /// <summary>The key of what is heard when a friend has got its load, if anything.</summary>
    public string loaded = "";

    /// <summary>Where a friend holds what it has got, and how much smaller that is then.</summary>
    public Vector2 hands;

    public float held = 0.6f;

    /// <summary>No load reaches higher than this, so that one sees who carries it.</summary>
    public float chin = float.MaxValue;

    /// <summary>How much nearer the first one is than the others.</summary>
    public float headSize = 1.15f;

    /// <summary>Where all stand at the end.</summary>
    public Vector2[] tableau = [];

    /// <summary>The keys of what is said of each served friend.</summary>
    public string[] counts = [];

    /// <summary>The key of where the first one stands, for whoever gives to somebody else.</summary>
    public string first = "";

    /// <summary>What a friend gets for it: the group is the price.</summary>
    public Picture? bought;

    private readonly List<Node> _prices = [];

    private Vector3[] _places = [];

    /// <summary>What is let go on a friend further back is meant for that one, also where the first one is near.</summary>
    private Node[] _furtherBack = [];

    private int _served;

    protected override IReadOnlyList<Node> Hosts => [.. friends.Select(Whole)];

    protected override void OnCreate()
    {
        base.OnCreate();
        _places = [.. friends.Select(static friend => Whole(friend).LocalPosition)];
        Whole(friends[0]).LocalScale = new(headSize);
        _furtherBack = [.. friends[1..].Select(static friend =>
        {
            var (body, area) = (friend.LocalBounds, new Node("further back", friend.Node));
            area.Area(body.Size, body.Center);
            area.Add<DropPlace>(static place => place.Takes = static _ => false);
            return area;
        })];
    }

    protected override async Task Serve(Bundle group, int count)
    {
        var (friend, whole) = (friends[count - 1], Whole(friends[count - 1]));
        _served = count;
        group.Node.SetParent(whole);
        foreach (var part in group.Node.FindAll<Renderer>())
            part.SortingOrder += BeforeAll;
        group.Node.MoveLocalTo(hands with { Y = MathF.Min(hands.Y, chin - (group.Size.Y * held / 2)) }, HeldSeconds);
        group.Node.ScaleTo(held, HeldSeconds);
        SoundLoader.PlaySfxFromKey(loaded);
        if (bought is { } ticket)
        {
            await Pause(HeldSeconds);
            group.Node.IsSwitchedOn = false;
            _prices.Add(group.Node);
            whole.Picture(ticket, hands, TicketHeight, TicketOrder).Node.PopUp();
        }
        friend.State.PlayOnce("correct", then: friend.State.Current()?.Name ?? "idle");
        var thanked = TellUntilMistake(() => Thank(friend, count));
        await Pause(CheerSeconds);
        var leaving = Task.WhenAll(Leave(friend), thanked);
        if (count == friends.Length)
        {
            await leaving;
            return;
        }
        leaving.Forget();
        _furtherBack[count - 1].IsSwitchedOn = false;
        foreach (var (i, next) in friends[count..].Index())
            Whole(next).MoveLocalTo(_places[i], StepSeconds);
        Whole(friends[count]).ScaleTo(headSize, StepSeconds);
        // The next one is there before the child has brought anything.
    }

    /// <summary>Whoever gives to somebody further back sees who is first in line.</summary>
    protected override void Regret(string why)
    {
        base.Regret(why.Length == 0 ? first : why);
        Whole(friends[_served]).Pulse(CallSize, CallSeconds, 2);
    }

    /// <summary>A friend goes away with what it has got, while the next ones come nearer.</summary>
    private async Task Leave(SkeletonRenderer friend)
    {
        SoundLoader.PlaySfxFromKey(leaves);
        if (friend.Node.FindAbove<Ride>() is { } ride)
            await ride.Drive(exit.X, LeaveSeconds);
        else
        {
            friend.Node.ScaleTo(0.8f, LeaveSeconds);
            await friend.Go(Node.ToWorld(new(exit, 0)), Gait.Walk, Visit, LeaveSeconds, isHeard: false);
        }
        Whole(friend).IsSwitchedOn = false;
    }

    /// <summary>A friend calls back as soon as it is counted, unless the next one has got its share by then.</summary>
    private async Task Thank(SkeletonRenderer friend, int count)
    {
        await Say(counts[count - 1]);
        if (_served == count)
            await Pause(friend.Call(Cry.Thanks));
    }

    protected override async Task Close()
    {
        foreach (var (i, friend) in friends.Index())
        {
            var whole = Whole(friend);
            (whole.LocalScale, whole.LocalPosition) = (new(NearSize), new(tableau[i], 0));
            whole.ExFadeActive(true, StepSeconds);
            friend.State.Set(0, "clear", loop: true);
            if (bought is null)
                continue;
            // One counts once more what each has paid.
            _prices[i].LocalPosition = new(0, PriceY, 0);
            _prices[i].IsSwitchedOn = true;
        }
        await Pause(StepSeconds);
        await Explain(ending, Hosts);
    }

    /// <summary>The friend, or what it sits in.</summary>
    private static Node Whole(SkeletonRenderer friend) => friend.Node.FindAbove<Ride>()?.Node ?? friend.Node;
}
