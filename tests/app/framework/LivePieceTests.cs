using Tovana.Stock;

namespace Tovana.App.Tests.Framework;

/// <summary>Things that carry, fill and open.</summary>
public sealed class LivePieceTests : GameTests
{
    private readonly Node _stage;

    public LivePieceTests() => _stage = new Node("stage");

    [Fact]
    public void ANumberRollsByWayOfAllBetween()
    {
        var number = _stage.Numeral(8, default);
        var shown = new List<string>();
        var rolls = number.Roll(11);
        while (!rolls.IsCompleted)
        {
            if (shown.Count == 0 || shown[^1] != number.Text)
                shown.Add(number.Text);
            Run(0.1f);
        }
        Assert.Equal(["9", "10", "11"], shown);
        Assert.Single(number.Node.FindAll<SpriteRenderer>());
    }

    [Fact]
    public void RidersGoAlongAndAreSeenWholeWhenTheyHaveLeft()
    {
        var car = _stage.Ride(OpenVehicles.LongCar(3), default);
        var friend = _stage.Figure(Cast.Bimo, new(-500, -300));
        car.Take(friend.Node, 1);
        car.Drive(800, 1).Forget();
        Run(1.1f);
        Assert.Equal(800, friend.Node.Position.X, 5f);
        Assert.Equal(Masking.Inside, friend.Masking);
        friend.Node.SetParent(_stage);
        Run(0.1f);
        Assert.Equal(Masking.None, friend.Masking);
    }

    [Fact]
    public void AWheelBringsEachGondolaDownInItsTurn()
    {
        var wheel = _stage.BigWheel(5);
        Assert.Equal(wheel.Cars.Min(static car => car.Node.Position.Y), wheel.Cars[0].Node.Position.Y);
        wheel.Go(0.4f, 1).Forget();
        Run(1.1f);
        Assert.Equal(wheel.Cars.Min(static car => car.Node.Position.Y), wheel.Cars[2].Node.Position.Y);
    }

    [Fact]
    public void WhoeverUsesASlideGetsDownToTheGround()
    {
        var slide = _stage.Slide(new(Colors.Red), new(200, -300));
        var friend = _stage.Figure(Cast.Bimo, new(200 + slide.Look.Foot.X, -300));
        slide.Climb(friend).Forget();
        Run(2);
        Assert.Equal(-300 + slide.Look.Top.Y, friend.Node.Position.Y, 1f);
        slide.Descend(friend).Forget();
        Run(2);
        Assert.Equal(-300, friend.Node.Position.Y, 1f);
        Assert.InRange(friend.Node.Position.X, 200 + slide.Look.End.X, 400 + slide.Look.End.X);
    }

    [Fact]
    public void ARodFallsApartIntoTenOnes()
    {
        var blocks = _stage.Blocks(23, default);
        blocks.Break().Forget();
        Run(2);
        Assert.Equal((1, 13, 23), (blocks.Rods.Count, blocks.Ones.Count, blocks.Number));
        Assert.Equal(blocks.Place(12), blocks.Ones[12].LocalPosition.AsVector2());
    }

    [Theory]
    [InlineData(BlockRows.OfFive), InlineData(BlockRows.OfTen), InlineData(BlockRows.Tower)]
    public void BlocksThatComeAndGoKeepTheirNumberAndLieSideBySide(BlockRows rows)
    {
        var (blocks, others) = (_stage.Blocks(23, default, rows: rows), _stage.Blocks(8, new(2000, 0)));
        blocks.Break().Forget();
        blocks.Take([.. others.Split(3).Children]).Forget();
        blocks.Join();
        blocks.Tidy().Forget();
        Run(2);
        Assert.Equal((2, 6, 26, 5), (blocks.Rods.Count, blocks.Ones.Count, blocks.Number, others.Number));
        var places = blocks.Rods.Concat(blocks.Ones).Select(static block => block.LocalPosition.AsVector2()).ToArray();
        Assert.All(places, place => Assert.Single(places, other => Vector2.Distance(place, other) < blocks.Size - 1));
    }

    [Fact]
    public void ManyThingsLieInLinesOfTenAndARest()
    {
        var places = TensAndOnes.Places(23, step: 10);
        Assert.Equal([10, 10, 3], places.GroupBy(static place => place.Y).Select(static line => line.Count()));
        Assert.True(places[10].Y - places[20].Y > places[0].Y - places[10].Y);
    }

    /// <summary>The roof's corners lie in its rectangle, but not in its shape.</summary>
    [Fact]
    public void APieceIsTouchedInItsOwnShape()
    {
        var house = _stage.PaintPicture(Paintings.House, new(100, 0), height: 620);
        Run(0.1f);
        var roof = house.Pieces[1].Node.Get<Collider>()!;
        Assert.Equal([true, true, false], new Vector2[] { new(100, 130), new(-80, 60), new(-100, 200) }.Select(roof.Contains));
        foreach (var piece in house.Pieces)
            piece.Paint().Forget();
        Assert.True(house.IsPainted);
    }

    [Fact]
    public void APlantGrowsStepByStepAndBackWhileItsFruitsStay()
    {
        var plant = _stage.Plant(GardenPlants.Cucumber, default, height: 2);
        var heights = new List<int>();
        plant.Popped += () => heights.Add(plant.Height);
        plant.GrowTo(5).Forget();
        Run(2);
        Assert.Equal([3, 4, 5], heights);
        plant.Bear(9).Forget();
        Run(4);
        plant.GrowTo(4).Forget();
        Run(1);
        Assert.Equal((4, PlantKind.MostFruits), (plant.Height, plant.Fruits.Count));
        Assert.All(plant.Fruits, fruit => Assert.InRange(fruit.LocalPosition.Y, 0, plant.Top));
        Assert.Equal(Vector3.One, plant.Node.LocalScale);
    }
}
