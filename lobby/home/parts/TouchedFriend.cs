using Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

namespace Tovana.Lobby.HomeMain.Views;

/// <summary>A friend who answers a touch, each time in another way. Else it moves now and then, together with all others, and the computer rests meanwhile.</summary>
public sealed class TouchedFriend : Component
{
    /// <summary>What friends do, one after the other. Where they have no words for it they call out, each in its own way.</summary>
    public static IReadOnlyList<(string Animation, string Sound, FriendWord? Word)> Answers { get; } =
        [("greeting", "pop", FriendWord.Hello), ("jump", "jump", null), ("surprise", "touch", FriendWord.Tickles), ("dance", "touch", null)];

    private const float SecondsBetweenMoves = 10;

    /// <summary>Whoever is woken doesn't ask for a game first, and sleep on.</summary>
    private const int Woken = 2;

    private SkeletonGraphic _friend = null!;
    private double _movesAt;
    private string _rest = "idle";
    private int _answer;

    /// <summary>Puts a friend with its feet at a point of the parent.</summary>
    /// <param name="parent">Where it stands.</param>
    /// <param name="who">The friend.</param>
    /// <param name="anchor">The point of the parent from which its place counts.</param>
    /// <param name="feet">Where it stands.</param>
    /// <param name="scale">How large it is.</param>
    /// <param name="rest">What it does while nobody touches it.</param>
    public static TouchedFriend Create(Component parent, SkeletonData who, Vector2 anchor, Vector2 feet, float scale, string rest = "idle")
    {
        var figure = parent.Friend(who, rest, anchor, feet, scale);
        var friend = figure.Node.Add<TouchedFriend>(friend => (friend._friend, friend._rest, friend._answer) = (figure, rest, rest == DayPlace.Asleep ? Woken : 0));
        // The figure is larger than the friend in it: a narrower spot takes the touches.
        var spot = figure.Panel(Color.Clear, name: who.Name).Place(Corner.Bottom, new(0, 200), new(230, 400));
        spot.Button(friend.Answer).GivesWay = false;
        return friend;
    }

    /// <summary>When all that moves in a view does so again.</summary>
    internal static double NextMove(Game game) => (Math.Floor(game.Clock.Time / SecondsBetweenMoves) + 1) * SecondsBetweenMoves;

    /// <summary>Lets a friend say this in its own words, or call out for joy.</summary>
    internal static void Speak(Component owner, SkeletonGraphic friend, FriendWord? word)
    {
        if (word is { } said)
            owner.Say(friend.Data!, said);
        else
            Call(friend, Cry.Joy);
    }

    /// <summary>Lets a friend call out, unless somebody speaks.</summary>
    internal static void Call(SkeletonGraphic friend, Cry cry)
    {
        if (!SoundManager.Instance.IsPlayingNar)
            SoundManager.Instance.PlayNar(Cries.LineOf(Speakers.OfFigure(friend.Data!.Name), cry));
    }

    protected override void OnStart() => _friend.State.Complete += played =>
    {
        if (played.Loop)
            (_friend.TimeScale, _movesAt) = (0, NextMove(Game));
    };

    protected override void OnUpdate()
    {
        if (Game.Clock.Time >= _movesAt)
            _friend.TimeScale = 1;
    }

    private void Answer()
    {
        _movesAt = 0;
        var (animation, sound, word) = Answers[_answer++ % Answers.Count];
        Game.PlayEffect(sound);
        Speak(this, _friend, word);
        _friend.State.PlayOnce(animation, _rest);
    }
}
