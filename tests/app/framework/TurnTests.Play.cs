using Tovana.Common.Script.BaseFramework.Lecture.Play;
using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

/// <content>What is played, and the child's finger.</content>
public sealed partial class TurnTests
{
    private IEnumerable<Node> Right => Game.Scenes.FindAll<IKnowsNextMoves>().SelectMany(static part => part.NextMoves()).OfType<Move.Tap>().Select(static move => move.Thing);

    private Play Stage()
    {
        var stage = new Node("stage", _share.Node).Add<Play>();
        stage.Initialize("MT101", _share);
        _share.currentStageData = stage;
        return stage;
    }

    private void Tap(int card) => Touch(_stage.Cards[card].Position);

    private void Touch(Vector3 at)
    {
        Game.Input.Tap(Game.Screen.MainCamera!.WorldToScreen(at)).Forget();
        Step(0.1f);
    }

    private void Drag(int card, Vector2 to)
    {
        var camera = Game.Screen.MainCamera!;
        End(Game.Input.Drag(camera.WorldToScreen(_stage.Cards[card].Position), camera.WorldToScreen(new(to, 0))));
        Step(0.1f);
    }

    private sealed class Play : StageBase, IKnowsNextMoves
    {
        private Func<Play, Task> _play = static _ => Task.CompletedTask;

        public Node[] Cards = [];
        public bool countsSlips;

        protected override bool CountsSlips => countsSlips;

        public string Course { get; private set; } = "";

        public void Begin(Func<Play, Task> play)
        {
            _play = play;
            StartStage(null);
            Game.Step();
        }

        public Task Speak(string line) => Say(line);

        public Task Rest(float seconds) => Pause(seconds);

        public void Listen(Node thing, Action call) => WhenTapped(thing, call);

        public Task Open()
        {
            OpenTurn();
            return Task.CompletedTask;
        }

        IEnumerable<Move> IKnowsNextMoves.NextMoves() => [];

        protected override void OnCreate() => Cards = [.. Enumerable.Range(0, 3).Select(i => Card((i - 1) * 300))];

        protected override async Task Run()
        {
            await _play(this);
            Course = "over";
        }

        private Node Card(float x)
        {
            var card = Node.Picture(Things.Card("", Colors.Orange), new(x, 0), 200).Node;
            card.Area(new(200));
            return card;
        }
    }
}
