using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Modules.Talks;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Cards with words, which are heard, tapped and carried.</summary>
public sealed class TalkTests : PlayedStage
{
    private static readonly Vector2 s_bubble = new(0, 300);

    public TalkTests() => SceneBasics.Add();

    [Theory]
    [InlineData("the right words", true, true, "asked found", 0)]
    [InlineData("wrong words", false, true, "asked doubted", 1)]
    [InlineData("beside the bubble", true, false, "asked", 0)]
    [InlineData("beside it, where that counts", true, false, "asked", 1, true)]
    [InlineData("a tap only lets them be heard", true, null, "asked", 0)]
    public void OnlyWordsInTheBubbleAnswer(string _, bool isRight, bool? isInBubble, string told, int mistakes, bool countsSlips = false)
    {
        var stage = Begin<Talking>(stage => (stage.countsSlips, stage.words) = (countsSlips, WordCards.Add(stage.Node, Cast.Bimo, s_bubble, 0, new Saying("", Gesture.Goodbye, "why not"), new("", Gesture.Thanks))));
        Step(2);
        var place = stage.words.Cards.First(card => card.Saying.IsRight == isRight).Node.Position;
        var finger = Middle + new Vector2(place.X, place.Y);
        if (isInBubble is { } hits)
            Game.Input.Drag(finger, Middle + (hits ? s_bubble : new(-600, 0))).Forget();
        else
            Game.Input.Tap(finger).Forget();
        Step(3);
        Assert.Equal((told, mistakes), (string.Join(' ', stage.Told), stage.StageResult!.wrongCount.Value));
        // Whoever waits is shown the way into the bubble, as long as the words are missing.
        var moves = Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).OfType<Move.Drag>();
        Assert.Equal(told.Contains("found") ? [] : [stage.words.Cards.First(static card => card.Saying.IsRight).Node], moves.Select(static move => move.Thing));
    }

    private sealed class Talking : TalkStage
    {
        public readonly List<string> Told = [];
        public WordCards words = null!;

        protected override async Task Talk()
        {
            Told.Add("asked");
            await Find(words, "");
            Told.Add("found");
        }

        protected override void Doubt() => Told.Add("doubted");
    }
}
