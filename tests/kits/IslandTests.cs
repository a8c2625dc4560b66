using Tovana.Modules.Islands;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Number lines of islands.</summary>
public sealed class IslandTests : PlayedStage
{
    private static readonly Vector2 s_button = new(0, -380);

    public IslandTests() => SceneBasics.Add();

    [Theory]
    [InlineData(true, 1, 0.1f, "1")]           // a push is one hop
    [InlineData(true, 2, 0.1f, "1")]           // another one that comes too early is none
    [InlineData(true, 2, 0.6f, "1 2")]         // unless it lasts until the hero has landed
    [InlineData(true, 1, 20, "1 2 3 over")]    // whoever holds the button hops on, and not beyond the goal
    [InlineData(false, 1, 20, "1")]            // but only where a lecture says so
    public void AHeldButtonHopsOnToTheGoal(bool hopsOn, int pushes, float seconds, string expected)
    {
        var stage = Begin<ThreeHops>(stage =>
        {
            stage.hopsOn = hopsOn;
            stage.islands = IslandRow.Add(stage.Node, 10, 19, default);
            stage.hero = IslandHero.Add(stage.Node, Cast.Vovev, 200);
            stage.button = PushButton.Add(stage.Node, Colors.Red);
            stage.button.Node.Position = new(s_button, 0);
        });
        Step(1);
        for (var push = 0; push < pushes; push++)
        {
            _ = Game.Input.Hold(OnScreen(s_button), seconds);
            Step(seconds + 0.1f);
        }
        Step(15);
        Assert.Equal(expected, string.Join(' ', stage.Told));
    }

    /// <summary>The way has two parts, and its end is asked for: four hops and an answer.</summary>
    [Fact]
    public void EveryHopOfASumCountsOnceAndTheViewIsBackAfterIt()
    {
        var stage = Begin<TwoParts>(static stage =>
        {
            stage.AddSum("9 - 4 = 5", new(static _ => Things.LotusLeaf()), 0, IslandHero.Add(stage.Node, Cast.Vovev, 200), stage.Node.ButtonBelow(Colors.Red));
            stage.AddAnswers(Colors.Blue, 4, 5);
        });
        for (var hop = 0; hop < 4; hop++)
        {
            Step(2);
            Tap(stage.button.Node);
        }
        Step(4);
        foreach (var answer in stage.answers!.Node.Children.OrderBy(static answer => answer.Name).ToArray())
        {
            Tap(answer);
            Step(1);
        }
        Assert.Equal((5, 1), (stage.StageResult!.correctCount.Value, stage.StageResult.wrongCount.Value));
        Assert.NotEqual(0, Game.Screen.MainCamera!.Node.Position.X);
        stage.Node.IsSwitchedOn = false;
        Assert.Equal(0, Game.Screen.MainCamera.Node.Position.X);

        void Tap(Node thing) => End(Game.Input.Tap(OnScreen(new(thing.Position.X, thing.Position.Y))));
    }

    [Fact]
    public void EachQuestionOfATrayHasItsOwnAnswerAndPlace()
    {
        var answers = new List<string>();
        var (first, second) = (Vector2.Zero, new Vector2(400, 0));
        var tray = default(NumberTray)!;
        var stage = Begin<StageBase>(stage => tray = NumberTray.Add(stage.Node, 2));
        Ask(5, 3, first).Forget();
        Drag(5, first);
        Ask(3, 5, second).Forget();
        // The place of the first question asks for nothing any more.
        Drag(3, first);
        Drag(5, second);
        Drag(3, second);
        Assert.Equal(["5 found", "5 is wrong", "3 found"], answers);

        async Task Ask(int right, int wrong, Vector2 at)
        {
            tray.Offer(right, [wrong], Place(at));
            await stage.Find(tray, react: card => answers.Add($"{card.Get<NumberCard>()!.num} is wrong"));
            answers.Add($"{right} found");
        }

        Node Place(Vector2 at)
        {
            var place = new Node("island", stage.Node) { LocalPosition = new(at, 0) };
            place.Area(new(200));
            return place;
        }

        void Drag(int number, Vector2 to)
        {
            Step(1);
            var card = tray.Node.FindAll<NumberCard>().Single(card => card.num == number).Node.Position;
            End(Game.Input.Drag(OnScreen(new(card.X, card.Y)), OnScreen(to)));
            Step(1);
        }
    }

    private Vector2 OnScreen(Vector2 place) => Game.Screen.MainCamera!.WorldToScreen(new(place, 0));

    private sealed class ThreeHops : ButtonHopStage
    {
        public bool hopsOn;

        public List<string> Told { get; } = [];

        protected override bool HopsOnWhileHeld => hopsOn;

        protected override int Goal => islands.First + 3;

        protected override string TaskKey => "";

        protected override string PushSound => "";

        protected override (string Leap, string Landing) HopSounds => ("", "");

        protected override int NextWord => Line.At + 1;

        protected override void Land()
        {
            base.Land();
            Told.Add($"{Line.At}");
        }

        protected override Task Introduce() => Task.CompletedTask;

        protected override Task Celebrate()
        {
            Told.Add("over");
            return Task.CompletedTask;
        }
    }

    private sealed class TwoParts : SumHopStage
    {
        protected override string TaskKey => "";

        protected override Task Introduce() => HopTo(7, "");
    }
}
