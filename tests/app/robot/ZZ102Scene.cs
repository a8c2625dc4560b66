using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.App.Tests.Robots;

/// <summary>A lecture in which much can be put wrong, and mended: a rocket to pack, a way to draw, and a belt to pick from.</summary>
internal sealed class ZZ102Scene : Lecture
{
    private static readonly string[] s_fruit = ["banana", "red apple", "lemon", "pear"];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Stage<RocketStage>(static stage => stage.fruit = [.. s_fruit.Select((name, i) => Fruit(stage.Node, name, new((i * 230) - 345, -350)))]);
        scene.Stage<WayStage>(static _ => { });
        scene.Stage<BeltStage>(static stage =>
        {
            stage.belt = stage.Node.Belt(new(0, -250), 1200);
            stage.fruit = [.. new[] { "red apple", "lemon", "red apple" }.Select((name, i) => Fruit(stage.belt.Node, name, new((i * 300) - 450, Belt.Top + 75)))];
        });
    }

    private static LoosePiece Fruit(Node parent, string name, Vector2 at)
    {
        var node = parent.Picture(Pictures.Get(name), at, 150, order: 10).Node;
        node.Name = name;
        return node.Add<LoosePiece>();
    }

    private abstract class PackingStage : StageBase
    {
        public LoosePiece[] fruit = [];

        protected DropPlace AddPlace(string task, int room)
        {
            var node = new Node("place", Node) { LocalPosition = new(0, 150, 0) };
            node.Area(new(500, 300));
            Begin(task).Forget();
            return node.Add<DropPlace>(place => (place.Room, place.Spot, place.LetsGo) = (room, null, true));
        }

        protected async Task Begin(string task)
        {
            await Say(task);
            OpenTurn();
        }

        protected void Judge(Drop drop)
        {
            SoundLoader.PlayFromKey("pop");
            if (drop.IsRight)
                Hit();
            else
                Miss();
        }
    }

    /// <summary>Takes any two things.</summary>
    private sealed class RocketStage : PackingStage
    {
        public override void StartStage(Action<StageBase>? completeCallback)
        {
            base.StartStage(completeCallback);
            var rocket = AddPlace("Rocket", room: 2);
            rocket.Wants = static piece => piece.Node.Name is "red apple" or "pear";
            rocket.Changed += () =>
            {
                if (rocket.Pieces.Count == 2 && rocket.Pieces.All(rocket.Wants))
                    CompleteStage();
            };
            foreach (var piece in fruit)
                piece.Dropped += Judge;
        }
    }

    private sealed class WayStage : PackingStage
    {
        protected override Task Run()
        {
            var line = Node.Add<LiveLine>(static line => (line.GoesOn, line.IsStrict) = (true, true));
            Vector2[] places = [new(-400, -200), new(-400, 200), new(0, 200), new(400, 200), new(0, -200)];
            Node[] dots = [.. places.Select((at, i) => Node.Picture(Things.Card($"{i}", Colors.Eight[i]), at, 130, order: 10).Node)];
            foreach (var dot in dots)
                line.Add(dot);
            line.Joins = (from, to) => Array.IndexOf(dots, to) is var next and < 4 && next == Array.IndexOf(dots, from) + 1;
            line.Missed += (_, _) => SoundLoader.PlayFromKey("pop");
            var joined = 0;
            line.Joined += (_, _) =>
            {
                SoundLoader.PlayFromKey("pop");
                if (++joined == 3)
                    CompleteStage();
            };
            return Begin("Way");
        }
    }

    /// <summary>What comes to the end begins anew.</summary>
    private sealed class BeltStage : PackingStage
    {
        public Belt belt = null!;

        public override void StartStage(Action<StageBase>? completeCallback)
        {
            base.StartStage(completeCallback);
            var basket = AddPlace("Belt", room: 3);
            basket.Wants = static piece => piece.Node.Name == "red apple";
            basket.Changed += () =>
            {
                if (basket.Pieces.Count(basket.Wants) == 2)
                    CompleteStage();
            };
            foreach (var piece in fruit)
            {
                piece.Dropped += Judge;
                belt.Carry(piece.Node);
            }
            belt.Arrived += thing =>
            {
                thing.LocalPosition = thing.LocalPosition with { X = -450 };
                belt.Carry(thing);
            };
            belt.Speed = 100;
        }
    }
}
