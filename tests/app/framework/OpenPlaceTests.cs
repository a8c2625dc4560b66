/*
 * Checks drop places that let go again of what lies on them: how pieces enter, leave, make room
 * and are suggested as the next move. The constructor builds one tray, two places and two pieces
 * and steps the game once, so each test starts from the same scene and changes only the settings
 * it needs. A test then drags, usually lets time run until the piece has arrived, and compares
 * place, parent and position.
 */
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>A tray with an apple and a pear, and two trains that take whatever comes, and let it go again. Only the apple belongs on the left one.</summary>
public sealed class OpenPlaceTests : CarryingTests
{
    /// <summary>
    /// Both places lie at y = 0, so a piece let go up here is meant for neither and goes home.
    /// </summary>
    private static readonly Vector2 s_nowhere = new(0, 400);

    private readonly Node _tray;
    private readonly LoosePiece _apple, _pear;
    private readonly DropPlace _left, _right;
    private readonly List<Drop> _drops = [];

    /// <summary>
    /// Wants only steers which moves are suggested. Takes stays unset, so the pear counts as right
    /// on the left place, though that wants only the apple.
    /// </summary>
    public OpenPlaceTests()
    {
        _tray = new Node("tray") { LocalPosition = new(0, -300, 0) };
        (_left, _right) = (Add<DropPlace>("left", new(-400, 0), null, 300), Add<DropPlace>("right", new(400, 0), null, 300));
        (_apple, _pear) = (Add<LoosePiece>("apple", new(-100, 0), _tray, 100), Add<LoosePiece>("pear", new(100, 0), _tray, 100));
        (_left.LetsGo, _left.Wants) = (true, piece => piece == _apple);
        (_right.LetsGo, _right.Wants) = (true, static _ => false);
        _apple.Dropped += _drops.Add;
        _pear.Dropped += _drops.Add;
        Game.Step();
    }

    [Fact]
    public void WhatLiesThereCanBeTakenOutEvenWhileItStillGlidesIn()
    {
        // The count after each change: in by the first drag, out by the hand, in again, out again.
        var changes = new List<int>();
        _left.Changed += () => changes.Add(_left.Pieces.Count);
        _left.TakesAlong = true;
        // No time runs between this drag and the next grip, so the pear is still on its way to the
        // middle at -400.
        Drag(_pear, new(-300, 0));
        Assert.Equal((true, _left), (_drops[0].IsRight, _pear.Place));
        // In the hand it stays, wherever it was going.
        Take(_pear, s_nowhere);
        Run(0.5f);
        Assert.Equal(s_nowhere.Y, _pear.Node.Position.Y, 20f);
        Game.Input.Release(0, OnScreen(s_nowhere));
        Run(1);
        Drag(_pear, new(-400, 0));
        Run(1);
        Assert.Equal(_left.Node, _pear.Node.Parent);
        var lay = _pear.Node.Position;
        _left.Node.LocalPosition += new Vector3(0, 50, 0);
        Assert.Equal(lay.Y + 50, _pear.Node.Position.Y, 0.1f);
        Drag(_pear, s_nowhere);
        Run(1);
        Assert.Equal((_tray, new Vector3(100, 0, 0), null), (_pear.Node.Parent, _pear.Node.LocalPosition, _pear.Place));
        Assert.Equal([1, 0, 1, 0], changes);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFullPlaceRefusesOrSendsTheOldestHome(bool exchanges)
    {
        // The spots lie at -400 and -350, and the apple comes third. With Exchanges the pear, as
        // the oldest, goes home to 100 and the apple gets its spot at -400; without it the apple
        // returns to -100.
        var plum = Add<LoosePiece>("plum", new(0, 0), _tray, 100);
        (_left.Exchanges, _left.Room, _left.Spot) = (exchanges, 2, static i => new(i * 50, 0));
        Game.Step();
        foreach (var piece in new[] { _pear, plum, _apple })
        {
            Drag(piece, new(-400, 0));
            Run(1);
        }
        Assert.Equal((_left, exchanges), (_drops[^1].Place, _drops[^1].IsRight));
        Assert.Equal(exchanges ? [plum, _apple] : [_pear, plum], _left.Pieces);
        Assert.Equal(exchanges ? -400 : -100, _apple.Node.Position.X);
        Assert.Equal(exchanges ? 100 : -400, _pear.Node.Position.X);
    }

    /// <summary>
    /// The spots lie at -400 and -280. Taking the pear out of the first lets the apple move up to
    /// -400, so the returning pear lies at -280. The point where it is let go doesn't choose the
    /// spot: the same point led to -400 the first time.
    /// </summary>
    [Fact]
    public void TheOthersCloseUpAndTheNextOneComesLast()
    {
        (_left.ClosesUp, _left.TakesAlong, _left.Room, _left.Spot) = (true, true, 2, static i => new(i * 120, 0));
        foreach (var piece in new[] { _pear, _apple, _pear })
        {
            Drag(piece, new(-300, 80));
            Run(1);
        }
        Assert.Equal([_apple, _pear], _left.Pieces);
        Assert.Equal((-400, -280), (_apple.Node.Position.X, _pear.Node.Position.X));
    }

    [Fact]
    public void HandAndRobotBringWhatBelongsThereAndTakeOutWhatIsInItsWay()
    {
        Assert.Equal((_apple.Node, _left.Node.Position), NextMove());
        _pear.Settle(_left);
        Run(1);
        // While the pear fills the place, the suggested move takes it home first; only with room
        // for two is the apple fetched from the right.
        Assert.Equal((_pear.Node, new(100, -300, 0)), NextMove());
        _left.Room = 2;
        _apple.Settle(_right);
        Run(1);
        Assert.Equal(_apple.Node, NextMove()?.Thing);
        // Whoever is content keeps what it has: else one car would go from train to train for ever.
        _right.Wants = _ => _right.Pieces.Count < 1;
        Assert.Null(NextMove());
    }

    [Fact]
    public void WithoutSpotsTheHandFindsRoomInsideAPlaceThatLeans()
    {
        (_left.Room, _left.Spot, _left.Wants) = (5, null, static _ => true);
        _left.Node.LocalAngles = new(0, 0, 45);
        LoosePiece[] pieces = [_apple, _pear, .. Enumerable.Range(0, 2).Select(i => Add<LoosePiece>($"plum {i}", new(200 + (i * 100), 0), _tray, 100))];
        Game.Step();
        foreach (var _ in pieces)
        {
            var (thing, to) = NextMove()!.Value;
            Drag(thing.Get<LoosePiece>()!, new(to.X, to.Y));
            Run(0.5f);
        }
        Assert.Equal(pieces, _left.Pieces);
        Assert.All(pieces, piece => Assert.DoesNotContain(pieces, other => other != piece && Vector3.Distance(other.Node.Position, piece.Node.Position) < 99));
    }

    [Fact]
    public void WhatATapHasPutInComesOutWithAnotherWhereThatIsWished()
    {
        _left.TakesAlong = true;
        _apple.Tapped += _ => _apple.Settle(_left);
        Tap(new(-100, -300));
        Assert.Equal(_left, _apple.Place);
        Tap(new(-400, 0));
        Assert.Equal(_left, _apple.Place);
        _apple.TapTakesOut = true;
        // The handler that settles the apple is still subscribed, yet the tap now has to bring it
        // home.
        Tap(new(-400, 0));
        Assert.Equal((null, new(-100, -300, 0)), (_apple.Place, _apple.Node.Position));

        void Tap(Vector2 at)
        {
            Game.Input.Tap(OnScreen(at));
            Run(1);
        }
    }

    /// <summary>
    /// Only the first move of the scene counts: if there is none, or it is no drag, the result is
    /// null. The target is a function and is asked at this moment.
    /// </summary>
    private (Node Thing, Vector3 To)? NextMove() =>
        Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static place => place.NextMoves()).FirstOrDefault() is Move.Drag(var thing, var to) ? (thing, to()) : null;
}
