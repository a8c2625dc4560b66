namespace Tovana.Contents.Math.MO671.Scripts;

/// <summary>
/// Friends who walk, seen from behind. At each answer a hurdle comes: they jump over it, or it stops them. At first the way fills the whole
/// screen, then its right half.
/// </summary>
public sealed class MO671_StageGameController : Component
{
    private const float Walking = 0.4f, Running = 0.95f, StartOfHurdle = 1.95f, EndOfHurdle = 0.62f, AtHurdle = 0.93f;
    private const float JumpAt = 1.5f, JumpHeight = 75, JumpSeconds = 1, NarrowSeconds = 1.5f, GoOnSeconds = 0.5f, ArriveSeconds = 1.8f, GoalAt = 1.7f, SoundDelay = 0.3f, GuestX = 190, GuestNearer = 50, GuestSize = 0.6f, GoalX = 270, VolumeOfOne = 0.5f, RewardHeight = 130, RewardSeconds = 1;
    private const int Order = 10, OrderOfFriends = 40, OrderOfFrame = 45;

    /// <summary>The middle of the part of the screen that the walk keeps.</summary>
    private const float HalfX = 405;

    private const float NearAtFirst = 1.75f, NearInHalf = 1.5f, FirstRow = 330, Row = 98, Ahead = 70, SizeOfOne = 0.85f, SizeOfMany = 0.52f;

    private static readonly Rect s_screen = Rect.Around(Vector2.Zero, new(2400, 1300)), s_half = Rect.FromEdges(-280, -361, 280, 400);

    private readonly List<SkeletonRenderer> _friends = [];
    private WalkGround _ground = null!;
    private Node _feet = null!;
    private ParticleSystem? _effect, _reward;
    private SkeletonRenderer? _hurdle, _guest;
    private SpriteRenderer? _goal;
    private float _hurdleAt, _goalAt;

    /// <summary>Heard when they jump, and when a hurdle stops them.</summary>
    public string jumpSound = "", bumpSound = "";

    /// <summary>How soon a hurdle stops them.</summary>
    public float secondsToBump = (StartOfHurdle - AtHurdle) / Running;

    /// <summary>How much larger the friends get when they jump.</summary>
    public float growing = 1;

    /// <summary>Whether they walk on soon after a hurdle has stopped them; else they wait for the next digit.</summary>
    public bool goesOn;

    /// <summary>Who shows up at a right answer, and at a wrong one, if anybody does.</summary>
    public SkeletonData? guestAtJump, guestAtBump;

    private WalkPlace Place => _ground.Place;

    /// <summary>Lays the way, and lets the friends stand on it.</summary>
    public static MO671_StageGameController Add(Node parent, WalkPlace place, params IReadOnlyList<SkeletonData> friends)
    {
        var walk = new Node("walk", parent).Add<MO671_StageGameController>();
        walk._ground = walk.Node.Add<WalkGround>(ground => (ground.Place, ground.SortingLayer, ground.SortingOrder) = (place, SortingLayers.Object, Order));
        walk.Node.Add<WalkFrame>(frame => (frame.Ground, frame.SortingLayer, frame.SortingOrder) = (walk._ground, SortingLayers.Object, OrderOfFrame));
        walk._feet = new Node("friends", walk.Node);
        walk._friends.AddRange(friends.Select((friend, i) => walk._feet.Figure(friend, Vector2.Zero, order: OrderOfFriends - (i % 2))));
        walk.Show(0);
        return walk;
    }

    /// <summary>Lets something fly about at each answer: at once, and again when they land.</summary>
    public void AddEffect(ParticleSettings particles)
    {
        _effect = Node.Effect(particles, at: new(0, WalkGround.HeightAt(1)));
        _effect.Node.LocalScale = new(0.5f);
        _effect.Node.IsSwitchedOn = false;
    }

    /// <summary>Lets something fly about whoever has jumped over a hurdle.</summary>
    public void AddReward(ParticleSettings particles)
    {
        _reward = _feet.Effect(particles, at: new(0, RewardHeight));
        _reward.Node.IsSwitchedOn = false;
    }

    public void ShowFriends(bool isShown) => _feet.IsSwitchedOn = isShown;

    public void Play(string animation, bool loop = true) => _friends.ForEach(friend => friend.State.Set(0, animation, loop));

    /// <summary>All say hello at once, each in its own voice; gives the length in seconds.</summary>
    public float SayHello() => _friends.Max(static friend =>
    {
        var hello = Cries.LineOf(Voice.Of(friend), Cry.Hello);
        SoundManager.Instance.PlaySfx(hello, VolumeOfOne);
        return hello.Length;
    });

    /// <summary>The way makes room for the sums.</summary>
    public async Task Narrow()
    {
        await Tween.Between(0, 1, NarrowSeconds, Show).Ease(Ease.InOutSine).Finished(Lifetime.Token);
        await MoveOn();
    }

    /// <summary>They walk on, and nothing is in their way.</summary>
    public Task MoveOn()
    {
        Clear();
        Walk(Walking);
        return Pause(GoOnSeconds);
    }

    public async Task SuccessOnCoroution()
    {
        _effect?.PlayOnce();
        SendHurdle();
        await Until(JumpAt);
        PlayLater(jumpSound);
        Play("jump_back", loop: false);
        Welcome(guestAtJump, "jump");
        _feet.JumpTo(_feet.Position, JumpHeight, JumpSeconds).Ease(Ease.Linear);
        if (growing != 1)
            _friends.ForEach(friend => friend.Node.Pulse(growing, 2 * JumpSeconds));
        await Pause(JumpSeconds);
        _effect?.PlayOnce();
        _reward?.PlayOnce(seconds: RewardSeconds);
        Walk(Walking);
    }

    public async Task FailOnCoroution()
    {
        _effect?.PlayOnce();
        SendHurdle();
        _ground.Speed = (StartOfHurdle - AtHurdle) / secondsToBump;
        await Until(AtHurdle);
        _ground.Speed = 0;
        _hurdle!.State.Set(0, "wrong", loop: false);
        PlayLater(bumpSound);
        Welcome(guestAtBump, "idle");
        Play("wrong", loop: false);
        await Pause(_friends.Max(static friend => friend.State.Current()!.Duration));
        _effect?.PlayOnce();
        if (goesOn)
            MoveOn().Forget();
        else
            Play("wrong_idle");
    }

    /// <summary>They come to the end of the way, and stand still before it.</summary>
    public async Task Arrive()
    {
        Clear();
        if (Place.Goal is { } goal)
        {
            _goal = Node.Picture(goal.Picture, Vector2.Zero, goal.Height, Order + 1);
            _goalAt = GoalAt + (ArriveSeconds * Running);
        }
        Walk(Running);
        await Pause(ArriveSeconds);
        _ground.Speed = 0;
        Play("back");
    }

    /// <summary>They are at the beginning of a new walk.</summary>
    public void Restart()
    {
        if (_goal.Alive())
            _goal.Node.Destroy();
        MoveOn().Forget();
    }

    protected override void OnUpdate()
    {
        var gone = _ground.Speed * Game.Clock.Step;
        if (_goal.Alive())
        {
            Put(_goal, _goalAt -= gone, _goal.Bounds.Height / 2);
            // Beside the path: on it the friends would hide it.
            _goal.Node.LocalPosition += new Vector3(GoalX / _goalAt, 0, 0);
        }
        if (!_hurdle.Alive())
            return;
        Put(_hurdle, _hurdleAt -= gone);
        if (_hurdleAt < EndOfHurdle)
            _hurdle.Node.Destroy();
    }

    /// <param name="lift">How far it is held above its foot.</param>
    private static void Put(Renderer thing, float distance, float lift = 0)
    {
        (thing.Node.LocalPosition, thing.Node.LocalScale) = (new(0, WalkGround.HeightAt(distance) + lift, 0), new(NearInHalf / distance));
        // What they have passed is nearer to the child than they are.
        thing.SortingOrder = distance < 1 ? OrderOfFriends + 1 : Order + 2;
    }

    private void Walk(float speed)
    {
        Play("walk_back");
        _ground.Speed = speed;
    }

    private void SendHurdle()
    {
        Clear();
        _hurdleAt = StartOfHurdle;
        _hurdle = Node.Figure(Rigs.Prop(Game.Random.Pick(Place.Hurdles), Place.HurdleHeight), Vector2.Zero);
        Put(_hurdle, _hurdleAt);
        _ground.Speed = Running;
    }

    private void Clear()
    {
        if (_hurdle.Alive())
            _hurdle.Node.Destroy();
        if (_guest.Alive())
            _guest.Node.Destroy();
        (_hurdle, _guest) = (null, null);
    }

    private void Welcome(SkeletonData? guest, string animation)
    {
        if (guest is null)
            return;
        _guest = Node.Figure(guest, new(GuestX, WalkGround.HeightAt(1) - GuestNearer), GuestSize, OrderOfFriends + 2);
        _guest.State.Set(0, animation, loop: true);
        Staticfunction_Fennik.ShowTweenZeroDavi(_guest.Node, 1.2f, GoOnSeconds);
    }

    /// <summary>From the whole screen, at 0, to its half, at 1.</summary>
    private void Show(float half)
    {
        Node.LocalPosition = new(HalfX * half, 0, 0);
        _ground.Show(Rect.FromEdges(Mix(s_screen.Left, s_half.Left), Mix(s_screen.Bottom, s_half.Bottom), Mix(s_screen.Right, s_half.Right), Mix(s_screen.Top, s_half.Top)), Mix(NearAtFirst, NearInHalf));
        _feet.LocalPosition = new(0, Mix(-330, WalkGround.HeightAt(1)), 0);
        foreach (var (i, friend) in _friends.Index())
        {
            // Side by side, and beside the sums every second one is a step ahead.
            var first = new Vector2((i - ((_friends.Count - 1) / 2f)) * FirstRow, 0);
            var last = new Vector2((i - ((_friends.Count - 1) / 2f)) * Row, i % 2 * Ahead);
            friend.Node.LocalPosition = new(Vector2.Lerp(first, last, half), 0);
            friend.Size = Mix(1, _friends.Count == 1 ? SizeOfOne : SizeOfMany);
        }

        float Mix(float from, float to) => from + ((to - from) * half);
    }

    private Task Until(float distance) => Wait.While(() => _hurdleAt > distance, Lifetime.Token);

    private void PlayLater(string sound)
    {
        Later().Forget();

        async Task Later()
        {
            await Pause(SoundDelay);
            SoundLoader.PlayFromKey(sound);
        }
    }

    private Task Pause(float seconds) => Wait.Seconds(seconds, Lifetime.Token);
}
