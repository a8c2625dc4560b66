using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Stock;

namespace Tovana.App.Tests.Robots;

/// <summary>A lecture in which a bowl gets the pear that was let go elsewhere: on the lid below it, and on the sign of a cup, between two balloons that belong to the bowl.</summary>
internal sealed class ZZ103Scene : Lecture
{
    protected override void Build() => new LectureScene<BasicEntry, ShareData, StageBase>(Code).Stage<BowlStage>(static _ => { });

    private sealed class BowlStage : StageBase
    {
        protected override async Task Run()
        {
            var pear = Node.Picture(Pictures.Get("pear"), new(0, -350), 150, order: 10).Node;
            pear.Name = "pear";
            pear.Add<LoosePiece>();
            var balloons = new Node("balloons", Node);
            foreach (var at in new Vector2[] { new(-700, 200), new(700, 450) })
                balloons.Picture(Things.Card("", Colors.Red), at, 100);
            var bowl = AddPlace("bowl", new(200, 100), new(500, 300));
            bowl.Layer = 1;
            bowl.BelongsTo(balloons);
            bowl.Changed += CompleteStage;
            AddPlace("lid", new(0, 50), new(150)).Takes = static _ => false;
            var cup = AddPlace("cup", new(-450, -200), new(150));
            cup.Takes = static _ => false;
            cup.Node.Picture(Things.Card("", Colors.Blue), new(0, 530), 100);
            await Say("Bowl");
            OpenTurn();
        }

        private DropPlace AddPlace(string name, Vector2 at, Vector2 size)
        {
            var node = new Node(name, Node) { LocalPosition = new(at, 0) };
            node.Area(size);
            return node.Add<DropPlace>();
        }
    }
}
