using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Nobody touches anything for nothing: where nothing else answers, what was touched before comes to its place, hearts fly from a friend, and what can't be
/// touched yet hops.
/// </summary>
internal sealed class UnheardTouches : Component
{
    private const int Order = 500;

    /// <summary>So long after a tap one hears whether something has answered it.</summary>
    private const float SecondsToAnswer = 0.08f;

    private const float HopSeconds = 0.3f;

    /// <summary>Whoever taps wildly gets an answer now and then: more would rattle, and no heart would get far.</summary>
    private const float SecondsBetween = 0.6f;

    /// <summary>Whoever counts with its finger touches one thing after the other, and each of them answers.</summary>
    private const float SecondsToNext = 0.15f, Apart = 50;

    /// <summary>What is larger is the place itself, and stays where it is.</summary>
    private const float LargestThing = 800;

    /// <summary>Things swell when they are meant: a hop looks different, and doesn't disturb that.</summary>
    private static readonly Vector2 s_hop = new(0, 16);

    private ShareData _share = null!;
    private ParticleSystem _hearts = null!;
    private double _lastSound, _lastAnswer = double.NegativeInfinity;
    private Vector3 _lastFinger;

    private bool IsChildsTurn => _share.currentStageData is { Interact.CanInteract: true };

    protected override void OnCreate()
    {
        _share = Node.Get<ShareData>()!;
        _hearts = Node.Effect(Particles.Hearts, "hearts", order: Order);
        _hearts.Node.IsSwitchedOn = false;
        Game.Sound.Started += Hear;
    }

    protected override void OnDestroy() => Game.Sound.Started -= Hear;

    protected override void OnUpdate()
    {
        if (!Game.Input.WentDown() || Game.Screen.MainCamera is not { } camera)
            return;
        var finger = camera.ScreenToWorld(Game.Input.Position);
        if (Game.Clock.RealTime < _lastAnswer + (Vector3.Distance(finger, _lastFinger) < Apart ? SecondsBetween : SecondsToNext))
            return;
        _lastFinger = finger;
        var touched = Game.Input.Events?.NodeAt(Game.Input.Position);
        // What lies over the lecture, such as the question whether to stop, answers by itself.
        if (touched?.Scene == Game.Scenes.Kept || touched?.FindAbove<IHearsChild>() is { IsHearing: true })
            return;
        // What can be touched there, now or later.
        var thing = touched?.IsBelow(Node) == true ? touched.FindAbove<IOpenFor>() as Component : null;
        if (IsChildsTurn)
            AnswerInTurn(thing, finger, camera).Forget();
        else if (thing is null)
            Greet(finger);
        // Some things answer whoever's turn it is.
        else if (!((IOpenFor)thing).IsOpenFor(PointerTargetKind.Tap))
            Hop(thing);
    }

    private void Hear(Playback sound) => _lastSound = sound.Role == SoundRole.Music ? _lastSound : Game.Clock.RealTime;

    /// <summary>Whatever counts, or lies near enough to be meant, is heard by itself.</summary>
    private async Task AnswerInTurn(Component? thing, Vector3 finger, Camera camera)
    {
        // Something may have been heard in this frame already.
        var start = Game.Clock.RealTime;
        if (!await Game.Input.HasTapped(Lifetime.Token))
            return;
        await Wait.Seconds(SecondsToAnswer, Lifetime.Token);
        if (_lastSound >= start || (_share.currentStageData?.Interact?.Stirring is { IsAlive: true } stirring && stirring.BringTo(finger, camera)))
            return;
        if (!Greet(finger) && thing is { IsAlive: true })
            Hop(thing);
    }

    private void Hop(Component thing)
    {
        if (thing.Node.ExGetSeenArea() is not { Height: > 0 and < LargestThing, Width: < LargestThing })
            return;
        _lastAnswer = Game.Clock.RealTime;
        thing.Node.PunchPlace(s_hop, HopSeconds, swings: 1);
        TouchSound.Play();
    }

    /// <summary>False where no friend is.</summary>
    private bool Greet(Vector3 finger)
    {
        if (!Node.FindAll<SkeletonRenderer>(Among.Active).Any(friend => friend.Enabled && friend.Bounds.Contains(new(finger.X, finger.Y))))
            return false;
        _lastAnswer = Game.Clock.RealTime;
        _hearts.PlayOnce(finger);
        Pop().Forget();
        return true;
    }

    private async Task Pop() => SoundManager.Instance.PlaySfx(await Game.Services.Get<SoundStock>().Effect("pop"));
}
