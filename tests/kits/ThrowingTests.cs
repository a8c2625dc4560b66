using Tovana.Common.Extensions;
using Tovana.Common.Script.BaseFramework.Touch;
using Tovana.Modules.Pabbo;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>What is pulled, thrown and piled up.</summary>
public sealed class ThrowingTests : PlaythingTests
{
    [Fact]
    public void ASpringOnlyPullsWhatTheChildHasLetGoOf()
    {
        Thing.LocalScale = Vector3.One;
        Thing.Area(new(200));
        Thing.Add<DragObject>();
        Thing.Add<PabboSpring>(static spring => spring.fSpeed = 5);
        Step(0.1f);
        Thing.Position = new(0, 0, 0);
        Step(1);
        Assert.Equal(default, Thing.Position);
        Drag(Thing, new(-300, 200), step: 40);
        Step(3);
        Assert.Equal(new(200, -100, 0), Thing.Position);
    }

    [Fact]
    public void AVehicleCanBeThrown()
    {
        const float Floor = -300;
        PabboPhysics_Throw.AddRoom(new Node("stage"), Floor);
        Thing.IsSwitchedOn = false;
        var car = new Node("street").Ride(OpenVehicles.LongCar(1), new(0, 100)).Node;
        car.Add<PabboPhysics_Throw>();
        Step(4);
        Assert.InRange(car.ExGetSeenArea()!.Value.Bottom, Floor - 5, Floor + 25);
    }

    [Fact]
    public void AThrownToyFliesOnAndToysPileUpOnTheFloor()
    {
        const float Floor = -300, Size = 150;
        PabboPhysics_Throw.AddRoom(new Node("stage"), Floor);
        Thing.IsSwitchedOn = false;
        var (low, high) = (Toy(new(-600, 0)), Toy(new(-100, 0)));
        Step(2);
        Assert.Equal(Floor + (Size / 2), low.Position.Y, 3f);
        Drag(low, new(-400, 200), step: 20);
        Assert.True(low.Position.X > -380);
        Step(4);
        Assert.Equal(Floor + (Size / 2), low.Position.Y, 3f);
        // Let go of inside another one, and below the floor, it lies on top.
        Drag(high, new(low.Position.X, Floor - 100), step: 20, rest: 0.5f);
        Step(3);
        Assert.Equal(Floor + (1.5f * Size), high.Position.Y, 5f);

        static Node Toy(Vector2 at)
        {
            var toy = new Node("toy").Picture(Things.Card("", Colors.Blue), at, Size).Node;
            toy.Get<SpriteRenderer>()!.Size = new(Size);
            toy.Add<PabboPhysics_Throw>();
            return toy;
        }
    }

    [Fact]
    public void APileComesAlongWithItsLowestPiece()
    {
        const float Floor = -300, Size = 150;
        PabboPhysics_Throw.AddRoom(new Node("stage"), Floor);
        Thing.IsSwitchedOn = false;
        var (beside, pile) = (Toy(-700, 0), Enumerable.Range(0, 3).Select(static floor => Toy(-300, floor)).ToArray());
        Step(1);
        var leaning = 0f;
        pile[2].Add<Watcher>(watcher => watcher.see = () => leaning = MathF.Max(leaning, pile[2].LocalAngles.Z));
        Drag(pile[0], new(300, 0), step: 15, rest: 1);
        Step(3);
        Assert.InRange(leaning, 5, 46);
        foreach (var (floor, toy) in pile.Index())
            Assert.True(Vector3.Distance(new(pile[0].Position.X, Floor + ((floor + 0.5f) * Size), 0), toy.Position) < 20, $"{floor}: {toy.Position}");
        Assert.Equal(-700, beside.Position.X, 3f);
        // From the top of a pile only that piece is taken.
        Drag(pile[2], new(-200, 0), step: 20, rest: 0.5f);
        Step(2);
        Assert.Equal(Floor + (Size * 1.5f), pile[1].Position.Y, 5f);

        static Node Toy(float x, int floor)
        {
            var toy = new Node("toy").Picture(Things.Card("", Colors.Blue), new(x, Floor + ((floor + 0.5f) * Size)), Size).Node;
            toy.Get<SpriteRenderer>()!.Size = new(Size);
            toy.Add<PabboPhysics_Throw>();
            toy.Add<PabboPhysics_Stack>();
            return toy;
        }
    }

    [Fact]
    public void AThingThatIsPulledFarEnoughGivesACopyAndComesBackForIt()
    {
        var (copies, before) = (new List<Node>(), Look());
        Thing.Area(new(100));
        var rubber = Thing.Add<PabboStretchDrag>(static own => (own.sample, own.axis) = (static () => new Node("copy"), Vector2.UnitX));
        rubber.onDragStart += copies.Add;
        Step(0.1f);
        // Taken again and again before it rests, it is as before.
        foreach (var x in new[] { 150, -400, 150 })
            Drag(Thing, new(x, 100), step: 40);
        Step(1);
        Assert.Equal(before, Look());
        Assert.Empty(copies);
        Drag(Thing, new(500, -100), step: 40);
        Assert.Equal((1, false), (copies.Count, Thing.IsSwitchedOn));
        Assert.InRange(copies[0].Position.X, 400, 500);
        rubber.Return(copies[0]);
        Step(2);
        Assert.False(copies[0].IsAlive);
        Assert.Equal(before, Look());
    }

    [Theory]
    [InlineData(0, 600, 60, "up")]
    [InlineData(400, 400, 60, "up")]
    [InlineData(0, -400, 60, "down")]
    [InlineData(500, 0, 60, "right")]
    [InlineData(-500, 0, 60, "")]
    [InlineData(300, -300, 60, "")]
    [InlineData(0, 400, 10, "")]
    public void OnlyAQuickMovementIsAFlick(float x, float y, float step, string expected)
    {
        var told = "";
        Thing.Add<DragObject>();
        var flick = Thing.Add<PabboSwype>();
        flick.onUp += _ => told += "up";
        flick.onDown += _ => told += "down";
        flick.onRight += _ => told += "right";
        Step(0.1f);
        Drag(Thing, new(Thing.Position.X + x, Thing.Position.Y + y), step);
        Assert.Equal(expected, told);
    }

    private sealed class Watcher : Component
    {
        public Action see = null!;

        protected override void OnUpdate() => see();
    }
}
