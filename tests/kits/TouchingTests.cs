using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Common.BrovanBase.CanvasDrag;
using Tovana.Modules.Common.BrovanBase.DragAndTouch;
using Tovana.Modules.Common.BrovanBase.HandGuideBase;
using Tovana.Modules.Common.Guide;
using Tovana.Modules.Common.Plavo.TouchDetector.Common;
using Tovana.Modules.Common.Ruskel;
using Tovana.Modules.Common.Yarlo;
using Tovana.Modules.DragAndDrop.Core;
using Tovana.Modules.Ulvi.Common.ObjectEvent;
using Tovana.Modules.Ulvi.Contents;

namespace Tovana.Kits.Tests;

/// <summary>Whatever they are called: pieces, answers and hands keep to the same rules.</summary>
public sealed class TouchingTests : RunningApp
{
    public TouchingTests() => SceneBasics.Add();

    [Fact]
    public void TheHandComesWhenNobodyTouchesAnythingAndLeavesForTheChild()
    {
        var hand = new HandGuide().InitForWorld(null);
        var shown = 0;
        hand.OnTimeout += () =>
        {
            shown++;
            hand.Follow(static () => new(100, 0, 0)).Show().PressDown().FollowStop().Move(new Vector3(300, 0, 0)).PressUp().Hide().AddAction(() => hand.StartTimeout(5));
        };
        hand.StartTimeout(5);
        Step(4);
        Tap(Middle);
        Step(4);
        Assert.Equal(0, shown);
        Step(2);
        Assert.Equal([new(100, 0, 0), new(300, 0, 0)], Game.Services.Get<HandMemory>().Way);
        Assert.NotNull(Game.Scenes.Find<SkeletonRenderer>());
        Tap(Middle);
        Assert.Null(Game.Scenes.Find<SkeletonRenderer>());
        // It comes back when the child hesitates again, and again after it has shown all.
        Step(14);
        Assert.Equal(3, shown);
        hand.Stop();
        Step(10);
        Assert.Equal(3, shown);
    }

    [Fact]
    public void AHandThatShowsTheWayAtOnceComesAgainAfterATouch()
    {
        new Node("guide").Add<HandGuide_Base>().StartTouchGuide(default, NowPlay: true);
        Step(0.5f);
        Assert.NotNull(Game.Scenes.Find<SkeletonRenderer>());
        Tap(Middle);
        Step(4);
        Assert.Null(Game.Scenes.Find<SkeletonRenderer>());
        Step(2);
        Assert.NotNull(Game.Scenes.Find<SkeletonRenderer>());
    }

    [Theory]
    [InlineData(30, 1, 0)]
    [InlineData(200, 0, 200)]
    public void ATremblingFingerTapsAndALongWayCarries(float way, int taps, float moved)
    {
        var animal = Add<TrovikMultiInteractableObject>(default);
        animal.Interactions = TrovikMultiInteractableObject.Interaction.Touch | TrovikMultiInteractableObject.Interaction.Drag;
        var told = 0;
        animal.OnClick += (_, _) => told++;
        Game.Step();
        Drag(Middle, Middle + new Vector2(way, 0));
        Assert.Equal((taps, new Vector3(moved, 0, 0)), (told, animal.Node.Position));
    }

    [Fact]
    public void APieceTellsOnWhichPlacesItWasDropped()
    {
        InteractionAreas Group(int priority, params float[] places) =>
            new() { overlapsPriority = priority, areas = [.. places.Select(x => Add<BoxCollider>(new(x, 0)).Node)] };
        var piece = Add<RuskelDragAndDrop>(new(0, 300));
        piece.Node.Get<SpriteRenderer>()!.SortingOrder = 1;
        piece.interactionAreas = [Group(0, 300), Group(0, 380, -300), Group(1, -380)];
        var told = new List<int>();
        piece.onEndDrag += (_, index) => told.Add(index);
        Game.Step();
        var last = new Vector2(960, 840);
        // On both, but aimed at the second; at the edge of one; on both again, of which one comes first; nowhere.
        foreach (var x in new[] { 370, 240, -340, 0 })
        {
            Drag(last, last = new(960 + x, 540));
            Step(0.1f);
        }
        Assert.Equal([1, 0, 2, -1], told);
    }

    [Fact]
    public void APieceStaysOnTheScreenAndAnotherOnlyTells()
    {
        var card = Add<DragObject_Canvas>(default);
        card.ScreenOutCheck = true;
        Game.Step();
        Drag(Middle, new(1900, 1070));
        Assert.Equal(new Vector3(910, 490, 0), card.Node.Position);
        var taps = 0;
        card.Tapped += _ => taps++;
        foreach (var isBlocked in new[] { true, false })
        {
            card.SetEventBlock(isBlocked);
            Tap(new Vector2(1870, 1030));
        }
        Assert.Equal(1, taps);
        var map = Add<PlavoDragEventObject>(default);
        var steps = 0;
        map.OnDrag += _ => steps++;
        Game.Step();
        Drag(Middle, new(1200, 540));
        Assert.Equal((1, Vector3.Zero, false), (steps, map.Node.Position, map.IsLoose));
    }

    [Fact]
    public void WhatComesBackDoesSoToItsFirstPlaceAndTellsOnce()
    {
        var block = Add<PlavoComeBackDragObject>(default);
        var told = 0;
        Game.Step();
        Drag(Middle, Middle + new Vector2(200, 0));
        Drag(Middle + new Vector2(200, 0), Middle + new Vector2(400, 0));
        block.ComeBack(0.2f, () => told++).Forget();
        Assert.False(block.IsOpenFor(PointerTargetKind.Drag));
        Step(0.3f);
        Assert.Equal((1, Vector3.Zero, true), (told, block.Node.Position, block.IsOpenFor(PointerTargetKind.Drag)));
    }

    [Fact]
    public void PicturesPopUpBeforeTheyCanBeChosenAndTheRightOneIsKnown()
    {
        var group = new Node("pictures").Add<TouchExampleGrop_Base>();
        group.ExampleRoot = [.. new[] { -400, 0, 400 }.Select(static x => new Node("place") { LocalPosition = new(x, 0, 0) })];
        group.ExampleEvent = [.. group.ExampleRoot.Select(_ => Add<TouchUISet_Base>(default))];
        var chosen = new List<Node>();
        group.ScreenInit();
        group.SetStageData(["cat", "dog"], "dog", chosen.Add);
        group.ExampleViewAnimationStart(null);
        Step(0.4f);
        Tap(Middle);
        Assert.Empty(((IKnowsNextMoves)group).NextMoves());
        Step(0.2f);
        Tap(Middle);
        Tap(Middle + new Vector2(400, 0));
        Assert.Equal(group.ExampleEvent[1].Node, Assert.Single(chosen));
        Assert.Equal(new Move.Tap(chosen[0]), Assert.Single(((IKnowsNextMoves)group).NextMoves()));
        group.ExampleAnswerAnimationStart(null);
        Step(2);
        Assert.Equal(0, chosen[0].Get<SortingGroup>()!.Alpha);
        group.ExampleAnswerAnimationStart(() => group.SetStageData(["cat", "dog"], "cat", chosen.Add));
        Step(2);
        Assert.Equal(1, chosen[0].Get<SortingGroup>()!.Alpha);
    }

    [Fact]
    public void PiecesOfAScheduleFindTheirPlacesInTheirOrderAndRestAfterAMistake()
    {
        var stage = new Node("stage");
        var scheduler = stage.Add<UlviScheduler>();
        var pieces = new[] { -300, 300 }.Select((x, i) =>
        {
            var place = Add<UlviDrop>(new(x, 300));
            var piece = Add<UlviObject>(new(x, -300), stage);
            (piece.dropCouple, piece.orderByComplete) = (place, i);
            return piece;
        }).ToArray();
        Game.Step();
        var told = new Listener();
        Drag(new(660, 240), new(660, 840));
        var all = scheduler.WaitForCompleteAll(told);
        // The second one has to wait, and all rest for a moment after that.
        Drag(new(1260, 240), new(1260, 840));
        Step(0.45f);
        Drag(new(660, 240), new(660, 840));
        Assert.Equal("begin wrong end", told.Text);
        Step(0.3f);
        Assert.Equal(pieces[0].Node, Assert.IsType<Move.Drag>(Assert.Single(Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()))).Thing);
        Drag(new(660, 240), new(660, 840));
        Step(0.5f);
        Drag(new(1260, 240), new(1260, 840));
        Step(0.5f);
        Assert.Equal("begin wrong end begin 1 end lies begin all end lies", told.Text);
        End(all);
    }

    [Fact]
    public void OneEarHearsAllPiecesWhileItsGateIsOpen()
    {
        var seat = Add<DropPlace>(new(300, 0)).Node;
        var rider = Add<DraggableObject>(default).Node;
        var ear = TouchAndDragSystem.Instance;
        var told = new List<string>();
        ear.onClick += _ => told.Add("tap");
        ear.onDragStart += _ => told.Add("start");
        ear.onTouchUpHit += (piece, place) => told.Add(piece != rider ? "?" : place is null ? "nowhere" : place == seat ? "seat" : "?");
        ear.onDragEnd += _ => told.Add("end");
        Game.Step();
        Drag(Middle, Middle + new Vector2(300, 0));
        Tap(Middle);
        Assert.Empty(told);
        ear.EnableSystem = true;
        Tap(Middle);
        Drag(Middle, Middle + new Vector2(300, 0));
        Assert.Equal(["nowhere", "tap", "start", "seat", "end"], told);
    }

    [Fact]
    public void TwoThingsShakeAsOneButOnlyOneIsCarried()
    {
        using var hands = new YarloDragManager();
        var (cat, dog) = (Add<BoxCollider>(new(-300, 0)).Node, Add<BoxCollider>(new(300, 0)).Node);
        hands.AddListener(cat);
        hands.AddListener(dog);
        Game.Step();
        foreach (var (finger, x) in new[] { (0, -300), (1, 300) })
        {
            Game.Input.Press(finger, Middle + new Vector2(x, 0));
            Game.Step();
            Game.Input.Move(finger, Middle + new Vector2(x, 200));
            Game.Step();
        }
        var (first, second) = (cat.Position, dog.Position);
        Assert.Equal((new Vector3(-300, 200, 0), new Vector3(300, 0, 0)), (first, second));
        foreach (var finger in new[] { 0, 1 })
            Game.Input.Release(finger, Middle);
        Game.Step();
        (first, second) = (cat.Position, dog.Position);
        YarloUtil.ShakeItAll([cat, dog]);
        Step(0.1f);
        Assert.NotEqual(first, cat.Position);
        Assert.Equal(cat.Position - first, dog.Position - second, static (one, other) => Vector3.Distance(one, other) < 0.01f);
        Step(1);
        Assert.Equal((first, second), (cat.Position, dog.Position));
    }

    private static T Add<T>(Vector2 at, Node? parent = null) where T : Component, new()
    {
        var node = new Node(typeof(T).Name, parent) { LocalPosition = new(at, 0) };
        node.Add<SpriteRenderer>(static renderer => renderer.Sprite = new Sprite(Picture.Draw("card", 100, 100, static _ => { })));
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

    private sealed class Listener : UlviIScheduler
    {
        private readonly List<string> _told = [];

        public string Text => string.Join(' ', _told);

        public void OnInteractionBegin(Node answerObject, Node? questionObject, bool isDrag) => _told.Add("begin");

        public void OnInteractionEnded(Node answerObject, Node? questionObject, bool isDrag) => _told.Add("end");

        public void OnComplete(Node answerObject, Node? questionObject, int completedCount, bool all) => _told.Add(all ? "all" : $"{completedCount}");

        public void OnCompleteMoveEnded(Node answerObject, Node? questionObject, int completedCount, bool all) => _told.Add("lies");

        public void OnWrong(Node go) => _told.Add("wrong");
    }

    /// <summary>Two moves a stroke, both beside the thing, or forty small ones.</summary>
    [Theory]
    [InlineData(500)]
    [InlineData(15)]
    public void AQuickFingerRubsAsMuchAsASlowOne(float step)
    {
        var spot = new Node("spot");
        spot.Area(new(200));
        var rubbing = Rubbing.Add(spot, strokes: 2);
        Game.Step();
        Game.Input.Draw([Middle, Middle + new Vector2(250, 0), Middle - new Vector2(250, 0)], step).Forget();
        Step(3);
        Assert.Equal((1, false), (rubbing.Strokes, rubbing.IsFinished));
        Game.Input.Draw([Middle, Middle + new Vector2(250, 0), Middle - new Vector2(250, 0)], step).Forget();
        Step(3);
        Assert.True(rubbing.IsFinished);
    }

    /// <summary>To the right and back, aslant, up and down, and too slowly.</summary>
    [Theory]
    [InlineData(100, 0, 15, 3)]
    [InlineData(70, 70, 15, 3)]
    [InlineData(0, 100, 15, 0)]
    [InlineData(100, 0, 4, 0)]
    public void WhereStrokesCountOnlyQuickOnesToASideDo(float right, float up, float step, int strokes)
    {
        var spot = new Node("spot");
        spot.Area(new(600));
        var rubbing = Rubbing.Add(spot, strokes: 5);
        rubbing.countsStrokes = true;
        Game.Step();
        var end = Middle + new Vector2(right, up);
        Game.Input.Draw([Middle, end, Middle, end], step).Forget();
        Step(5);
        Assert.Equal(strokes, rubbing.Strokes);
    }
}
