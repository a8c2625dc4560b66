using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>
/// Whoever touches one thing after the other, and gets no nearer to what is asked for, doesn't know what to do: it is helped like somebody who waits, first
/// with the task, and at last with the hand.
/// </summary>
internal sealed class VainTouches : Component
{
    private const int TouchesBetweenHints = 5;

    /// <summary>Whoever touches more things in a row isn't counting: help comes between two touches then.</summary>
    private const int MostToCount = 12;

    /// <summary>So long it takes until one sees what has come of a touch.</summary>
    private const float SecondsToJudge = 0.8f;

    /// <summary>Whoever counts with its finger touches one thing after the other, and nobody talks into that.</summary>
    private const float SecondsToCount = 1;

    /// <summary>Whoever touches something in vain after such a pause, or has listened, asks once more, and hears the task like the first time.</summary>
    private const float SecondsToAskAgain = 3;

    /// <summary>Whoever has done something from which nothing has come, and that nobody has answered until then, got nowhere with it.</summary>
    private const float SecondsOfSilence = 2.6f;

    /// <summary>What wants to be held is only tapped by whoever lets go sooner.</summary>
    private const float ShortestHold = 0.3f;

    /// <summary>What was asked for since the last right touch: whoever chooses something, and gives it up again, is where it was.</summary>
    private readonly List<(Type Kind, Node? Thing)[]> _asked = [];

    /// <summary>What was asked for before this touch.</summary>
    private (Type Kind, Node? Thing)[] _before = [];

    private NoReactionGuide _guide = null!;
    private int _touches, _hints, _latest, _uses;
    private double _touchedAt;

    /// <summary>Whether somebody has said something since the last touch.</summary>
    private bool _isAnswered;

    private bool _isWatching;

    private static bool IsSpoken => SoundManager.Current is { IsPlayingNar: true };

    private Interact? Gate => Interact.Above(Node);

    private int Hits => Node.FindAbove<ShareData>()?.currentStageData?.StageResult?.correctCount.Value ?? 0;

    protected override void OnCreate()
    {
        _guide = Node.Get<NoReactionGuide>()!;
        Game.Sound.Started += Hear;
    }

    protected override void OnDestroy() => Game.Sound.Started -= Hear;

    protected override void OnUpdate()
    {
        // What has heard the touch may have taken it in hand by now.
        if ((_isWatching || _guide.IsWatching) && Game.Input.WentDown())
            Judge(Game.Input.Position, _uses).Forget();
        (_isWatching, _uses) = (_guide.IsWatching, Gate?.Uses ?? 0);
    }

    private void Hear(Playback sound) => _isAnswered |= sound.ExIsAnswer();

    /// <param name="uses">What the child had done before this touch.</param>
    private async Task Judge(Vector2 finger, int uses)
    {
        var deed = new Deed(++_latest, FindAsked(), Hits, AsksAgain: Game.Clock.Time > _touchedAt + SecondsToAskAgain || (_isAnswered && !IsSpoken));
        (_touchedAt, _isAnswered) = (Game.Clock.Time, false);
        // What has heard the touch may be busy already, and isn't asked for until it has done its work.
        var touched = Game.Input.Events?.NodeAt(finger);
        var meant = FindMeant(touched, [.. deed.Asked, .. _before]);
        if (meant == typeof(Move.Tap))
        {
            BeginAnew();
            await Wait.Seconds(SecondsToJudge, Lifetime.Token);
            _before = FindAsked();
            return;
        }
        var start = Game.Clock.RealTime;
        var hasTapped = await Game.Input.HasTapped(Lifetime.Token);
        if (meant == typeof(Move.Hold) && Game.Clock.RealTime - start >= ShortestHold)
        {
            BeginAnew();
            return;
        }
        var isUnheard = Gate?.Uses == uses;
        var isBesideTheWay = isUnheard && deed.Asked is [{ Kind.Name: nameof(Move.Trace) or nameof(Move.Scrub) or nameof(Move.Hold) }, ..];
        if (isBesideTheWay)
            Gate!.Stray();
        // Whoever carries or draws something is helped with that.
        if (!hasTapped && (isBesideTheWay || !isUnheard))
        {
            await BreakSilence(deed);
            return;
        }
        await Wait.Seconds(SecondsToJudge, Lifetime.Token);
        // Faces, levers and keys don't tell the gate of a touch: but whoever has ended the turn with it was heard.
        isUnheard &= Gate?.Uses == uses && _guide.IsWatching;
        // What was touched before has come to its place with this touch.
        if (Hits > deed.Hits)
        {
            BeginAnew();
            return;
        }
        _before = FindAsked();
        // Whoever has touched a microphone wants to speak, and nobody talks into that.
        if (touched.Alive() && touched.FindAbove<IHearsChild>() is { IsHearing: true })
            return;
        // Somebody may be showing it something just then.
        await Wait.While(() => _guide.IsPlaying, Lifetime.Token);
        await Help(deed, isUnheard);
    }

    /// <param name="isUnheard">Whether nothing has answered the touch.</param>
    private async Task Help(Deed deed, bool isUnheard)
    {
        // What it has touched may still be moving.
        var asked = _before.Length > 0 ? _before : deed.Asked;
        if (!_guide.IsWatching)
            _asked.Clear();
        if (!_asked.Exists(asked.SequenceEqual))
        {
            _asked.Add(asked);
            _touches = _hints = 0;
        }
        var isEnough = ++_touches >= TouchesBetweenHints;
        // Silence, or a few hearts, may be taken for an answer.
        if (isEnough ? _touches < MostToCount && _hints == 0 : isUnheard && !_isAnswered && (deed.AsksAgain || _hints == 0))
        {
            await Wait.Seconds(SecondsToCount, Lifetime.Token);
            isEnough = _guide is { IsWatching: true, IsPlaying: false };
        }
        // Help waits until the finger rests for a moment: what the next touch brings would cut it off.
        if (asked.Length == 0 || deed.Number != _latest || IsSpoken)
            return;
        if (!isEnough)
        {
            await BreakSilence(deed);
            return;
        }
        _touches = 0;
        _guide.HelpTheBusy(++_hints);
    }

    /// <summary>Helps where nobody has answered, and nothing has come of it. Whoever plays freely is asked for the same after each right deed, too.</summary>
    private async Task BreakSilence(Deed deed)
    {
        await Wait.Seconds(SecondsOfSilence, Lifetime.Token);
        if (deed.Number != _latest || _isAnswered || _guide is not { IsWatching: true, IsPlaying: false })
            return;
        if (deed.Asked.Length > 0 && Hits == deed.Hits && deed.Asked.SequenceEqual(FindAsked()))
            _guide.HelpTheBusy(++_hints);
    }

    /// <summary>How one would have to touch what lies there, if that is asked for.</summary>
    private static Type? FindMeant(Node? touched, (Type Kind, Node? Thing)[] asked) => touched is null ? null
        : Array.Find(asked, one => one is { Kind.Name: nameof(Move.Tap) or nameof(Move.Hold), Thing: { } thing } && (touched == thing || touched.IsBelow(thing) || thing.IsBelow(touched))).Kind;

    /// <summary>That was right.</summary>
    private void BeginAnew()
    {
        _asked.Clear();
        _touches = _hints = 0;
        _guide.EndHelpForTheBusy();
    }

    /// <summary>What would be right now; nothing while the child plays freely, or has to wait for something.</summary>
    private (Type Kind, Node? Thing)[] FindAsked() =>
        [.. Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).Where(static move => move is not (Move.Confirm or Move.Wait)).Select(static move => (move.GetType(), move.Held))];

    /// <summary>What the child has done with its finger.</summary>
    /// <param name="Asked">What was asked for before.</param>
    /// <param name="Hits">What was right before.</param>
    /// <param name="AsksAgain">Whether it has paused or listened first.</param>
    private sealed record Deed(int Number, (Type Kind, Node? Thing)[] Asked, int Hits, bool AsksAgain);
}
