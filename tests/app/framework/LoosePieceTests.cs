using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>An apple in a tray, a basket that takes it, and a bin beside it that doesn't.</summary>
public sealed class LoosePieceTests : CarryingTests
{
    private static readonly Vector2 s_basket = new(200, 0), s_bin = new(300, 0), s_nowhere = new(0, 400);

    private readonly Node _tray;
    private readonly LoosePiece _apple;
    private readonly DropPlace _basket;
    private readonly List<Drop> _drops = [];

    public LoosePieceTests()
    {
        _tray = new Node("tray") { LocalPosition = new(-500, -200, 0) };
        _basket = Add<DropPlace>("basket", new(200, 0), null, 150);
        Add<DropPlace>("bin", new(300, 0), null, 150).Takes = static _ => false;
        _apple = Add<LoosePiece>("apple", Vector2.Zero, _tray, 100);
        _apple.Dropped += _drops.Add;
        Game.Step();
    }

    [Fact]
    public void WhatBelongsWhereItIsDroppedStaysThere()
    {
        // Between the two: the child meant the right one.
        Drag(_apple, (s_basket + s_bin) / 2);
        Run(0.5f);
        Assert.Equal((true, _basket, _basket.Node.Position), (_drops.Single().IsRight, _apple.Place, _apple.Node.Position));
        Drag(_apple, s_nowhere);
        Assert.Equal(_basket.Node.Position, _apple.Node.Position);
        Assert.False(_basket.IsFree);
    }

    /// <summary>At the left there are bars beside the picture; at the right the mouse has left the window.</summary>
    [Theory]
    [InlineData(-900, 0, -700, -200)]
    [InlineData(2000, 900, 700, 520)]
    public void WhatIsCarriedNeverLeavesThePicture(float x, float y, float expectedX, float expectedY)
    {
        Game.Screen.SetWindow(4, 3);
        _apple.GoesHome = false;
        var start = Game.Screen.MainCamera!.WorldToScreen(_apple.Node.Position);
        Game.Input.Drag(start, start + new Vector2(x, y)).Forget();
        Run(1);
        Assert.Equal((expectedX, expectedY), (MathF.Round(_apple.Node.Position.X), MathF.Round(_apple.Node.Position.Y)));
        Assert.True(_apple.IsLoose);
    }

    /// <summary>Lectures hang what was dropped below a cart, a hand or a heap, as soon as they hear of it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ItLiesWhereItsPlaceSaysAlsoWhenItGetsAnotherParentOrThePlaceMovesMeanwhile(bool placeMoves)
    {
        _basket.Spot = static _ => new(30, 20);
        _apple.Dropped += drop => drop.Piece.Node.SetParent(new Node("cart") { Position = new(700, 300, 0), LocalScale = new(2) });
        Drag(_apple, s_basket);
        if (placeMoves)
            _basket.Node.Position += new Vector3(0, 90, 0);
        Run(0.5f);
        Assert.Equal(0, Vector3.Distance(_basket.Node.Position + new Vector3(30, 20, 0), _apple.Node.Position), 0.01f);
    }

    [Fact]
    public void AllElseGlidesHomeAndCannotBeTakenOnTheWayWhereverTheTrayIsThen()
    {
        Drag(_apple, s_bin + new Vector2(50, 0));
        _tray.LocalPosition += new Vector3(0, 100, 0);
        Run(0.2f);
        Assert.True(_apple.IsGoingHome && !_apple.IsOpenFor(PointerTargetKind.Drag));
        Run(0.5f);
        Drag(_apple, s_nowhere);
        Run(1);
        Assert.Equal(("bin", false), (_drops.Single().Place?.Node.Name, _drops.Single().IsRight));
        Assert.Equal((_tray.Position, 0), (_apple.Node.Position, _apple.Node.Get<SpriteRenderer>()!.SortingOrder));
    }

    /// <summary>One finds out in the background what can be seen of a place.</summary>
    [Fact]
    public void ItAlsoArrivesFromBesideAPlaceOnWhichSomethingIsWritten()
    {
        _basket.Node.Get<SpriteRenderer>()!.Sprite = new(Picture.Draw("question", 150, 150, static painter => painter.Text("?", Rect.Around(Vector2.Zero, new(150)), new TextStyle { Size = 100 })));
        Drag(_apple, s_basket - new Vector2(120, 0));
        Run(1);
        Assert.Empty(Failures);
        Assert.Equal(_basket, _apple.Place);
    }

    /// <summary>Whoever brings too much hears of it, and whoever pulls takes hold of what lies there, too.</summary>
    [Fact]
    public void AFullBasketRefusesAndCanBePulled()
    {
        var pulls = 0;
        _basket.Node.Add<DragEventObject>().OnBeginDragEvent += (_, _) => pulls++;
        var pear = Add<LoosePiece>("pear", new(150, 0), _tray, 100);
        pear.Dropped += _drops.Add;
        Game.Step();
        foreach (var piece in new[] { _apple, pear })
        {
            Drag(piece, s_basket);
            Run(1);
        }
        Assert.Equal((_basket, false), (_drops[^1].Place, _drops[^1].IsRight));
        Drag(_apple, s_nowhere);
        Assert.Equal((1, _basket), (pulls, _apple.Place));
    }

    /// <summary>Beside all places, and at one that is taken while another waits for it; where the basket is the only one, too much is too much.</summary>
    [Fact]
    public void WhereItIsNoAnswerItOnlySlips()
    {
        var slips = new List<Drop>();
        _apple.Slipped += slips.Add;
        Add<LoosePiece>("pear", new(150, 0), _tray, 100).Settle(_basket);
        Game.Step();
        Bring(s_nowhere);
        Bring(s_basket);
        Add<DropPlace>("bag", new(-200, 300), null, 150);
        Game.Step();
        Bring(s_basket);
        Assert.Equal([null, _basket], slips.Select(static slip => slip.Place));
        Assert.Equal(_basket, _drops.Single().Place);
        Assert.Equal(_tray.Position, _apple.Node.Position);

        void Bring(Vector2 place)
        {
            Drag(_apple, place);
            Run(1);
        }
    }

    /// <summary>Whoever brings a pear to a basket full of apples hears why it doesn't belong there, and not that the basket is full.</summary>
    [Fact]
    public void WhatIsWrongInAFullBasketIsAnAnswer()
    {
        var (slips, pear) = (0, Add<LoosePiece>("pear", new(150, 0), _tray, 100));
        pear.Slipped += _ => slips++;
        pear.Dropped += _drops.Add;
        (_basket.Room, _basket.Takes) = (2, piece => piece != pear);
        foreach (var name in new[] { "red apple", "green apple" })
            Add<LoosePiece>(name, new(150, 0), _tray, 100).Settle(_basket);
        Add<DropPlace>("bag", new(-200, 300), null, 150);
        Game.Step();
        Drag(pear, s_basket);
        Run(1);
        Assert.Equal((_basket, false, 0), (_drops.Single().Place, _drops.Single().IsRight, slips));
    }

    /// <summary>The basket begins at 125, and the bin at 225.</summary>
    [Theory]
    [InlineData(10, 0, true)]
    [InlineData(-10, 0, false)]
    [InlineData(340, 150, false)]
    public void WhatIsRightArrivesFromBesideItsPlaceUnlessAnotherOneIsNearer(float x, float y, bool arrives)
    {
        Drag(_apple, new(x, y));
        Run(1);
        Assert.Equal((arrives ? _basket : null, arrives ? 1 : 0), (_apple.Place, _drops.Count));
        Assert.Equal(arrives ? _basket.Node.Position : _tray.Position, _apple.Node.Position);
    }

    /// <summary>A lid reaches below the basket. Where it lies nearly in the middle of that, nobody can tell the two apart.</summary>
    [Theory]
    [InlineData(140, 140, false)]
    [InlineData(140, 165, true)]
    [InlineData(160, 160, true)]
    public void WhereTwoPlacesOverlapOnlyWhoeverLetsGoOnTheMiddleOfTheWrongOneMeantThat(float lid, float x, bool isRight)
    {
        Add<DropPlace>("lid", new(lid, 0), null, 100).Takes = static _ => false;
        Game.Step();
        Drag(_apple, new(x, 0));
        Assert.Equal((isRight, isRight ? "basket" : "lid"), (_drops.Single().IsRight, _drops.Single().Place?.Node.Name));
    }

    /// <summary>A large piece that is held at its edge lies on its own gap, though the finger is over the next one.</summary>
    [Theory]
    [InlineData(100, true)]
    [InlineData(200, false)]
    public void WhereItLiesCountsNotOnlyWhereItIsHeld(float x, bool isRight)
    {
        const float Y = 350;
        var piece = Add<LoosePiece>("piece", new(-600, Y), null, 400);
        Add<DropPlace>("gap", new(0, Y), null, 300);
        Add<DropPlace>("next", new(300, Y), null, 300).Takes = static _ => false;
        piece.Dropped += _drops.Add;
        Game.Step();
        Drag(piece, new(x, Y), grip: new(190, 0));
        Assert.Equal((isRight, isRight ? "gap" : "next"), (_drops.Single().IsRight, _drops.Single().Place?.Node.Name));
    }

    /// <summary>What is wrong is brought there, too. The one who has a basket and a bag takes with the bag what no longer fits into the basket.</summary>
    [Fact]
    public void WhoeverAPlaceBelongsToTakesWhatIsMeantForIt()
    {
        var friend = new Node("friend") { LocalPosition = new(-500, 300, 0) };
        friend.Add<SpriteRenderer>(static renderer => renderer.Sprite = new Sprite(Picture.Draw("friend", 300, 400, static _ => { })));
        var (pear, stone) = (Add<LoosePiece>("pear", new(150, 0), _tray, 100), Add<LoosePiece>("stone", new(-150, 0), _tray, 100));
        stone.Dropped += _drops.Add;
        var bag = Add<DropPlace>("bag", new(500, 300), null, 100);
        bag.Takes = piece => piece == pear;
        _basket.Takes = piece => piece == _apple;
        _basket.BelongsTo(friend);
        bag.BelongsTo(friend);
        Game.Step();
        foreach (var piece in new[] { stone, _apple, pear })
        {
            Drag(piece, new(-630, 480));
            Run(1);
        }
        Assert.Equal((false, true), (_drops[0].IsRight, _drops[0].Place is not null));
        Assert.Equal((null, _basket, bag), (stone.Place, _apple.Place, pear.Place));
        Assert.Equal(bag.Node.Position, pear.Node.Position);
    }

    /// <summary>Lectures that change a piece in the hand change it back when it comes home.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATouchThatTremblesLeavesAllAsItWas(bool tapCounts)
    {
        var (taps, homecomings, slips) = (0, 0, 0);
        if (tapCounts)
            _apple.Tapped += _ => taps++;
        _apple.CameHome += () => homecomings++;
        _apple.Slipped += _ => slips++;
        Add<DropPlace>("table", _tray.Position.AsVector2(), null, 300).Takes = static _ => false;
        _apple.Node.Get<SpriteRenderer>()!.SortingOrder = 1;
        Game.Step();
        Drag(_apple, _tray.Position.AsVector2() + new Vector2(40, 0));
        Assert.Equal((_tray.Position, tapCounts ? 1 : 0, 1, 0, 0), (_apple.Node.Position, taps, homecomings, slips, _drops.Count));
    }

    /// <summary>Whoever takes it, and thinks better of it, has given no answer, also where a tap is one.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsBroughtBackOnlyCameHome(bool tapCounts)
    {
        var (told, homecomings) = (0, 0);
        if (tapCounts)
            _apple.Tapped += _ => told++;
        _apple.Slipped += _ => told++;
        _apple.CameHome += () => homecomings++;
        Take(_apple, s_nowhere);
        var home = OnScreen(_tray.Position.AsVector2() + new Vector2(20, 0));
        Game.Input.Move(0, home);
        Game.Step();
        Game.Input.Release(0, home);
        Run(1);
        Assert.Equal((_tray.Position, 0, 0, 1), (_apple.Node.Position, told, _drops.Count, homecomings));
    }

    /// <summary>Only who carries it misses its place.</summary>
    [Fact]
    public void AFingerThatTremblesBesideItsPlaceLeavesItThere()
    {
        Add<DropPlace>("bowl", _tray.Position.AsVector2() + new Vector2(135, 0), null, 120);
        Game.Step();
        Drag(_apple, _tray.Position.AsVector2() + new Vector2(40, 0));
        Run(1);
        Assert.Equal((_tray.Position, null, 0), (_apple.Node.Position, _apple.Place, _drops.Count));
    }

    /// <summary>A cloud that has flown off, and the empty parts of a picture, reach as far as the word below the cup: that doesn't make it the basket's.</summary>
    [Fact]
    public void AWrongAnswerRefusesItHoweverMuchRoomTheRightOneTakes()
    {
        Dress(_basket, new(0, 0), 1600, static painter => painter.Fill(Shape.Circle(50), Color.White));
        Dress(_basket, new(-200, 300), 600, static painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(600))), Color.White)).Color = Color.White.WithAlpha(0);
        var cup = Add<DropPlace>("cup", new(-200, 400), null, 100);
        cup.Takes = static _ => false;
        Dress(cup, new(0, -150), 60, static painter => painter.Fill(Shape.Circle(25), Color.White));
        Game.Step();
        Drag(_apple, new(-200, 250));
        Run(1);
        Assert.Equal((null, _tray.Position), (_apple.Place, _apple.Node.Position));

        static SpriteRenderer Dress(DropPlace place, Vector2 at, float size, Action<Painter> draw) =>
            new Node("look", place.Node) { LocalPosition = new(at, 0) }.Add<SpriteRenderer>(look => look.Sprite = new Sprite(Picture.Draw("look", size, size, draw)));
    }

    [Fact]
    public void APlaceMaySwellAsLongAsSomethingIsHeldOverIt()
    {
        _basket.Swelling = 1.2f;
        Take(_apple, s_basket);
        Run(0.3f);
        Assert.Equal(1.2f, _basket.Node.LocalScale.X, 0.001f);
        Game.Input.Release(0, OnScreen(s_basket));
        Run(0.3f);
        Assert.Equal(1, _basket.Node.LocalScale.X, 0.001f);
    }

    [Fact]
    public void ItGetsAsLargeAsItsPlaceWantsItWhileItComesNearAndIsAsBeforeAtHome()
    {
        (_tray.LocalPosition, _apple.Node.LocalScale) = (new(0, 0, 0), new(2, 2, 1));
        _basket.SizeOf = static _ => 4;
        Take(_apple, s_basket / 2);
        Assert.Equal(3, _apple.Node.Scale.X, 0.1f);
        Game.Input.Move(0, OnScreen(s_nowhere));
        Game.Step();
        Assert.Equal(2, _apple.Node.Scale.X);
        Game.Input.Move(0, OnScreen(s_basket / 4));
        Game.Step();
        Game.Input.Release(0, OnScreen(s_basket / 4));
        Run(1);
        Assert.Equal((_tray.Position, new Vector3(2, 2, 1)), (_apple.Node.Position, _apple.Node.Scale));
        Drag(_apple, s_basket + new Vector2(-40, 0));
        Run(0.5f);
        Assert.Equal((_basket.Node.Position, 4), (_apple.Node.Position, _apple.Node.Scale.X));
    }

    [Theory]
    [InlineData(50, 250)]
    [InlineData(500, 200)]
    public void TheHandLeadsToTheNextFreeSpotOrToTheMiddleWhenNoFingerReachesThePlaceThere(float spot, float expected)
    {
        _basket.Spot = _ => new(spot, 0);
        Assert.Equal(new(expected, 0, 0), Assert.IsType<Move.Drag>(Assert.Single(((IKnowsNextMoves)_basket).NextMoves())).To());
    }

    [Fact]
    public void APieceThatIsSwitchedOffInTheHandLiesAtHomeUnjudged()
    {
        Take(_apple, s_basket);
        Assert.Equal(_basket.Node.Position, _apple.Node.Position);
        _tray.IsSwitchedOn = false;
        Game.Step();
        Assert.Equal((_tray.Position, 0), (_apple.Node.Position, _drops.Count));
    }
}
