using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture.Guide;

/// <summary>
/// Whoever touches one thing after the other, and gets no nearer to what is asked for, doesn't know what to do: it is helped like somebody who waits, first
/// with the task, and at last with the hand.
/// </summary>
internal sealed class VainTouches : Component
{
    private const int TouchesBetweenHints = 5;

    /// <summary>So long it takes until one sees what has come of a touch.</summary>
    private const float SecondsToJudge = 0.8f;

    /// <summary>What was asked for since the last right touch: whoever chooses something, and gives it up again, is where it was.</summary>
    private readonly List<(Type Kind, Node? Thing)[]> _asked = [];

    /// <summary>What was asked for before this touch.</summary>
    private (Type Kind, Node? Thing)[] _before = [];

    private NoReactionGuide _guide = null!;
    private int _touches, _hints, _latest;

    protected override void OnCreate() => _guide = Node.Get<NoReactionGuide>()!;

    protected override void OnUpdate()
    {
        if (_guide.IsWatching && Game.Input.WentDown())
            Judge(Game.Input.Position).Forget();
    }

    private async Task Judge(Vector2 finger)
    {
        var number = ++_latest;
        // What has heard the touch may be busy already, and isn't asked for until it has done its work.
        var isRight = Game.Input.Events?.HitsAt(finger) is [var hit, ..]
            && Array.Exists([.. FindAsked(), .. _before], asked => asked is { Kind.Name: nameof(Move.Tap) or nameof(Move.Hold), Thing: { } thing } && (hit.Node == thing || hit.Node.IsBelow(thing) || thing.IsBelow(hit.Node)));
        if (isRight)
        {
            _asked.Clear();
            _touches = _hints = 0;
            _guide.EndHelpForTheBusy();
        }
        // Whoever carries or draws something is helped with that.
        else if (!await Game.Input.HasTapped(Lifetime.Token))
            return;
        await Wait.Seconds(SecondsToJudge, Lifetime.Token);
        var asked = _before = FindAsked();
        if (isRight || _guide.IsPlaying)
            return;
        if (!_guide.IsWatching)
            _asked.Clear();
        if (!_asked.Exists(asked.SequenceEqual))
        {
            _asked.Add(asked);
            _touches = _hints = 0;
        }
        // Help waits until the finger rests for a moment: what the next touch brings would cut it off.
        if (asked.Length == 0 || ++_touches < TouchesBetweenHints || number != _latest || SoundManager.Current is { IsPlayingNar: true })
            return;
        _touches = 0;
        _guide.HelpTheBusy(++_hints);
    }

    /// <summary>What would be right now; nothing while the child plays freely, or has to wait for something.</summary>
    private (Type Kind, Node? Thing)[] FindAsked() =>
        [.. Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).Where(static move => move is not (Move.Confirm or Move.Wait)).Select(static move => (move.GetType(), move switch
        {
            Move.Tap tap => tap.Thing,
            Move.Drag drag => drag.Thing,
            Move.Hold hold => hold.Thing,
            Move.Scrub scrub => scrub.Thing,
            Move.Write write => write.Pad,
            _ => null,
        }))];
}
