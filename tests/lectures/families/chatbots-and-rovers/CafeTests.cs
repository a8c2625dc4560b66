using Tovana.Contents.Exp.E2061;
using Tovana.SchoolDebug.Robot;

namespace Tovana.Lectures.Tests.Families;

/// <summary>A café whose guests the child can carry to a chair, though it needn't.</summary>
public sealed class CafeTests : IDisposable
{
    private readonly LectureRun _run = new(new E2061Scene());

    public void Dispose() => _run.Dispose();

    [Fact]
    public void AGuestSitsOnAChairGetsItsCakeThereAndStandsUpAgain()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var cafe = _run.Game.Scenes.Find<E2061_Stage2>(Among.All)!;
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(() => cafe.Interact is { CanInteract: true } && cafe.Node.IsActive);
        var (guest, chair) = (cafe.characters[0], new Vector3(-140, -200, 0));
        var floor = guest.Node.Position.Y;

        _run.Game.Carry(guest.Node.Position + new Vector3(0, 200, 0), chair);
        Assert.NotNull(guest.dragEventObject.Place);
        Assert.True(guest.Node.Position.Y > floor);

        var cake = cafe.Node.FindAll<E2061_Food>().First(static food => !food.isDrink);
        _run.Game.Carry(cake.Node.Position, chair);
        Assert.Equal(1, cafe.StageResult!.correctCount.Value);
        Assert.True(_run.Game.StepUntil(() => cafe.Interact!.CanInteract && cake.Node.IsActive, 10));

        _run.Game.Carry(chair, new(400, -300, 0));
        Assert.Null(guest.dragEventObject.Place);
        Assert.Equal(floor, guest.Node.Position.Y, 1f);
        Assert.Empty(_run.Failures);
    }

    [Fact]
    public void AHungryGuestTakesTheNextCakeWhileItStillEats()
    {
        _run.Open();
        using var here = _run.Game.Enter();
        var cafe = _run.Game.Scenes.Find<E2061_Stage2>(Among.All)!;
        new Robot(_run.Game, PlayStyle.Right).PlayUntil(() => cafe.Interact is { CanInteract: true } && cafe.Node.IsActive);
        var guest = cafe.characters[0].Node.Position + new Vector3(0, 200, 0);
        E2061_Food[] cakes = [.. cafe.Node.FindAll<E2061_Food>(Among.Active).Where(static food => !food.isDrink)];

        foreach (var cake in cakes)
            _run.Game.Carry(cake.Node.Position, guest);

        Assert.Equal(cakes.Length, cafe.StageResult!.correctCount.Value);
        Assert.True(_run.Game.StepUntil(() => cakes.All(static cake => cake.Node.IsActive && cake.piece.IsLoose), 10));
        Assert.Empty(_run.Failures);
    }
}
