using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>An apple in a tray, a basket that takes it, and a bin beside it that doesn't.</summary>
public sealed class LoosePieceTests : GameTests
{
    private static readonly Vector2 s_apple = new(460, 340), s_basket = new(1160, 540), s_bin = new(1260, 540), s_nowhere = new(960, 940);

    private readonly Node _tray;
    private readonly LoosePiece _apple;
    private readonly DropPlace _basket;
    private readonly List<Drop> _drops = [];

    public LoosePieceTests()
    {
        SceneBasics.Add();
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
        Drag(s_apple, (s_basket + s_bin) / 2);
        Run(0.5f);
        Assert.Equal((true, _basket, _basket.Node.Position), (_drops.Single().IsRight, _apple.Place, _apple.Node.Position));
        Drag(s_basket, s_nowhere);
        Assert.Equal(_basket.Node.Position, _apple.Node.Position);
        Assert.False(_basket.IsFree);
    }

    [Fact]
    public void AllElseGlidesHomeAndCannotBeTakenOnTheWayWhereverTheTrayIsThen()
    {
        Drag(s_apple, s_bin + new Vector2(50, 0));
        _tray.LocalPosition += new Vector3(0, 100, 0);
        Run(0.2f);
        Assert.True(_apple.IsGoingHome && !_apple.IsOpenFor(PointerTargetKind.Drag));
        Run(0.5f);
        Drag(s_apple + new Vector2(0, 100), s_nowhere);
        Run(1);
        Assert.Equal([false, false], _drops.Select(static drop => drop.IsRight));
        Assert.Equal(["bin", null], _drops.Select(static drop => drop.Place?.Node.Name));
        Assert.Equal((_tray.Position, 0), (_apple.Node.Position, _apple.Node.Get<SpriteRenderer>()!.SortingOrder));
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
        Game.Input.Press(0, s_apple);
        Game.Step();
        Game.Input.Move(0, s_basket);
        Game.Step();
        Assert.Equal(_basket.Node.Position, _apple.Node.Position);
        _tray.IsSwitchedOn = false;
        Game.Step();
        Assert.Equal((_tray.Position, 0), (_apple.Node.Position, _drops.Count));
    }

    private static T Add<T>(string name, Vector2 at, Node? parent, float size) where T : Component, new()
    {
        var node = new Node(name, parent) { LocalPosition = new(at, 0) };
        node.Add<SpriteRenderer>(renderer => renderer.Sprite = new Sprite(Picture.Draw(name, size, size, static _ => { })));
        return node.Add<T>();
    }

    private void Drag(Vector2 from, Vector2 to)
    {
        Game.Input.Press(0, from);
        Game.Step();
        Game.Input.Move(0, to);
        Game.Step();
        Game.Input.Release(0, to);
        Game.Step();
    }
}
