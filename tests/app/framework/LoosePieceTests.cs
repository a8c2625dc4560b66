using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>What becomes of a piece that is carried about.</summary>
public sealed class LoosePieceTests : BasketTests
{
    [Fact]
    public void WhatBelongsWhereItIsDroppedStaysThere()
    {
        // Between the two: the child meant the right one.
        Drag(Apple, (AtBasket + AtBin) / 2);
        Run(0.5f);
        Assert.Equal((true, Basket, Basket.Node.Position), (Drops.Single().IsRight, Apple.Place, Apple.Node.Position));
        Drag(Apple, Nowhere);
        Assert.Equal(Basket.Node.Position, Apple.Node.Position);
        Assert.False(Basket.IsFree);
    }

    /// <summary>At the left there are bars beside the picture; at the right the mouse has left the window.</summary>
    [Theory]
    [InlineData(-900, 0, -700, -200)]
    [InlineData(2000, 900, 700, 520)]
    public void WhatIsCarriedNeverLeavesThePicture(float x, float y, float expectedX, float expectedY)
    {
        Game.Screen.SetWindow(4, 3);
        Apple.GoesHome = false;
        var start = Game.Screen.MainCamera!.WorldToScreen(Apple.Node.Position);
        Game.Input.Drag(start, start + new Vector2(x, y)).Forget();
        Run(1);
        Assert.Equal((expectedX, expectedY), (MathF.Round(Apple.Node.Position.X), MathF.Round(Apple.Node.Position.Y)));
        Assert.True(Apple.IsLoose);
    }

    /// <summary>Lectures hang what was dropped below a cart, a hand or a heap, as soon as they hear of it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ItLiesWhereItsPlaceSaysAlsoWhenItGetsAnotherParentOrThePlaceMovesMeanwhile(bool placeMoves)
    {
        Basket.Spot = static _ => new(30, 20);
        Apple.Dropped += drop => drop.Piece.Node.SetParent(new Node("cart") { Position = new(700, 300, 0), LocalScale = new(2) });
        Drag(Apple, AtBasket);
        if (placeMoves)
            Basket.Node.Position += new Vector3(0, 90, 0);
        Run(0.5f);
        Assert.Equal(0, Vector3.Distance(Basket.Node.Position + new Vector3(30, 20, 0), Apple.Node.Position), 0.01f);
    }

    [Fact]
    public void AllElseGlidesHomeAndCannotBeTakenOnTheWayWhereverTheTrayIsThen()
    {
        Drag(Apple, AtBin + new Vector2(50, 0));
        Tray.LocalPosition += new Vector3(0, 100, 0);
        Run(0.2f);
        Assert.True(Apple.IsGoingHome && !Apple.IsOpenFor(PointerTargetKind.Drag));
        Run(0.5f);
        Drag(Apple, Nowhere);
        Run(1);
        Assert.Equal(("bin", false), (Drops.Single().Place?.Node.Name, Drops.Single().IsRight));
        Assert.Equal((Tray.Position, 0), (Apple.Node.Position, Apple.Node.Get<SpriteRenderer>()!.SortingOrder));
    }

    [Fact]
    public void WhatReachesAHomeThatHasMovedStaysThere()
    {
        Apple.Node.LocalPosition = new(400, 0, 0);
        Apple.GlideTo(new(50, 0, 0));
        Apple.GoHome(0.1f).Forget();
        Run(0.15f);
        Assert.Equal(new(50, 0, 0), Apple.Node.LocalPosition);
    }

    /// <summary>Whoever brings too much hears of it, and whoever pulls takes hold of what lies there, too.</summary>
    [Fact]
    public void AFullBasketRefusesAndCanBePulled()
    {
        var pulls = 0;
        Basket.Node.Add<DragEventObject>().OnBeginDragEvent += (_, _) => pulls++;
        var pear = Add<LoosePiece>("pear", new(150, 0), Tray, 100);
        pear.Dropped += Drops.Add;
        Game.Step();
        foreach (var piece in new[] { Apple, pear })
        {
            Drag(piece, AtBasket);
            Run(1);
        }
        Assert.Equal((Basket, false), (Drops[^1].Place, Drops[^1].IsRight));
        Drag(Apple, Nowhere);
        Assert.Equal((1, Basket), (pulls, Apple.Place));
    }

    /// <summary>Beside all places, and at one that is taken while another waits for it; where the basket is the only one, too much is too much.</summary>
    [Fact]
    public void WhereItIsNoAnswerItOnlySlips()
    {
        var slips = new List<Drop>();
        Apple.Slipped += slips.Add;
        Add<LoosePiece>("pear", new(150, 0), Tray, 100).Settle(Basket);
        Game.Step();
        Bring(Nowhere);
        Bring(AtBasket);
        Add<DropPlace>("bag", new(-200, 300), null, 150);
        Game.Step();
        Bring(AtBasket);
        Assert.Equal([null, Basket], slips.Select(static slip => slip.Place));
        Assert.Equal(Basket, Drops.Single().Place);
        Assert.Equal(Tray.Position, Apple.Node.Position);

        void Bring(Vector2 place)
        {
            Drag(Apple, place);
            Run(1);
        }
    }

    /// <summary>Whoever brings a pear to a basket full of apples hears why it doesn't belong there, and not that the basket is full.</summary>
    [Fact]
    public void WhatIsWrongInAFullBasketIsAnAnswer()
    {
        var (slips, pear) = (0, Add<LoosePiece>("pear", new(150, 0), Tray, 100));
        pear.Slipped += _ => slips++;
        pear.Dropped += Drops.Add;
        (Basket.Room, Basket.Takes) = (2, piece => piece != pear);
        foreach (var name in new[] { "red apple", "green apple" })
            Add<LoosePiece>(name, new(150, 0), Tray, 100).Settle(Basket);
        Add<DropPlace>("bag", new(-200, 300), null, 150);
        Game.Step();
        Drag(pear, AtBasket);
        Run(1);
        Assert.Equal((Basket, false, 0), (Drops.Single().Place, Drops.Single().IsRight, slips));
    }

    /// <summary>Lectures that change a piece in the hand change it back when it comes home.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ATouchThatTremblesLeavesAllAsItWas(bool tapCounts)
    {
        var (taps, homecomings, slips) = (0, 0, 0);
        if (tapCounts)
            Apple.Tapped += _ => taps++;
        Apple.CameHome += () => homecomings++;
        Apple.Slipped += _ => slips++;
        Add<DropPlace>("table", Tray.Position.AsVector2(), null, 300).Takes = static _ => false;
        Apple.Node.Get<SpriteRenderer>()!.SortingOrder = 1;
        Game.Step();
        Drag(Apple, Tray.Position.AsVector2() + new Vector2(40, 0));
        Assert.Equal((Tray.Position, tapCounts ? 1 : 0, 1, 0, 0), (Apple.Node.Position, taps, homecomings, slips, Drops.Count));
    }

    /// <summary>Only who carries it misses its place.</summary>
    [Fact]
    public void AFingerThatTremblesBesideItsPlaceLeavesItThere()
    {
        Add<DropPlace>("bowl", Tray.Position.AsVector2() + new Vector2(135, 0), null, 120);
        Game.Step();
        Drag(Apple, Tray.Position.AsVector2() + new Vector2(40, 0));
        Run(1);
        Assert.Equal((Tray.Position, null, 0), (Apple.Node.Position, Apple.Place, Drops.Count));
    }

    /// <summary>A cloud that has flown off, and the empty parts of a picture, reach as far as the word below the cup: that doesn't make it the basket's.</summary>
    [Fact]
    public void AWrongAnswerRefusesItHoweverMuchRoomTheRightOneTakes()
    {
        Dress(Basket, new(0, 0), 1600, static painter => painter.Fill(Shape.Circle(50), Color.White));
        Dress(Basket, new(-200, 300), 600, static painter => painter.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(600))), Color.White)).Color = Color.White.WithAlpha(0);
        var cup = Add<DropPlace>("cup", new(-200, 400), null, 100);
        cup.Takes = static _ => false;
        Dress(cup, new(0, -150), 60, static painter => painter.Fill(Shape.Circle(25), Color.White));
        Game.Step();
        Drag(Apple, new(-200, 250));
        Run(1);
        Assert.Equal((null, Tray.Position), (Apple.Place, Apple.Node.Position));

        static SpriteRenderer Dress(DropPlace place, Vector2 at, float size, Action<Painter> draw) =>
            new Node("look", place.Node) { LocalPosition = new(at, 0) }.Add<SpriteRenderer>(look => look.Sprite = new Sprite(Picture.Draw("look", size, size, draw)));
    }

    /// <summary>As the middle of a kiwi lies in its ring.</summary>
    [Theory]
    [InlineData(45, true)]
    [InlineData(60, false)]
    public void WhatCoversTheMiddleOfASmallPlaceWithinALargeOneBelongsThere(float beside, bool isRight)
    {
        Basket.Takes = static _ => false;
        Add<DropPlace>("ring", Nowhere, null, 300).Takes = static _ => false;
        Add<DropPlace>("hole", Nowhere, null, 60);
        Game.Step();
        Drag(Apple, Nowhere + new Vector2(beside, 0));
        Assert.Equal(isRight, Drops.Single().IsRight);
    }

    [Fact]
    public void APlaceMaySwellAsLongAsSomethingIsHeldOverIt()
    {
        Basket.Swelling = 1.2f;
        Take(Apple, AtBasket);
        Run(0.3f);
        Assert.Equal(1.2f, Basket.Node.LocalScale.X, 0.001f);
        Game.Input.Release(0, OnScreen(AtBasket));
        Run(0.3f);
        Assert.Equal(1, Basket.Node.LocalScale.X, 0.001f);
    }

    [Fact]
    public void ItGetsAsLargeAsItsPlaceWantsItWhileItComesNearAndIsAsBeforeAtHome()
    {
        (Tray.LocalPosition, Apple.Node.LocalScale) = (new(0, 0, 0), new(2, 2, 1));
        Basket.SizeOf = static _ => 4;
        Take(Apple, AtBasket / 2);
        Assert.Equal(3, Apple.Node.Scale.X, 0.1f);
        Game.Input.Move(0, OnScreen(Nowhere));
        Game.Step();
        Assert.Equal(2, Apple.Node.Scale.X);
        Game.Input.Move(0, OnScreen(AtBasket / 4));
        Game.Step();
        Game.Input.Release(0, OnScreen(AtBasket / 4));
        Run(1);
        Assert.Equal((Tray.Position, new Vector3(2, 2, 1)), (Apple.Node.Position, Apple.Node.Scale));
        Drag(Apple, AtBasket + new Vector2(-40, 0));
        Run(0.5f);
        Assert.Equal((Basket.Node.Position, 4), (Apple.Node.Position, Apple.Node.Scale.X));
    }

    /// <summary>Each time anew, and also when it glides home.</summary>
    [Fact]
    public void WhatIsSmallerInTheHandIsAsBeforeAtHome()
    {
        Apple.ChangesInHand(0.5f);
        for (var i = 0; i < 2; i++)
        {
            Take(Apple, Nowhere);
            Run(0.3f);
            Assert.Equal(0.5f, Apple.Node.LocalScale.X, 0.001f);
            Game.Input.Release(0, OnScreen(Nowhere));
            Run(1);
            Assert.Equal(1, Apple.Node.LocalScale.X, 0.001f);
        }
    }

    [Theory]
    [InlineData(50, 250)]
    [InlineData(500, 200)]
    public void TheHandLeadsToTheNextFreeSpotOrToTheMiddleWhenNoFingerReachesThePlaceThere(float spot, float expected)
    {
        Basket.Spot = _ => new(spot, 0);
        Assert.Equal(new(expected, 0, 0), Assert.IsType<Move.Drag>(Assert.Single(((IKnowsNextMoves)Basket).NextMoves())).To());
    }

    [Fact]
    public void APieceThatIsSwitchedOffInTheHandLiesAtHomeUnjudged()
    {
        Take(Apple, AtBasket);
        Assert.Equal(Basket.Node.Position, Apple.Node.Position);
        Tray.IsSwitchedOn = false;
        Game.Step();
        Assert.Equal((Tray.Position, 0), (Apple.Node.Position, Drops.Count));
    }
}
