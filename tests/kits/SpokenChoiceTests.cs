using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Speaking;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A dog that does what the child says, or what it touches.</summary>
public sealed class SpokenChoiceTests : PlayedStage
{
    private static readonly string[] s_commands = ["sit down", "stand up", "lie down", "jump"];

    private readonly DogStage _stage;

    public SpokenChoiceTests()
    {
        SceneBasics.Add();
        SoundSheet.Parse("Again narrator Touch it!").AddTo(Game, "TT900");
        End(new SoundLoader(SoundUtils.MakeSoundTableAddress("TT900")).Load("TT900"));
        _stage = Begin<DogStage>(static stage =>
        {
            Backdrops.Garden.AddTo(stage.Node);
            stage.Node.Figure(Animals.Get("dog"), new(0, -250), order: 10);
            stage.cards = [.. s_commands.Select((command, i) => (command, stage.Node.Picture(Things.Card("", Colors.Orange), new((i * 300) - 450, 250), 300, 20).Node))];
            stage.choice = SpokenChoice.Add(stage.Node, new(-700, -350), new(s_commands), stage.cards);
            stage.choice.sentences = ["please {0}"];
        });
    }

    private HostScript Host => Game.Services.Get<HostScript>();

    [Theory, InlineData("jump"), InlineData("please jump")]
    public void WhatIsUnderstoodIsRepeatedAndCounts(string words)
    {
        var said = new List<string>();
        Game.Sound.Started += sound => said.Add(sound.Clip.Name);
        Host.NextWords = phrases => phrases.Choices.Single(phrase => phrase == words);
        Step(5);
        Assert.Empty(_stage.Answers);
        Call();
        Step(5);
        Assert.Equal("jump", _stage.Answers[0]);
        Assert.Contains("Jump!", said);
    }

    [Fact]
    public void WhoeverIsNotUnderstoodHasTheCardsForThisQuestion()
    {
        foreach (var (round, words) in new[] { (1, "what nobody offered"), (2, "what nobody offered") })
        {
            Host.NextWords = _ => words;
            Assert.False(AreCardsThere);
            Call();
            Step(5);
            Assert.True(AreCardsThere);
            Touch(_stage.cards[1].Card);
            Assert.Equal(Enumerable.Repeat("stand up", round), _stage.Answers);
            Step(0.1f);
        }
    }

    /// <summary>A microphone that is switched off, or a child who doesn't speak: nobody is stuck.</summary>
    [Fact]
    public void WhoeverIsNeverHeardAnswersWithTheCards()
    {
        _stage.choice.saysCards = true;
        (Host.IsMute, Host.NextWords) = (true, static _ => "");
        for (var i = 0; i < 2; i++)
        {
            Call();
            Step(5);
            Assert.Equal(i == 1, _stage.choice.IsByTouch);
        }
        Touch(_stage.cards[1].Card);
        Step(2);
        Assert.Equal(["stand up"], _stage.Answers);
    }

    [Fact]
    public void ATouchEndsTheListening()
    {
        Host.NextWords = static _ => "jump";
        Call();
        Assert.True(Game.StepUntil(() => _stage.choice.IsListening, 5));
        Call();
        Step(5);
        Assert.Empty(_stage.Answers);
        Assert.False(AreCardsThere);
    }

    [Fact]
    public void WhereTheChildLearnsToSayItACardOnlySaysItsWords()
    {
        _stage.choice.saysCards = true;
        Touch(Button);
        Touch(_stage.cards[0].Card);
        Step(3);
        Assert.Empty(_stage.Answers);
    }

    [Fact]
    public void CardsCountWhileOneStillHearsThatNothingWasUnderstood()
    {
        Host.NextWords = static _ => "";
        Call();
        Assert.True(Game.StepUntil(() => AreCardsThere, 10));
        Step(0.3f);
        Assert.True(SoundManager.Instance.IsPlayingNar);
        Touch(_stage.cards[2].Card);
        Assert.Equal(["lie down"], _stage.Answers);
    }

    [Fact]
    public void WithoutAMicrophoneAndWhoeverDoesNotWantToSpeakHasTheCardsAtOnce()
    {
        Step(0.2f);
        Touch(Button);
        Assert.True(AreCardsThere);
        Touch(_stage.cards[0].Card);
        Host.MayListen = false;
        Call();
        Step(2);
        Assert.True(AreCardsThere);
        Touch(_stage.cards[2].Card);
        Assert.Equal(["sit down", "lie down"], _stage.Answers);
        Assert.True(AreCardsThere);
    }

    [Fact]
    public void AMicrophoneThatIsAllowedLaterIsThereAgain()
    {
        Host.NextWords = static _ => "jump";
        Host.MayListen = false;
        Call();
        Step(2);
        Host.MayListen = true;
        Touch(_stage.cards[0].Card);
        Touch(_stage.cards[1].Card);
        Call();
        Step(5);
        Assert.Equal(["sit down", "stand up", "jump"], _stage.Answers.Take(3));
    }

    [Fact]
    public void TheButtonMaySendTheCardsAwayAgain()
    {
        _stage.choice.closesCards = true;
        Step(0.2f);
        Touch(Button);
        Assert.True(AreCardsThere);
        Step(1);
        Touch(Button);
        Assert.False(AreCardsThere);
    }

    [Fact]
    public void TheButtonSendsNoCardsAwayThatHaveJustComeByThemselves()
    {
        _stage.choice.closesCards = true;
        Host.NextWords = static _ => "";
        Call();
        Assert.True(Game.StepUntil(() => AreCardsThere, 10));
        Step(0.3f);
        Touch(Button);
        Assert.True(AreCardsThere);
    }

    /// <summary>Little children touch things twice.</summary>
    [Fact]
    public void TheButtonThatCallsTheCardsTakesNoneThatComesUnderTheSameFinger()
    {
        Step(0.2f);
        _stage.cards[0].Card.Position = Button.Position;
        for (var i = 0; i < 2; i++)
        {
            Game.Input.Tap(Middle + Button.Position.AsVector2()).Forget();
            Step(0.15f);
        }
        Step(1);
        Assert.Equal((true, 0), (AreCardsThere, _stage.Answers.Count));
        Touch(_stage.cards[0].Card);
        Assert.Equal(["sit down"], _stage.Answers);
    }

    [Fact]
    public void MicrophoneAndCardsHideWhileSomebodyActsAndComeBackUnharmed()
    {
        Host.MayListen = false;
        Call();
        Step(2);
        Touch(_stage.cards[1].Card);
        _stage.isBusy = true;
        Touch(_stage.cards[0].Card);
        Step(1);
        Assert.False(AreCardsThere);
        _stage.isBusy = false;
        Step(1);
        Assert.True(AreCardsThere);
        Assert.All(_stage.cards, static card => Assert.Equal(1, card.Card.Get<SortingGroup>()!.Alpha));
        Touch(_stage.cards[3].Card);
        Assert.Equal(["stand up", "sit down", "jump"], _stage.Answers);
    }

    [Fact]
    public void ACardThatIsOnlyShownSaysItsWordsAndCountsForNothing()
    {
        var said = new List<string>();
        Game.Sound.Started += sound => said.Add(sound.Clip.Name);
        Host.MayListen = false;
        Call();
        Step(2);
        _stage.isBusy = true;
        Touch(_stage.cards[0].Card);
        Step(2);
        _stage.choice.ShowCards();
        Step(0.5f);
        Touch(_stage.cards[3].Card);
        Step(2);
        Assert.Contains("Jump!", said);
        Assert.Equal(["sit down"], _stage.Answers);
    }

    [Fact]
    public void TheAppDoesNotListenToItself()
    {
        Host.NextWords = static _ => "";
        Call();
        for (var i = 0; i < 20; i++)
        {
            SoundManager.Instance.PlaySfx(new SoundClip("bark", new float[SoundClip.StandardRate], 1, SoundClip.StandardRate));
            Step(0.5f);
        }
        Assert.False(AreCardsThere);
    }

    private bool AreCardsThere => _stage.cards.All(static card => card.Card.IsActive);

    private Node Button => _stage.choice.Node.FindAll<ClickableObject>().Single(static part => part.Node.Name == "cards").Node;

    private void Call() => Touch(_stage.choice.Node.Find<ChildsMicrophone>()!.Node);

    private void Touch(Node node)
    {
        Tap(Middle + new Vector2(node.Position.X, node.Position.Y));
        Step(0.2f);
    }

    private sealed class DogStage : StageBase
    {
        public (string Phrase, Node Card)[] cards = [];
        public SpokenChoice choice = null!;
        public bool isBusy;

        public List<string> Answers { get; } = [];

        protected override async Task Run()
        {
            OpenTurn();
            while (true)
            {
                Answers.Add(await choice.Answer(Visit));
                if (!isBusy)
                    continue;
                choice.Hide();
                await Wait.While(() => isBusy, Visit);
            }
        }
    }
}
