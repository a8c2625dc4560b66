using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.RobotLessons;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>A robot that keeps the cards it looks for, and sends the others away.</summary>
public sealed class RobotLessonTests : PlayedStage
{
    private const float Scanned = 6;

    public RobotLessonTests() => SceneBasics.Add();

    private enum Motif
    {
        Star,
        Heart,
    }

    [Fact]
    public void OneOfTheCardsThatAreLookedForAlwaysLiesOnTheTableUntilTheRobotHasThemAll()
    {
        var stage = Begin<CollectingStage>(static stage =>
        {
            stage.robot = LearningRobot.Add(stage.Node, Guests.Get("robot"), new(-600, 0), 300, order: 0);
            stage.slots = new Node("slots", stage.Node) { LocalPosition = new(0, 300, 0) }.Add<DropPlace>(static place => (place.Room, place.Spot) = (2, static i => new(i * 200, 0)));
            stage.placeOf = card => card.kind is Motif.Star ? stage.slots : null;
            LessonCard[] cards = [.. new[] { Motif.Heart, Motif.Heart, Motif.Heart, Motif.Star, Motif.Star }.Select(kind => LessonCard.Add(stage.Node, Things.Card(), kind, "", "", order: 0))];
            stage.table = stage.Node.Add<CardTable>(table => (table.cards, table.places, table.first) = (cards, [new(-150, 0), new(150, 0)], [Motif.Heart, Motif.Star]));
        });
        Step(1);
        Assert.Equal([Motif.Star, Motif.Heart], stage.table.Lying.Select(static card => card.kind).Order());
        while (!stage.IsCompleted)
        {
            var lying = stage.table.Lying.ToArray();
            Assert.Contains(lying, static card => card.kind is Motif.Star);
            // Hearts first, as long as there are any.
            var card = lying.OrderByDescending(static card => card.kind).First();
            Tap(Middle + card.Node.Position.AsVector2());
            Step(Scanned);
            Assert.DoesNotContain(card, stage.table.Lying);
            Assert.Equal(card.kind is Motif.Star, card.Node.IsActive);
        }
        Assert.Equal(2, stage.slots.Pieces.Count);
    }

    private sealed class CollectingStage : FilingStage
    {
        public DropPlace slots = null!;

        protected override Task Begin() => table.Deal(Visit);
    }
}
