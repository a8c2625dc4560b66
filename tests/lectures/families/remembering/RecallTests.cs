using Tovana.App.Tests;
using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Contents.Logic.Remembering;
using Tovana.Modules.Common.Krunet;
using Tovana.Stock;

namespace Tovana.Lectures.Tests.Families;

/// <summary>Two of three cards have to be recalled: first the apple, and then the pear.</summary>
public sealed class RecallTests : RunningApp
{
    [Theory]
    [InlineData(false, "0 1", "show right clear")]
    [InlineData(false, "1 0 1", "show wrong right clear")]
    [InlineData(true, "1 0", "show right clear")]
    // What was found can't be found twice.
    [InlineData(true, "1 1 0", "show right clear")]
    // The second mistake shows all again, and what was found has to be found anew.
    [InlineData(true, "1 2 2 0 1", "show right wrong wrong again right clear")]
    public void WhatIsShownIsRecalled(bool isInAnyOrder, string taps, string expected)
    {
        var stage = Begin(isInAnyOrder);
        foreach (var card in taps.Split(' ').Select(int.Parse))
            Touch(stage, card);
        Assert.Equal(expected, string.Join(' ', stage.Told));
    }

    /// <summary>Boom-boom: where the same drum is wanted twice running, two brisk beats are two answers. Where another one is next, the second is a mistake.</summary>
    [Theory]
    [InlineData("0 0 1", "show right right")]
    [InlineData("0 1 0", "show right wrong")]
    public void TwoBriskBeatsAreTwoAnswers(string answers, string expected)
    {
        var stage = Begin(isInAnyOrder: false, [.. answers.Split(' ').Select(int.Parse)]);
        for (var i = 0; i < 2; i++)
        {
            Game.Input.Tap(PlaceOf(stage, 0)).Forget();
            Step(0.25f);
        }
        Assert.Equal(expected, string.Join(' ', stage.Told));
    }

    /// <summary>Where a mistake is only told, the child goes on meanwhile; but the second one shows all again, whatever is touched while it is told.</summary>
    [Theory]
    [InlineData("0 2 1", "show right wrong clear")]
    [InlineData("0 2 2 1", "show right wrong wrong again")]
    public void TheSecondMistakeShowsAllAgain(string taps, string expected)
    {
        var stage = Begin(isInAnyOrder: false);
        stage.SecondsOfReason = 4;
        foreach (var card in taps.Split(' ').Select(int.Parse))
            Touch(stage, card);
        Step(6);
        Assert.Equal(expected, string.Join(' ', stage.Told));
    }

    /// <summary>A touch while a wrong card still shakes only counts if it would be right: there, too, any of the missing ones may come first.</summary>
    [Theory]
    [InlineData(true, 2)]
    [InlineData(false, 1)]
    public void InAnyOrderAllMissingOnesAreRight(bool isInAnyOrder, int expected)
    {
        IKnowsNextMoves stage = Begin(isInAnyOrder);
        Assert.Equal(expected, stage.NextMoves().Count());
    }

    /// <summary>The question was about the first one.</summary>
    [Fact]
    public void WhoeverHesitatesIsAskedForTheNextOne()
    {
        const string Lines = """
            First  narrator  What came first?
            Next   narrator  And what came next?
            """;
        SoundSheet.Parse(Lines).AddTo(Game, "MT101");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("MT101")).Load("MT101"));
        var heard = "";
        Game.Sound.Started += sound => heard = sound.Clip.Name;
        var stage = Begin(isInAnyOrder: false);
        (stage.question, stage.next) = ("First", "Next");
        Step(10);
        Assert.Equal("What came first?", heard);
        Touch(stage, 0);
        Step(10);
        Assert.Equal("And what came next?", heard);
    }

    private Cards Begin(bool isInAnyOrder, params int[] answers)
    {
        SceneBasics.Add();
        var share = new Node("lecture").Add<ShareData>();
        share.Initialize();
        var stage = new Node("stage", share.Node, active: false).Add<Cards>();
        (stage.isInAnyOrder, stage.useShuffle) = (isInAnyOrder, false);
        stage.OfferCards(default, answers: answers.Length > 0 ? answers : [0, 1], [.. new[] { "apple", "pear", "plum" }.Select(static name => (Things.Card(name), ""))]);
        stage.Initialize("", share);
        stage.ActivateStage();
        stage.StartStage(null);
        Step(1);
        return stage;
    }

    private void Touch(Cards stage, int card)
    {
        Game.Input.Tap(PlaceOf(stage, card)).Forget();
        Step(2);
    }

    private static Vector2 PlaceOf(Cards stage, int card) => Middle + stage.Node.FindAll<BaseClickItem>().First(item => item.index == card).Node.Position.AsVector2();

    private sealed class Cards : RecallStage
    {
        public List<string> Told { get; } = [];

        public float? SecondsOfReason { get; set; }

        protected override bool IsOnlyTold => SecondsOfReason is not null;

        protected override RecallSounds Sounds { get; } = new("", "", "");

        protected override Task Show(bool isAgain) => Tell(isAgain ? "again" : "show");

        protected override Task Right(BaseClickItem choice) => Tell("right");

        protected override async Task Wrong(BaseClickItem choice)
        {
            await Tell("wrong");
            await Pause(SecondsOfReason ?? 0);
        }

        protected override Task Clear(BaseClickItem choice) => Tell("clear");

        private Task Tell(string what)
        {
            Told.Add(what);
            return Task.CompletedTask;
        }
    }
}
