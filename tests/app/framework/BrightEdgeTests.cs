/*
 * Checks when the bright edge around a thing is seen: only while touching it would do something.
 * The constructor builds a lecture with a stage and makes that stage the current one. Tests add an
 * edge, change who may touch what, step the game so the edge can follow, and ask HasEdge.
 */
using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.App.Tests.Framework;

/// <summary>An apple and a basket in a stage, and a button that counts only at times.</summary>
public sealed class BrightEdgeTests : CarryingTests
{
    private static readonly Vector2 s_atBasket = new(200, 0);

    private readonly StageBase _stage;
    private readonly LoosePiece _apple;
    private readonly ClickableObject _button;

    public BrightEdgeTests()
    {
        Game.Services.Set(new Node("data").Add<GameDataManager>());
        var share = new Node("lecture").Add<ShareData>(static share => share.useMindSet = false);
        share.Initialize();
        _stage = new Node("stage", share.Node).Add<StageBase>();
        _stage.Initialize("MT101", share);
        share.currentStageData = _stage;
        Add<DropPlace>("basket", s_atBasket, _stage.Node, 150);
        _apple = Add<LoosePiece>("apple", new(-300, 0), _stage.Node, 100);
        _button = Add<ClickableObject>("button", new(0, 300), _stage.Node, 100);
        // Must be on from the start, since a stage that takes no touch puts out its edges, as the
        // last test shows.
        _stage.Interact!.CanInteract = true;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OneSeesWhatCanBeTakenNow(bool isSeenInHand)
    {
        BrightEdge.Add(_apple.Node, isSeenInHand);
        Game.Step();
        Assert.True(HasEdge(_apple));
        Take(_apple, s_atBasket);
        Game.Step();
        // In the hand, the edge stays only if that was asked for when it was added.
        Assert.Equal(isSeenInHand, HasEdge(_apple));
        Game.Input.Release(0, OnScreen(s_atBasket));
        // The condition never holds, so this just lets time pass until the apple has settled in
        // the basket.
        Game.StepUntil(static () => false, 1);
        Assert.False(HasEdge(_apple));
    }

    [Fact]
    public void WhatAnswersNoTouchHasNone()
    {
        var isOpen = true;
        using var listening = _button.Listen(() => isOpen, static _ => { });
        BrightEdge.Add(_button.Node);
        Game.Step();
        Assert.True(HasEdge(_button));
        isOpen = false;
        Game.Step();
        Assert.False(HasEdge(_button));
        (isOpen, _stage.Interact!.CanInteract) = (true, false);
        // The button itself would answer again, but the stage lets nobody touch. Either one alone
        // is enough to put the edge out.
        Game.Step();
        Assert.False(HasEdge(_button));
    }

    /// <summary>
    /// The edge is a child node that stays; only its renderer is switched. A thing that never got
    /// one fails here.
    /// </summary>
    private static bool HasEdge(Component thing) => thing.Node.ExFindChildBfs("edge")!.Get<SpriteRenderer>()!.Enabled;
}
