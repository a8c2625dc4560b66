namespace Tovana.Contents.Math.Clocks;

/// <summary>
/// The child's clock rides on a cart, and friends walk beside it while time goes by: on when the hands are turned on, and back when they are
/// turned back. The land passes by, and night falls.
/// </summary>
public sealed class ClockWalk : Component
{
    /// <summary>So far at most do the friends still walk after the hands: whoever turns them round and round needn't wait for all that way.</summary>
    private const float Longest = 600;

    private const float UnitsPerMinute = 7, Fastest = 1100, Haste = 6, Slowest = 60, Pace = 380;
    private const float ClockX = -335, WheelSize = 150, Ground = -495, FriendsApart = 300, Middle = 420, FriendHeight = 470;
    private const int CartOrder = 14, FriendOrder = 20, BubbleOrder = 40;

    /// <summary>So long after the hands were let go somebody knows the time, and so long it looks at its watch at least.</summary>
    private const float WatchSeconds = 1.3f, LookSeconds = 0.5f;

    /// <summary>So long it takes to become dark, and light again, when the clock passes six.</summary>
    private const float DuskSeconds = 1;

    private const float LanternHeight = 90;

    private readonly List<Node> _wheels = [], _lanterns = [];
    private readonly List<(Node Hand, int Minutes)> _watchHands = [];
    private Panorama _land = null!;
    private Node _bubble = null!;
    private Node? _steps;
    private float _start;
    private string _doing = "idle";
    private bool _wasDay = true;

    /// <summary>Whether friends are sleepy after dark. Others light their way.</summary>
    public bool getsSleepy;

    public TurningClock Clock { get; private set; } = null!;

    /// <summary>The time that somebody tells, in a speech bubble.</summary>
    public TimeSign Sign { get; private set; } = null!;

    public IReadOnlyList<SkeletonRenderer> Friends { get; private set; } = [];

    /// <summary>Whether friends are still on their way to the time that the clock shows.</summary>
    public bool IsWalking => _doing is "walk" or "back";

    public static ClockWalk Add(Node stage, Backdrop land, OwnClock look, params IReadOnlyList<SkeletonData> friends)
    {
        var node = new Node("walk", stage);
        var walk = node.Add<ClockWalk>();
        walk._land = land.AddTo(node).FadesInto(Daytime.Night);
        walk.AddCart();
        walk.Clock = TurningClock.Add(node, new(ClockX, 0), look);
        // The strap is around the friends' wrists.
        walk.Clock.PartOf(ClockPart.Strap).IsSwitchedOn = false;
        walk._start = walk.Clock.Minutes;
        var places = Arrange.Row(friends.Count, FriendsApart);
        walk.Friends = [.. friends.Select((friend, i) => walk.AddFriend(friend, places[i] + new Vector2(Middle, Ground), look, FriendOrder + (i * 3)))];
        walk._bubble = new Node("bubble", node) { LocalPosition = new(Middle, 210, 0) };
        var bubble = Things.SpeechBubble(460, 250, tail: -0.4f);
        walk._bubble.Picture(bubble, default, order: BubbleOrder);
        walk.Sign = TimeSign.Add(walk._bubble, default, 170, BubbleOrder + 1);
        walk._bubble.IsSwitchedOn = false;
        return walk;
    }

    /// <summary>Somebody tells a time: it is seen in a bubble.</summary>
    public void Tell(int time, bool hasMinute = true)
    {
        Sign.Show(time, hasMinute: hasMinute);
        if (_bubble.IsSwitchedOn)
            return;
        _bubble.IsSwitchedOn = true;
        _bubble.Pulse(1.08f, 0.3f);
    }

    public void HideBubble() => _bubble.IsSwitchedOn = false;

    /// <summary>Waits until all have arrived; then the first one looks at its watch.</summary>
    public async Task LookAtWatch(CancellationToken token)
    {
        var end = Game.Clock.Time + WatchSeconds;
        await Wait.While(() => IsWalking || Clock.IsTurning, token);
        Act(Friends[0], "watch");
        await Wait.Seconds(MathF.Max(LookSeconds, (float)(end - Game.Clock.Time)), token);
        Act(Friends[0], "idle");
    }

    protected override void OnUpdate()
    {
        var rest = ((Clock.Minutes - _start) * UnitsPerMinute) - _land.Way;
        if (MathF.Abs(rest) > Longest)
        {
            var left = MathF.CopySign(Longest, rest);
            _start += (rest - left) / UnitsPerMinute;
            rest = left;
        }
        var speed = System.Math.Clamp(rest * Haste, -Fastest, Fastest);
        if (MathF.Abs(speed) < Slowest)
            speed = 0;
        _land.Way += speed * Game.Clock.Step;
        foreach (var wheel in _wheels)
            wheel.LocalAngles = new(0, 0, -_land.Way * 360 / (MathF.PI * WheelSize));
        _land.Dusk += (Clock.IsDay ? -1 : 1) * Game.Clock.Step / DuskSeconds;
        foreach (var lantern in _lanterns)
            lantern.IsSwitchedOn = !getsSleepy && !Clock.IsDay;
        foreach (var (hand, minutes) in _watchHands)
            hand.LocalAngles = new(0, 0, -Clock.Minutes * 360 / minutes);
        Walk(speed);
    }

    protected override void OnDisable() => _steps?.Destroy();

    private void Walk(float speed)
    {
        var doing = speed > 0 ? "walk" : speed < 0 ? "back" : Clock.IsHeld ? "around" : "idle";
        foreach (var friend in Friends)
        {
            friend.TimeScale = speed == 0 ? 1 : MathF.CopySign(System.Math.Clamp(MathF.Abs(speed) / Pace, 0.7f, 2), speed);
            if (getsSleepy && _wasDay != Clock.IsDay)
                friend.Feel(Clock.IsDay ? Mood.Calm : Mood.Tired);
        }
        _wasDay = Clock.IsDay;
        if (doing == _doing)
            return;
        _doing = doing;
        _steps?.Destroy();
        _steps = IsWalking ? SoundLoader.PlaySfxLoopFromKey(Clock_SoundKey.mm602_walk_2) : null;
        foreach (var friend in Friends)
            Act(friend, doing switch { "around" => "curious", "idle" => "idle", _ => "walk" });
    }

    private static void Act(SkeletonRenderer friend, string animation) => friend.State.Set(0, animation, loop: true);

    private SkeletonRenderer AddFriend(SkeletonData data, Vector2 at, OwnClock look, int order)
    {
        var friend = Node.Figure(data, at, height: FriendHeight, order: order);
        var watch = friend.Bone("hand").Picture(Watch(look), new(-20, 12), order: order + 1).Node;
        _watchHands.Add((watch.Picture(s_minuteHand, default, order: order + 2).Node, TurningClock.Hour));
        _watchHands.Add((watch.Picture(s_hourHand, default, order: order + 2).Node, TurningClock.HalfDay));
        var lantern = friend.Bone("handL").Picture(s_glow, new(0, -LanternHeight / 2), order: order - 1).Node;
        lantern.Picture(Pictures.RedPaperLantern, default, LanternHeight, order + 1);
        lantern.IsSwitchedOn = false;
        _lanterns.Add(lantern);
        return friend;
    }

    /// <summary>Held by its end, which is the middle of the watch.</summary>
    private static Picture WatchHand(int length) =>
        Picture.Draw($"hand of a watch {length}", 34, 34, p => p.Stroke(Shape.Draw(o => o.Move(0, 0).Line(0, length)), Colors.Ink, 4));

    private void AddCart()
    {
        Node.Picture(s_cart, new(ClockX, Ground + (s_cart.Size.Y / 2) + 40), order: CartOrder);
        foreach (var x in new[] { -200, 200 })
            _wheels.Add(Node.Picture(Things.Wheel(Colors.Red, WheelSize), new(ClockX + x, Ground + (WheelSize / 2)), WheelSize, CartOrder + 1).Node);
    }

    /// <summary>The child's clock once more, small and around a wrist.</summary>
    private static Picture Watch(OwnClock look)
    {
        var (strap, frame) = (ClockStyle.Of(look.Find(ClockPart.Strap)), ClockStyle.Of(look.Find(ClockPart.Frame)));
        return Picture.Draw($"watch {strap.Name} {frame.Name}", 70, 60, p =>
        {
            p.Fill(Craft.Box(0, 0, 62, 24, 10), strap.BrightColor);
            p.Fill(Shape.Circle(24), frame.FurColor);
            p.Fill(Shape.Circle(17), Color.White);
        });
    }

    private static readonly Picture s_minuteHand = WatchHand(13), s_hourHand = WatchHand(7);

    private static readonly Picture s_glow = Picture.Draw("glow of a lantern in a hand", 340, 340, static p =>
    {
        for (var radius = 165; radius > 40; radius -= 20)
            p.Fill(Shape.Circle(radius), Color.Rgb(0xFFD98A, 0.1f));
    });

    private static readonly Picture s_cart = Picture.Draw("cart for a clock", 640, 190, static p =>
    {
        var wood = Color.Rgb(0xC98F5B);
        // The clock stands in a hollow, so that it can't roll away.
        var stand = Shape.Draw(static o => o.Move(-250, -20).Line(-236, 84).Curve(0, -6, 236, 84).Line(250, -20).Close());
        p.Solid(stand, wood.Darker(0.1f), 10);
        p.Solid(Craft.Box(0, -30, 600, 56, 22), wood, 12);
        foreach (var x in new[] { -270, -90, 90, 270 })
            p.Fill(Shape.Circle(new(x, -28), 9), wood.Darker(0.25f));
    });
}
