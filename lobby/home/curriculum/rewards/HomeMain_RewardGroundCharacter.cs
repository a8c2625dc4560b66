using System.Collections;
using Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>
/// The friend who lives on the ground: it walks about and rests, eats what was earned or plays with it, and answers a touch. It always
/// does one thing, and then chooses the next.
/// </summary>
public sealed class HomeMain_RewardGroundCharacter : Component
{
    private const string Nothing = "none", Walking = "walk", Resting = "idle", Touched = "click", Riding = "kickboard";
    private const float MinimumStateDuration = 7, WalkSpeed = 90, RideSpeed = 270, Size = 0.68f, HalfWidth = 95, Near = 1, HeldSize = 110, RideSeconds = 5.5f, BoardHeight = 26;

    private static readonly string[] s_rests = ["idle", "curious", "smile", "idle"];

    private readonly Dictionary<string, double> _recentShowCompletedTime = [];
    private HomeMain_RewardGround _ground = null!;
    private SkeletonGraphic _figure = null!;
    private Image _board = null!;
    private Func<float>? _goal;

    /// <summary>What it does, by name: a reward's, or one of its own.</summary>
    public string State { get; private set; } = Nothing;

    /// <summary>Who it is.</summary>
    public string Character { get; private set; } = "";

    private float Speed => _board.Node.IsSwitchedOn ? RideSpeed : WalkSpeed;
    private float LeftEnd => -RightEnd;
    private float RightEnd => _ground.HalfWidth - RewardSlots.Spacing - HalfWidth;
    private float X => Node.LocalPosition.X;

    public static HomeMain_RewardGroundCharacter Create(Component parent, HomeMain_RewardGround ground)
    {
        var place = parent.Box("Character").Place(Corner.Middle, size: Vector2.Zero);
        var character = place.Node.Add<HomeMain_RewardGroundCharacter>(character => character._ground = ground);
        character._figure = place.Friend(Cast.Bimo, Resting, Corner.Middle, default, Size);
        character._board = place.Image(new Sprite(Pictures.Get("kick-scooter"))).Place(Corner.Middle, new(36, 82), new(180));
        // In the picture it drives to the left.
        character._board.Node.LocalScale = new(-1, 1, 1);
        (character._board.IsTarget, character._board.Node.IsSwitchedOn) = (false, false);
        var spot = place.Panel(Color.Clear, name: "Friend").Place(Corner.Middle, new(0, 130), new(2 * HalfWidth, 260));
        spot.Button(() => character.Show(Touched, character.Character)).GivesWay = false;
        return character;
    }

    /// <summary>Begins with something else at once.</summary>
    public void Show(string state, string? character)
    {
        if (state == Nothing)
            return;
        this.StopAllRoutines();
        this.StartRoutine(Live(state, character ?? ""));
    }

    /// <summary>Chooses what comes next: something to play with that is near, else walking and resting in turn.</summary>
    public string GetNextState(string? nextCharacter) =>
        Reachable(HalfWidth * 2).FirstOrDefault(static item => !item.Info.IsFood)?.Info.Name
        ?? (Character != nextCharacter ? Game.Random.Pick([Walking, Resting]) : State == Walking ? Resting : Walking);

    protected override void OnUpdate()
    {
        if (_goal is null)
            return;
        // At an end it turns about.
        if (X <= LeftEnd)
            _goal = () => RightEnd;
        else if (X >= RightEnd)
            _goal = () => LeftEnd;
        var (goal, step) = (_goal(), Speed * Game.Clock.Step);
        Node.LocalPosition = Node.LocalPosition with { X = X > goal ? MathF.Max(goal, X - step) : MathF.Min(goal, X + step) };
        if (X != goal)
            Face(X > goal);
    }

    private IEnumerator Live(string state, string character)
    {
        Enter(state, character);
        // While Bimo sleeps over the whole screen, nobody rides about below.
        yield return Yield.While(() => _ground.IsRevealing || AppSettingManager.Instance.IsShown);
        yield return state switch
        {
            Touched => Answer(),
            Walking => Walk(),
            Resting => Rest(),
            _ => Use(state),
        };
        Show(GetNextState(character), character);
    }

    private void Enter(string state, string character)
    {
        _recentShowCompletedTime[State] = Game.Clock.Time;
        (State, _goal) = (state, null);
        _figure.Hold(null);
        SetRiding(false);
        if (Character != character)
            _figure.Data = CurriculumFriends.Of(character);
        Character = character;
        _figure.State.Set(0, Resting, loop: true);
        _ground.Arrange();
    }

    private IEnumerator Answer()
    {
        var (animation, sound, word) = Game.Random.Pick(TouchedFriend.Answers);
        Game.PlayEffect(sound);
        TouchedFriend.Speak(this, _figure, word);
        yield return Play(animation);
    }

    private IEnumerator Walk()
    {
        GoToAnEnd();
        _figure.State.Set(0, Walking, loop: true);
        for (var time = 0f; time < MinimumStateDuration; time += Game.Clock.Step)
        {
            if (Reachable(WalkSpeed * Game.Clock.Step).FirstOrDefault() is { } reward)
            {
                Show(reward.Info.Name, Character);
                yield break;
            }
            yield return null;
        }
    }

    private IEnumerator Rest()
    {
        foreach (var animation in Game.Random.Shuffle(s_rests))
            yield return Play(animation);
    }

    private IEnumerator Use(string name)
    {
        if (_ground.Items.FirstOrDefault(item => item.Info.Name == name) is { } reward)
        {
            _goal = () => reward.Alive() ? reward.X : X;
            _figure.State.Set(0, Walking, loop: true);
            yield return Yield.While(() => reward.Alive() && MathF.Abs(X - reward.X) > Near + (WalkSpeed * Game.Clock.Step));
            _goal = null;
            if (reward.Info.IsFood)
                _ground.DestroyRewardGroundItem(reward);
            else if (name != "tent")
                reward.Hide();
            if (RewardPlay.Of(name).IsHeld && name != Riding)
                _figure.Hold(reward.Info.Picture, HeldSize);
            TouchedFriend.Call(_figure, Cry.Thanks);
        }
        yield return name == Riding ? Ride() : PlayWith(RewardPlay.Of(name));
    }

    private IEnumerator PlayWith(RewardPlay play)
    {
        this.StartRoutine(Sound(play.Sounds));
        foreach (var animation in play.Animations)
        {
            if (animation == RewardPlay.Cheer)
            {
                _figure.Hold(null);
                this.Say(_figure.Data!, FriendWord.Yummy);
            }
            yield return Play(animation);
        }
    }

    private IEnumerator Ride()
    {
        SetRiding(true);
        GoToAnEnd();
        _figure.State.Set(0, "sit", loop: true);
        Game.PlayEffect("t0003_27_kickboardloop");
        yield return Yield.Seconds(RideSeconds);
        _goal = null;
        SetRiding(false);
        yield return Play(RewardPlay.Cheer);
    }

    private IEnumerator Sound((float Time, string Key)[] cues)
    {
        var time = 0f;
        foreach (var cue in cues)
        {
            yield return Yield.Seconds(cue.Time - time);
            time = cue.Time;
            Game.PlayEffect(cue.Key);
        }
    }

    private object Play(string animation) => Yield.Seconds(_figure.State.Set(0, animation).Duration);

    private void GoToAnEnd() => _goal = Game.Random.Chance(0.5f) ? () => LeftEnd : () => RightEnd;

    private void Face(bool isLeft) => Node.LocalScale = new(isLeft ? -1 : 1, 1, 1);

    private void SetRiding(bool isRiding)
    {
        _board.Node.IsSwitchedOn = isRiding;
        _figure.Rect.AnchoredPosition = new(0, isRiding ? BoardHeight : 0);
    }

    /// <summary>What lies near enough and wasn't used just before, the nearest first.</summary>
    private IEnumerable<HomeMain_RewardGroundItem> Reachable(float distance) => _ground.Items
        .Where(item => MathF.Abs(X - item.X) <= distance + Near && State != item.Info.Name
            && Game.Clock.Time - _recentShowCompletedTime.GetValueOrDefault(item.Info.Name, double.NegativeInfinity) >= MinimumStateDuration)
        .OrderBy(item => MathF.Abs(X - item.X));
}
