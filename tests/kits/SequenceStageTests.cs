using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Common.Sequences;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>How a stage goes on after each choice, whether it is tapped or carried.</summary>
public sealed class SequenceStageTests : PlayedStage
{
    private const int Apart = 300;

    public SequenceStageTests() => SceneBasics.Add();

    [Theory]
    [InlineData("all are found in any order", "3 1", "appear correct3 clear1", 0)]
    [InlineData("a wrong one and one that was found before don't end it", "2 1 1 3", "appear wrong2 correct1 clear3", 1)]
    public void EachChoiceIsAnsweredUntilAllAreFound(string _, string taps, string told, int mistakes)
    {
        var stage = Begin(carried: false, 1, 3);
        foreach (var number in taps.Split(' '))
        {
            // Only the first of two quick touches counts.
            Game.Input.Tap(PlaceOf(int.Parse(number))).Forget();
            Game.Step();
            Tap(PlaceOf(int.Parse(number)));
            Step(0.5f);
        }
        Assert.Equal(told, string.Join(' ', stage.Told));
        Assert.Equal((true, mistakes, 2), (stage.IsCompleted, stage.StageResult!.wrongCount.Value, stage.StageResult.correctCount.Value));
    }

    [Fact]
    public void TheNextOneCanBeTakenWhileTheLastOneIsStillPraised()
    {
        var stage = Begin(carried: false, 1, 3);
        foreach (var number in new[] { 1, 3 })
        {
            Game.Input.Tap(PlaceOf(number)).Forget();
            Step(0.1f);
        }
        Step(0.4f);
        Assert.Equal(("appear correct1 clear3", true), (string.Join(' ', stage.Told), stage.IsCompleted));
    }

    [Theory]
    [InlineData("the right one", 1, 300, "appear clear1")]
    [InlineData("a wrong one", 2, 300, "appear wrong2")]
    [InlineData("beside the place", 1, -300, "appear")]
    [InlineData("a tap sends it there", 1, null, "appear clear1")]
    [InlineData("a tap on a wrong one", 3, null, "appear wrong3")]
    public void WhatIsCarriedIsJudgedInItsPlace(string _, int number, int? up, string told)
    {
        var stage = Begin(carried: true, 1);
        if (up is { } height)
            Game.Input.Drag(PlaceOf(number), Middle + new Vector2(0, height)).Forget();
        else
            Game.Input.Tap(PlaceOf(number)).Forget();
        Step(2);
        Assert.Equal(told, string.Join(' ', stage.Told));
        Assert.Equal(told.Contains("clear") ? 0 : 1, Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).Count());
    }

    [Theory]
    [InlineData("a wrong one near the place", 2, 200, "appear wrong2")]
    [InlineData("a wrong one farther out", 2, 400, "appear")]
    [InlineData("the right one near the place", 1, 200, "appear clear1")]
    [InlineData("the right one farther out", 1, 400, "appear")]
    public void WhatIsLetGoNearAPlaceMayBeMeantForIt(string _, int number, int aside, string told)
    {
        var stage = Begin(carried: true, 1);
        stage.near = 250;
        Game.Input.Drag(PlaceOf(number), Middle + new Vector2(aside, 300)).Forget();
        Step(2);
        Assert.Equal(told, string.Join(' ', stage.Told));
    }

    [Fact]
    public void WherePlacesSayWhatTheyTakeAllOfThemHaveToBeFilled()
    {
        var stage = Begin(carried: true);
        stage.places[0].Room = 2;
        stage.places[0].Takes = piece => piece.Node != stage.choices[1];
        foreach (var number in new[] { 1, 2, 3 })
        {
            Tap(PlaceOf(number));
            Step(0.5f);
        }
        Assert.Equal("appear correct1 wrong2 clear3", string.Join(' ', stage.Told));
    }

    [Fact]
    public void WhereSeveralPlacesWaitATapSendsEachPieceToItsOwn()
    {
        var stage = BeginWithTwoPlaces();
        foreach (var number in new[] { 2, 3, 1 })
        {
            Tap(PlaceOf(number));
            Step(1);
        }
        Assert.Equal("appear correct2 wrong3 clear1", string.Join(' ', stage.Told));
        Assert.Equal(stage.places[1], stage.choices[1].Get<LoosePiece>()!.Place);
    }

    [Fact]
    public void WhatIsAwayOrAsleepIsWaitedFor()
    {
        var stage = Begin(carried: false, 1, 3);
        stage.choices[0].IsSwitchedOn = false;
        Assert.Equal([new Move.Tap(stage.choices[2])], Next());
        stage.choices[2].Get<ClickableObject>()!.Enabled = false;
        Assert.IsType<Move.Wait>(Assert.Single(Next()));

        IEnumerable<Move> Next() => ((IKnowsNextMoves)stage).NextMoves();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFriendGetsWhatItsBubbleShows(bool isEaten)
    {
        var stage = Begin<Wishing>(stage =>
        {
            stage.hero = stage.Node.Figure(Cast.Bimo, new(-700, -400));
            stage.bubble = stage.Node.Picture(Things.Card("1").InBubble(), new(-600, 300), 300).Node;
            stage.SetChoices([.. Enumerable.Range(1, 3).Select(number => stage.Node.Picture(Things.Card($"{number}"), new((number - 2) * Apart, 0), 200).Node)], ["", ""]);
            (stage.useShuffle, stage.isEaten) = (false, isEaten);
        });
        Step(2);
        Tap(PlaceOf(2));
        Step(1);
        Assert.False(stage.IsCompleted);
        Tap(PlaceOf(1));
        Step(4);
        Assert.True(stage.IsCompleted);
        Assert.Equal(!isEaten, stage.hero.Skeleton.FindSlot("held")!.Attachment is not null);
    }

    [Fact]
    public void SortedIsOnlyWhatWasBroughtToWhereItBelongs()
    {
        var stage = Begin<Sorting>(stage =>
        {
            Node[] things = [.. Enumerable.Range(1, 3).Select(number => stage.Node.Picture(Things.Card($"{number}"), new((number - 2) * Apart, 0), 150).Node)];
            stage.AddPlace(Box(-Apart), "", [things[1]], things[0]);
            stage.AddPlace(Box(Apart), "", [things[2]]);

            SortBox Box(float x) => SortBox.Add(stage.Node, Vessels.Basket(), new(x, 300), 250, (150, 100), order: 20);
        });
        Step(4);
        Tap(PlaceOf(2));
        Drag(2, to: 3);
        Assert.Equal([1, 0], Inside());
        // Whoever touches the one and then the other has brought it there, too; after the wrong place, the right one is enough.
        Tap(PlaceOf(2));
        Tap(PlaceOf(3) + new Vector2(0, 300));
        Step(2);
        Assert.Equal([1, 0], Inside());
        Tap(PlaceOf(1) + new Vector2(0, 300));
        Step(3);
        Assert.Equal([2, 0], Inside());
        Drag(3, to: 3);
        Assert.Equal([2, 1], Inside());
        Assert.Equal((true, 2, 2), (stage.IsCompleted, stage.StageResult!.wrongCount.Value, stage.StageResult.correctCount.Value));

        int[] Inside() => [.. stage.places.Select(static box => box.Node.Get<Container>()!.Things.Count)];
        void Drag(int number, int to)
        {
            Game.Input.Drag(PlaceOf(number), PlaceOf(to) + new Vector2(0, 300)).Forget();
            Step(3);
        }
    }

    [Fact]
    public void APartFitsWhereverTheSameIsMissing()
    {
        PartPlace[] missing = [];
        var stage = Begin<Mending>(stage =>
        {
            stage.hero = stage.Node.Figure(Cast.Dozo, new(0, -450), size: 2);
            missing = [.. new[] { -90, 90 }.Select(x => PartPlace.On(stage.hero, "torso", Pictures.Get("gear"), new(x, 60), 50, order: 30))];
            foreach (var place in missing)
                stage.Offer(new(place, "", ""), new(place == missing[0] ? -700 : 700, 100), 0, (Pictures.Get("gear"), null));
        });
        foreach (var (piece, place) in stage.choices.Zip(missing.Reverse()))
        {
            Step(2);
            Game.Input.Drag(Middle + piece.Position.AsVector2(), Middle + place.Node.Position.AsVector2()).Forget();
            Step(2);
            Assert.Equal(piece, Assert.Single(place.Pieces).Node);
        }
        Step(2);
        Assert.Equal((true, 0), (stage.IsCompleted, stage.StageResult!.wrongCount.Value));
    }

    private static Vector2 PlaceOf(int number) => Middle + new Vector2((number - 2) * Apart, 0);

    /// <summary>One for the first choice, and one for the second.</summary>
    private Asked BeginWithTwoPlaces()
    {
        var stage = Begin(carried: true, 1, 2);
        var second = new Node("second place", stage.Node) { LocalPosition = new(Apart, 300, 0) };
        second.Area(new(250));
        stage.places[0].Takes = piece => piece.Node == stage.choices[0];
        stage.places.Add(second.Add<DropPlace>(place => place.Takes = piece => piece.Node == stage.choices[1]));
        return stage;
    }

    private Asked Begin(bool carried, params int[] answers)
    {
        var stage = Begin<Asked>(stage =>
        {
            stage.choices = [.. Enumerable.Range(1, 3).Select(number => stage.Node.Picture(Things.Card($"{number}"), new((number - 2) * Apart, 0), 200).Node)];
            stage.answers = [.. answers.Select(number => stage.choices[number - 1])];
            if (!carried)
                return;
            var place = new Node("place", stage.Node) { LocalPosition = new(0, 300, 0) };
            place.Area(new(250));
            stage.places = [place.Add<DropPlace>()];
        });
        Step(2);
        return stage;
    }

    private sealed class Wishing : RequestStage
    {
        protected override RequestSounds Sounds { get; } = new("", "", "", "", "");
    }

    private sealed class Mending : PartStage
    {
        protected override PartSounds Sounds { get; } = new("", "", "", "");
    }

    private sealed class Sorting : SortStage<ShareData>
    {
        protected override SortSounds Sounds { get; } = new("", "", "", "", "");
    }

    private sealed class Asked : SequenceStage<ShareData>
    {
        public float near;

        public List<string> Told { get; } = [];

        protected override float NearPlace => near;

        protected override Task Appear()
        {
            Told.Add("appear");
            return ShowChoices("");
        }

        protected override Task Wrong(Node choice) => Tell("wrong", choice);

        protected override Task Correct(Node choice) => Tell("correct", choice);

        protected override Task StageClear(Node choice) => Tell("clear", choice);

        private Task Tell(string what, Node choice)
        {
            Told.Add($"{what}{choices.IndexOf(choice) + 1}");
            return Pause(0.2f);
        }
    }
}
